using Raylib_cs;

namespace K7.Engine.Platform;

/// <summary>Which of the game's keys each key of the keyboard is; both sides' shift are the same one, for example.</summary>
internal static class KeyMap
{
    private static readonly Key[] s_keys = Build();

    /// <summary>One more than the highest code of a key.</summary>
    public const int Length = 349;

    /// <summary>The game's name for a key's code; none when it has none.</summary>
    public static Key Find(int code) => (uint)code < Length ? s_keys[code] : Key.None;

    private static Key[] Build()
    {
        var keys = new Key[Length];
        for (var i = 0; i < 26; i++)
            keys[(int)KeyboardKey.A + i] = Key.A + i;
        for (var i = 0; i < 10; i++)
            keys[(int)KeyboardKey.Zero + i] = keys[(int)KeyboardKey.Kp0 + i] = Key.D0 + i;
        for (var i = 0; i < 12; i++)
            keys[(int)KeyboardKey.F1 + i] = Key.F1 + i;
        foreach (var (key, name) in (ReadOnlySpan<(KeyboardKey, Key)>)
        [
            (KeyboardKey.Escape, Key.Escape), (KeyboardKey.Enter, Key.Enter), (KeyboardKey.KpEnter, Key.Enter),
            (KeyboardKey.Tab, Key.Tab), (KeyboardKey.Space, Key.Space), (KeyboardKey.Backspace, Key.Backspace),
            (KeyboardKey.Delete, Key.Delete), (KeyboardKey.Insert, Key.Insert),
            (KeyboardKey.Left, Key.Left), (KeyboardKey.Right, Key.Right), (KeyboardKey.Up, Key.Up), (KeyboardKey.Down, Key.Down),
            (KeyboardKey.Home, Key.Home), (KeyboardKey.End, Key.End),
            (KeyboardKey.PageUp, Key.PageUp), (KeyboardKey.PageDown, Key.PageDown),
            (KeyboardKey.LeftShift, Key.Shift), (KeyboardKey.RightShift, Key.Shift),
            (KeyboardKey.LeftControl, Key.Control), (KeyboardKey.RightControl, Key.Control),
            (KeyboardKey.LeftAlt, Key.Alt), (KeyboardKey.RightAlt, Key.Alt),
            (KeyboardKey.LeftSuper, Key.Command), (KeyboardKey.RightSuper, Key.Command),
        ])
            keys[(int)key] = name;
        return keys;
    }
}
