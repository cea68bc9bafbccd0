namespace K7.Game;

// These stand where the dialogs of events, lessons, menus and the tutorial will be, and say no more than that:
// whoever brings a type of this name deletes its stand-in here.

public sealed class AppSceneEventTop
{
    public static void SceneNext(int eventId) =>
        AppSceneManager.Next(AppScreen.ScreenType.Mypage_EventTop, new KeyValuePair<string, object?>("event_id", eventId));

    public static void Refresh()
    {
    }
}
