namespace K7.Engine.Graphics;

/// <summary>What a texture holds, which decides how much memory it takes.</summary>
internal enum TextureKind : byte
{
    /// <summary>Colours, 4 bytes a pixel, and a third more for smaller copies.</summary>
    Picture,

    /// <summary>Fills the screen, or is drawn into. It never shows small enough to need smaller copies.</summary>
    Backdrop,

    /// <summary>1 byte a pixel, which says how much white there is. Glyphs are made at the size in which they show.</summary>
    Glyphs,
}
