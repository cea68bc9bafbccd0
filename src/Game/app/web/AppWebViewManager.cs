using System.Web;
using K7.Api.Info.Config;
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>
/// Shows the game server's web pages over dialogs: news, help, terms. It knows their addresses, tells the server who asks,
/// and does what links on the pages want: change the screen, or open the player's own browser. Pages of others are never
/// shown here, so nobody else learns who the player is or moves the game.
/// </summary>
public sealed class AppWebViewManager : Component
{
    private const string MessageScheme = "uniwebview";

    private static readonly PerGame<AppWebViewManager?> s_instance = new();

    [Authored] private PageView m_webView = null!;
    private Response.Main _pages = new();
    private Action<ulong, string?, object?>? m_onPressCallBack;
    private bool m_hidingForSuspending;

    /// <summary>The pages that dialogs can open.</summary>
    public enum webViewType
    {
        Store, Mainte, NewsAll, NewsEvent, NewsTrouble, Scout, Specified, Settlement, BeforeInquiry, Terms, Privacypolicy, Right,
        Help, TermsOnly, PolicyOnly, InquiryWindow, TransferTwitter, BackupTwitter, dailyLesson, CheerResult,
        CheerPointDescription, AnnivPointDescription, MemberTopHelp, offerwallHistory, offerwallHelp, HelpDetail, refund, Other,
    }

    public static AppWebViewManager? Instance => s_instance.Value.OrNone();

    public static bool isAndroid => OperatingSystem.IsAndroid();

    public static bool isIos => OperatingSystem.IsIOS();

    /// <summary>Whether the system has a web view of its own. Pages are shown without one.</summary>
    public static bool isAvailablePlatform => isAndroid || isIos;

    public static bool uuidIsDefault => ApiCommManager.Instance!.Uuid == ApiCommManager.DEFAULT_VALUE_UUID;

    public static bool playerIdIsDefault => ApiCommManager.Instance!.PlayerId == "0";

    /// <summary>Pages have no ground of their own: the dialog shows through.</summary>
    public static Color bgColor => Color.White.WithAlpha(0);

    public static int getGreatCommonFactor(int width_, int height_) => (int)BigInteger.GreatestCommonDivisor(width_, height_);

    // Addresses --------------------------------------------------------------------------------------------------------

    public string storeURL => _pages.url_store ?? "";
    public string mainteURL => _pages.url_mainte ?? "";
    public string newsAllURL => _pages.url_news_all ?? "";
    public string newsEventURL => _pages.url_news_event ?? "";
    public string newsTroubleURL => _pages.url_news_trouble ?? "";
    public string scoutURL => _pages.url_scout ?? "";
    public string specifiedURL => _pages.url_specified ?? "";
    public string settlementURL => _pages.url_settlement ?? "";
    public string beforeInquiryURL => _pages.url_before_inquiry ?? "";
    public string termsURL => _pages.url_terms ?? "";
    public string privacypolicyURL => _pages.url_privacypolicy ?? "";
    public string rightURL => _pages.url_right ?? "";
    public string helpURL => _pages.url_help ?? "";
    public string transferTwitterURL => _pages.url_transfer_twitter ?? "";
    public string backupTwitterURL => _pages.url_backup_twitter ?? "";
    public string dailyLessonURL => _pages.url_daily_lesson ?? "";
    public string cheerResultURL => _pages.url_cheer_result ?? "";
    public string cheerPointDescriptionURL => _pages.url_cheer_point_description ?? "";
    public string annivPointDescriptionURL => _pages.url_anniv_point_description ?? "";
    public string memberTopHelpURL => _pages.url_actors_help ?? "";
    public string offerwallHistoryURL => _pages.url_offerwall_history ?? "";
    public string offerwallHelpURL => _pages.url_offerwall_help ?? "";
    public string refundURL => _pages.url_refund_processing ?? "";
    public string helpDetailURL => "";

    /// <summary>The page on which the player can write to those who run the game.</summary>
    public string inquirywindowURL =>
        $"{GameSettings.Current.SupportUrl ?? new Uri(Server, "pages/support")}/" +
        $"?id={SysUser.Instance.player_id}(Version:{App.Version})";

    internal static Uri Server => ApiCommManager.Instance!.ServerUrl;

    /// <summary>Takes the addresses that the server has named last.</summary>
    public static void WebViewInit()
    {
        if (Instance is { } manager && ApiCommManager.Instance?.DataStoreReader.configData is { } pages)
            manager._pages = pages;
    }

    // Showing ----------------------------------------------------------------------------------------------------------

    /// <summary>Sets what a link to a screen does: it gets the screen's id, a type and a parameter.</summary>
    public static void SetOnPressCallBack(Action<ulong, string?, object?>? action)
    {
        if (Instance is { } manager)
            manager.m_onPressCallBack = action;
    }

