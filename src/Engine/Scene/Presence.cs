using System.Diagnostics.CodeAnalysis;

namespace K7.Engine.Scene;

/// <summary>
/// The one test for "is there such a thing": a destroyed object or component counts as none from the moment of the
/// call that destroyed it, although the variable that names it still holds it.
/// </summary>
public static class Presence
{
    public static bool Alive([NotNullWhen(true)] SceneObject? value) => value is { IsAlive: true };

    public static bool Alive([NotNullWhen(true)] Component? value) => value is { IsAlive: true };

    /// <summary>The value itself, or null when it was destroyed: the form to use in front of <c>?.</c> and <c>??</c>.</summary>
    public static T? OrNone<T>(this T? value) where T : Component => value is { IsAlive: true } ? value : null;

    public static SceneObject? OrNone(this SceneObject? value) => value is { IsAlive: true } ? value : null;
}
