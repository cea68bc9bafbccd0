namespace K7.Engine.Assets;

/// <summary>
/// Where one sprite lies on its sheet, in pixels from the top left corner. The four borders are the parts that keep
/// their size when the sprite is stretched (0 on a plain picture). <paramref name="PixelsPerUnit"/> tells how much
/// finer the sheet was drawn than the game's screen of 1136 by 640 units.
/// </summary>
public readonly record struct SpriteData(
    string Name, int X, int Y, int Width, int Height, int Left, int Top, int Right, int Bottom, float PixelsPerUnit);
