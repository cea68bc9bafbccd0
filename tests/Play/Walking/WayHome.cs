using K7.Engine.Scene;
using K7.Game;
using static K7.Game.AppScreen;

namespace K7.Play.Walking;

/// <summary>
/// The way from the title, or from the guide's farewell, to the home screen, as a patient player takes it: with a tap only where the
/// game waits for one. It is measured in those taps, for nothing else stands between a player and the day's play.
/// </summary>
internal static class WayHome
{
    private const string Notice = "CloseHelp | Close | Cancel | TutorialDialog | OK", Board = "TouchScreen | Total | TapArea";
    private const double Longest = 240;

    /// <summary>Takes it, and names what each tap put away.</summary>
    public static IReadOnlyList<string> Take(Driver driver)
    {
        List<string> taps = [];
        for (var end = driver.Seconds + Longest; !IsFree(); driver.Play(0.3))
        {
            if (driver.Seconds > end)
                throw new WalkFailure($"Home isn't free after {string.Join(", ", taps)}.");
            if (AppSceneManager.CurrentScreen == ScreenType.Title_Top && !taps.Contains("Title"))
            {
                driver.Rest();
                driver.Tap("Screen");
                taps.Add("Title");
            }
            var asked = AppSceneManager.CurrentScreen == ScreenType.Mypage_Top ? Notice
                : Sight.Find("Tap to go on") is not null ? Board : null;
            if (asked is null || Sight.FindTouchable(asked) is null)
                continue;
            driver.Settle();
            if (Sight.FindTouchable(asked) is not { } thing)
                continue;
            taps.Add(WindowOf(thing));
            driver.Tap(Sight.PointOn(thing)!.Value);
            driver.Play(1);
        }
        return taps;
    }

    /// <summary>The title of the dialog that the thing is in, or else what can be read first.</summary>
    public static string WindowOf(SceneObject thing) =>
        thing.GetComponentInSelfOrParent<UIDialog>()?.title?.label?.Text ?? Sight.Texts().FirstOrDefault(thing.Name);

    private static bool IsFree() => AppSceneManager.CurrentScreen == ScreenType.Mypage_Top
        && Sight.Find("Label_Line") is not null && Sight.FindTouchable("Btn_Prizes") is not null;
}
