namespace K7.Packer.Art;

/// <summary>
/// A drawing on its way to a sheet. The borders are in units; those parts keep their size when it is stretched.
/// </summary>
public sealed record Sprite(string Name, Pixels Pixels, int Left = 0, int Top = 0, int Right = 0, int Bottom = 0);
