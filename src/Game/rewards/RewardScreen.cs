namespace K7.Game;

/// <summary>What the screens behind the buttons of the home screen have in common.</summary>
public static class RewardScreen
{
    /// <summary>Has the footer and the way back wait for the screen to go out. The footer's lit button leads home.</summary>
    /// <param name="leave">Plays the screen's exit, and then runs what it is handed.</param>
    public static void SetLeaving(Action<Action> leave)
    {
        if (StaticMenu.Instance is not { } menu)
            return;
        menu.SetBeginDelegate(() => leave(menu.Finish));
        menu.SetPageTop(() => leave(() => AppSceneManager.Next(AppScreen.ScreenType.Mypage_Top)));
    }
}
