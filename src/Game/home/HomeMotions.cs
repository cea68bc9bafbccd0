namespace K7.Game;

/// <summary>How the parts of the home screen and of the menu are moved.</summary>
internal static class HomeMotions
{
    /// <summary>Plays a state in place of what plays now; <paramref name="then"/> runs unless another comes between.</summary>
    public static void Move(this Animator part, string state, Action? then = null) =>
        AnimatorHelper.Get(part)!.PlayInstead(state, then is null ? null : _ => then());
}
