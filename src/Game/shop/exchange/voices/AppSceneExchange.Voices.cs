namespace K7.Game;

/// <summary>Which categories of voices a choice in the filter lets through.</summary>
public sealed partial class AppSceneExchange
{
    /// <summary>
    /// Those of the chosen years, one year after the other, that fit one of the kinds and one of the teams that are missing.
    /// </summary>
    public static List<ExchangeVoiceCategoryData> GetExchangeCategoryVoiceList(
        IReadOnlyCollection<Enum> selection, List<ExchangeVoiceCategoryData> categories) =>
    [
        .. selection.OfType<Sys.Filter.AnnivYear>().SelectMany(year => GetExchangeCategoryYear(year, categories))
            .Intersect(selection.OfType<Sys.Filter.VoiceType>().SelectMany(kind => GetExchangeCategoryType(kind, categories)))
            .Intersect(selection.OfType<Sys.Filter.ObtainStateSeason>()
                .SelectMany(yet => GetExchangeCategoryYet(yet, categories))),
    ];

    public static List<ExchangeVoiceCategoryData> GetExchangeCategoryYear(
        Sys.Filter.AnnivYear year, List<ExchangeVoiceCategoryData> categories) =>
        categories.FindAll(category => year == Sys.Filter.AnnivYear.All || category.yearType == year);

    public static List<ExchangeVoiceCategoryData> GetExchangeCategoryType(
        Sys.Filter.VoiceType kind, List<ExchangeVoiceCategoryData> categories) =>
        categories.FindAll(category => kind == Sys.Filter.VoiceType.All || category.voiceType == kind);

    public static List<ExchangeVoiceCategoryData> GetExchangeCategoryYet(
        Sys.Filter.ObtainStateSeason yet, List<ExchangeVoiceCategoryData> categories) => categories.FindAll(category => yet switch
        {
            Sys.Filter.ObtainStateSeason.All => true,
            Sys.Filter.ObtainStateSeason.Yet => Enumerable.Range(1, 4).Any(category.HasSetOf),
            _ => category.HasSetOf((int)yet),
        });
}
