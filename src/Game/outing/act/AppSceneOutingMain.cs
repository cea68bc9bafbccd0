namespace K7.Game;

public static class AppSceneOutingMain
{
    public static void Next(
        DigestData.Info info, DigestData.GuestInfo guest, ItemEventInfoRootObject? clear, ItemEventInfoRootObject? firstClear) =>
        AppSceneManager.Next(
            AppScreen.ScreenType.Acting_Outing_Game,
            new("digestInfo", info), new("guestPlayerInfo", guest), new("outingClear", clear), new("outingFirstClear", firstClear));
}
