/*
 * Opens the map and the game of an outing by handing AppSceneManager a screen type with named
 * parameters, while the two methods that take a spot return without doing anything.
 */
namespace K7.Game;

// This stands where the map of an outing will be: whoever brings the scene deletes it.

public static class AppSceneOutingMap
{
    /// <summary>
    /// The spot_id pair is handed over even when its value is null.
    /// </summary>
    public static void Next(int event_id, int? spot_id) =>
        AppSceneManager.Next(AppScreen.ScreenType.Acting_OutingMap, new("event_id", event_id), new("spot_id", spot_id));

    public static void AddBackWithSpot(int eventId, int spotId)
    {
    }
}

public static class OutingMapUtil
{
    public static void SaveSelectedSpot(int eventId, int spotId)
    {
    }
}

public static class AppSceneOutingMain
{
    /// <summary>
    /// clear and firstClear may be null and still go along under their keys.
    /// </summary>
    public static void Next(
        DigestData.Info info, DigestData.GuestInfo guest, ItemEventInfoRootObject? clear, ItemEventInfoRootObject? firstClear) =>
        AppSceneManager.Next(
            AppScreen.ScreenType.Acting_Outing_Game,
            new("digestInfo", info), new("guestPlayerInfo", guest), new("outingClear", clear), new("outingFirstClear", firstClear));
}
