namespace K7.Game;

/// <summary>The usual way to move a part of a screen.</summary>
public static class Motions
{
    /// <summary>
    /// Takes the place of what plays: a quick player must never wait for a motion that was refused.
    /// </summary>
    /// <param name="finished">Runs at the end, unless another motion comes between.</param>
    public static void Move(this Animator part, string state, Action? finished = null) =>
        AnimatorHelper.Get(part)!.PlayInstead(state, finished is null ? null : _ => finished());

    /// <inheritdoc cref="Move(Animator, string, Action?)"/>
    public static void Move(this SceneObject part, string state, Action? finished = null) =>
        AnimatorHelper.Get(part)!.PlayInstead(state, finished is null ? null : _ => finished());

    /// <summary>The same for a routine to wait for.</summary>
    public static IWait Moving(this SceneObject part, string state) => Wait.For(done => part.Move(state, done));
}
