using Screen = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

// This stands where the exchange shop will be, with what the tryouts need of it: whoever brings its scene deletes this, and
// calls that scene's Next in ScoutMain.

public static class AwaitedExchange
{
    public enum Tab
    {
        Card = 1,
        Item,
        Voice,
    }

    public static void Next(Tab tab) =>
        AppSceneManager.Next(Screen.Menu_Exchange, new KeyValuePair<string, object?>("Key_MenuExchange", tab));
}
