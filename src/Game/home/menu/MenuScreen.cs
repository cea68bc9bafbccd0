namespace K7.Game;

/// <summary>How the screens below the menu's hub are left.</summary>
public static class MenuScreen
{
    /// <summary>
    /// Has the footer and the way back wait for the screen to go out. The footer's lit button leads to the hub.
    /// </summary>
    /// <param name="leave">Blocks touches, plays the screen's exit, and then runs what it is handed.</param>
    /// <param name="backToHub">For screens that aren't in the title bar's history: its button leads to the hub, too.</param>
    public static void SetLeaving(Action<Action> leave, bool backToHub = false)
    {
        StaticMenu.SetLeaving(leave, AppScreen.ScreenType.Menu_Top);
        if (backToHub)
            StaticMenu.Instance?.AddDelegate(() => leave(GoToHub));
    }

    /// <summary>The picture of the button that hides what the player doesn't have.</summary>
    public static string OwnedOnlySprite(bool isOn) => isOn ? "Mn_BtnFilter_1" : "Mn_BtnFilter_0";

    public static void GoToHub() => AppSceneManager.Next(AppScreen.ScreenType.Menu_Top);

    /// <summary>Tells the server what is no longer new, if anything is, and goes on. A refusal leads back to the top.</summary>
    public static void ReportSeen(IEnumerable<int> ids, Action<int[], Action<enStatusCode>> request, Action next)
    {
        if (ids.ToArray() is { Length: > 0 } seen)
            request(seen, DialogNetworkError.OrTop(next));
        else
            next();
    }
}
