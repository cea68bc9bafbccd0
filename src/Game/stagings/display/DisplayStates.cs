namespace K7.Game;

/// <summary>The states by which a balloon comes and goes, for the four actions: On_Off, On_Out, In_Off, In_Out.</summary>
internal static class DisplayStates
{
    public static string? Opening(int action) => action switch
    {
        0 or 1 => "On",
        2 or 3 => "In",
        _ => null,
    };

    public static string? Closing(int action) => action switch
    {
        0 or 2 => "Off",
        1 or 3 => "Out",
        _ => null,
    };

    /// <summary>Whether the sequence shows nothing of what it passes just now.</summary>
    public static bool Skips(this Sequence sequence) => sequence.Speed == Sequence.SkipSpeed || sequence.IsJumping;

    /// <summary>Keeps an object and its path in step: the object counts while it lives, else the path finds it.</summary>
    public static void Resolve(ref SceneObject? target, ref string path, SceneObject? near)
    {
        if (target is { IsAlive: true })
            path = ScenePath.Of(target);
        else
            target = ScenePath.Find(path, near);
    }
}
