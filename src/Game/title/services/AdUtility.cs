using K7.Game;

namespace Pelora.Common;

/// <summary>Starts the attribution and the video service, and reports the moments that the publisher counts.</summary>
public static class AdUtility
{
    private const string AppToken = "fairweather7";

    /// <summary>What a bought product cost in the player's own money.</summary>
    public readonly record struct Sale(decimal localizedPrice, string isoCurrencyCode);

    public static void Start() => Initialize();

    public static void Initialize()
    {
        Attribution.Start(AppToken);
        ApplovinMaxController.Initialize();
    }

    public static void TrackLaunch() => Attribution.Report(new("launch"));

    public static void TrackEndTutorial() => Attribution.Report(new("taught"));

    public static void TrackSale(Sale purchase) =>
        Attribution.Report(new("bought", (double)purchase.localizedPrice, purchase.isoCurrencyCode));

    public static void Rank10() => Attribution.Report(new("rnk010"));

    public static void Rank50() => Attribution.Report(new("rnk050"));

    public static void Rank100() => Attribution.Report(new("rnk100"));

    public static void Rank200() => Attribution.Report(new("rnk200"));
}
