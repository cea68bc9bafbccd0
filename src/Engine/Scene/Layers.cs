using K7.Engine.Diagnostics;

namespace K7.Engine.Scene;

/// <summary>
/// The names of the layers, 32 at most. The game sets them once at start; layer 0 is the one that nothing draws, on
/// which templates lie until they are placed.
/// </summary>
public static class Layers
{
    private static readonly PerGame<string[]> Names = new(() => ["Default"]);

    public static void Set(params string[] layers)
    {
        if (layers.Length > 32)
            throw new ArgumentException("There are 32 layers at most.");
        Names.Value = layers;
    }

    public static int Find(string name)
    {
        var index = Array.IndexOf(Names.Value, name);
        if (index < 0)
            Log.Missing("layer", name);
        return Math.Max(index, 0);
    }
}
