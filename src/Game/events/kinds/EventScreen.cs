namespace K7.Game;

/// <summary>How the screens below an event's top are left.</summary>
public static class EventScreen
{
    /// <summary>Has the footer and the way back wait for the screen to go out. The footer's lit button leads home.</summary>
    /// <param name="leave">Blocks touches, plays the screen's exit, and then runs what it is handed.</param>
    public static void SetLeaving(Action<Action> leave)
    {
        if (StaticMenu.Instance is not { } menu)
            return;
        menu.SetBeginDelegate(() => leave(menu.Finish));
        menu.SetPageTop(() => leave(() => AppSceneManager.Next(AppScreen.ScreenType.Mypage_Top)));
    }

    /// <summary>A number among a screen's arguments; 0 when it is missing.</summary>
    public static int Argument(Dictionary<string, object?>? args, string name) => args?.GetValueOrDefault(name) as int? ?? 0;
}
