namespace K7.Game;

/// <summary>
/// The addresses outside the game that differ with the country and the kind of release. Those without a value aren't in use;
/// the pages that players open come from the game server.
/// </summary>
public static class LocalizedString
{
    public static class URL
    {
        public const string ServerDev = "";
        public const string ServerTest = "";
        public const string ServerDebug = "";
        public const string ServerStaging = "";
        public const string ServerFix = "";
        public const string ServerAppleExam = "";
        public const string ServerLog = "";
        public const string ServerDocker = "";

        public const string TwitterURL = "";
        public const string PaymentServiceUrl = "";
        public const string SpecifiedCommercialTransactionsLawUrl = "";

        public const string Bucket_JDG = "";
        public const string Bucket_STG = "";
        public const string Bucket_DBG = "";
        public const string Bucket_TST = "";
        public const string Bucket_FIX = "";

        /// <summary>The server to begin with; it may send the game on to another.</summary>
        public static string ServerProduct =>
            $"{GameSettings.Current.ServerUrl?.AbsoluteUri.TrimEnd('/') ?? "http://localhost"}/";

        /// <summary>The game's page on a social network: from the settings, else a page of the game server.</summary>
        public static string FacebookURL =>
            (GameSettings.Current.FacebookUrl ?? new Uri(AppWebViewManager.Server, "pages/community")).AbsoluteUri;
    }

    public static class MailAdress
    {
        public const string MailAddress = "";
    }
}
