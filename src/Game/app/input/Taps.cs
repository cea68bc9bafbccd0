using K7.Engine.Input;

namespace K7.Game;

/// <summary>
/// Says what a tap on an object's collider does. Each call takes the place of the one before, so rows that are filled anew
/// and screens that are entered again simply bind again.
/// </summary>
public static class Taps
{
    /// <summary>The sound comes first. Without an action a tap does nothing and is not heard.</summary>
    public static void OnTap(this SceneObject target, Action? action, AppSound.BasicSeCue sound = AppSound.BasicSeCue.Click)
    {
        var helper = AppClickSoundHelper.Get(target, sound);
        target.OnSilentTap(action is null ? null : () =>
        {
            helper.OnClickSound(target);
            action();
        });
    }

    /// <summary>For what shows more of itself: whoever holds it, as cards are held elsewhere, gets the same.</summary>
    public static void OnTapOrHold(this SceneObject target, Action? action)
    {
        target.OnTap(action);
        LongTapHelper.Get(target).OnLongTap = action;
    }

    public static void OnSilentTap(this SceneObject target, Action? action) =>
        target.GetOrAddComponent<TouchListener>().Clicked = action is null ? null : _ => action();
}