    /// <summary>Loads a page. One that isn't the game's own is offered for the player's browser.</summary>
    public static bool UrlLoad(string url)
    {
        if (Instance is not { } manager)
            return false;
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address) || address.Scheme is not ("http" or "https"))
            manager.m_webView.Clear();
        else if (manager.IsOwn(address))
            manager.m_webView.Load(address, setupRequestHeader());
        else
            manager.Offer(address);
        return true;
    }

    /// <summary>Shows the page over an area of a dialog.</summary>
    public static void WebviewReSize(Widget? uiPanel)
    {
        WebViewShow();
        if (uiPanel is not null)
            Instance?.m_webView.Cover(uiPanel);
    }

    public static void WebViewShow() => Instance?.m_webView.Object.SetActive(true);

    public static void WebViewHide()
    {
        Instance?.m_webView.Clear();
        Instance?.m_webView.Object.SetActive(false);
    }

    /// <summary>Ends what a dialog began.</summary>
    public static void Reset()
    {
        SetOnPressCallBack(null);
        WebViewHide();
    }

    /// <summary>Takes a page that is shown out of sight while the game is away.</summary>
    public void OnApplicationSuspendDoing()
    {
        m_hidingForSuspending |= m_webView.Object.ActiveSelf;
        m_webView.Object.SetActive(false);
    }

    public void OnApplicationResumeDoing()
    {
        if (m_hidingForSuspending)
            WebViewShow();
        m_hidingForSuspending = false;
    }

    internal static IPluginWebView? CreatePluginView(PluginWebViewObject owner, bool transparent) =>
        Instance is { } manager ? new PluginPageView(manager.m_webView, owner, transparent) : null;

    protected override void Wake()
    {
        s_instance.Value = Instance ?? this;
        m_webView.Followed = Follow;
    }

    protected override void Destroyed()
    {
        if (s_instance.Value == this)
            s_instance.Value = null;
    }

    // Links ------------------------------------------------------------------------------------------------------------

    /// <summary>Nobody moves the game behind an open error dialog.</summary>
    private static bool errorDialogIsActive => DialogNetworkError.IsActive || DialogResourceError.IsActive;

    private void Follow(Uri link)
    {
        if (errorDialogIsActive)
            return;
        if (link.Scheme == MessageScheme)
            Obey(link);
        else if (link.Scheme is "http" or "https" && IsOwn(link))
            m_webView.Load(link, setupRequestHeader());
        else
            PluginManager.OpenUrl(link.AbsoluteUri);
    }

    /// <summary>A page's message, such as <c>uniwebview://change-scene?screen_id=113670</c>.</summary>
    private void Obey(Uri message)
    {
        var arguments = HttpUtility.ParseQueryString(message.Query);
        switch (message.Host)
        {
            case "change-scene" when ulong.TryParse(arguments["screen_id"], out var screen):
                m_onPressCallBack?.Invoke(screen, arguments["type"], arguments["param"]);
                break;
            case "open_browser_ssl" when arguments["url"] is { } url:
                PluginManager.OpenUrl("https://" + url);
                break;
            case "open_browser" when arguments["url"] is { } url:
                PluginManager.OpenUrl("http://" + url);
                break;
        }
    }

    private void Offer(Uri address)
    {
        m_webView.Clear();
        m_webView.Show(
            $"<h3>This page lies outside the theater</h3><p><a href=\"{HttpUtility.HtmlAttributeEncode(address.AbsoluteUri)}\">" +
            $"Open {HttpUtility.HtmlEncode(address.Host)} in your browser</a></p>", address);
    }

    /// <summary>Whether the address belongs to the game server or to a site on which it keeps its pages.</summary>
    private bool IsOwn(Uri address)
    {
        ReadOnlySpan<string> pages =
        [
            Server.AbsoluteUri, inquirywindowURL, mainteURL, newsAllURL, newsEventURL, newsTroubleURL, scoutURL, specifiedURL,
            settlementURL, beforeInquiryURL, termsURL, privacypolicyURL, rightURL, helpURL, transferTwitterURL, backupTwitterURL,
            dailyLessonURL, cheerResultURL, cheerPointDescriptionURL, annivPointDescriptionURL, memberTopHelpURL,
            offerwallHistoryURL, offerwallHelpURL, refundURL,
        ];
        if (!Http.IsSafe(address))
            return false;
        foreach (var page in pages)
            if (Uri.TryCreate(page, UriKind.Absolute, out var own) && own.Authority == address.Authority)
                return true;
        return false;
    }

    private static KeyValuePair<string, string>[] setupRequestHeader()
    {
        var headers = ApiCommManager.Instance!;
        return
        [
            new("X-Uuid", uuidIsDefault ? "" : headers.Uuid),
            new("X-Player-Id", playerIdIsDefault ? "" : headers.PlayerId),
            new("X-Platform-Id", headers.PlatformId),
            new("X-Model", headers.Model),
            new("X-Modify-Hours", headers.ModifyHours),
        ];
    }
}
