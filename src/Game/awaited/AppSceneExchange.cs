namespace K7.Game;

// This stands where the exchange will be: whoever brings a type of this name deletes this file.

public static class AppSceneExchange
{
    public enum TabType_Ex
    {
        Card = 1,
        Item,
        Voice,
    }

    public static void Next(TabType_Ex tab) =>
        AppSceneManager.Next(AppScreen.ScreenType.Menu_Exchange, new KeyValuePair<string, object?>("Key_MenuExchange", tab));
}
