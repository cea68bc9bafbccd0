namespace K7.Packer.Art;

/// <summary>
/// How a picture finds a figure: seen from below (or from above, if negative), in degrees, and in the wind, which blows to the
/// right with 1 and to the left with -1. One that is all head doesn't show what arms do far from it, so they hang.
/// </summary>
public readonly record struct FigureView(float Below = 0, float Wind = 0, bool IsHead = false);
