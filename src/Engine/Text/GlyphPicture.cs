using K7.Engine.Graphics;

namespace K7.Engine.Text;

/// <summary>
/// Where a glyph lies on its sheet, in pixels, and where its top left corner belongs, right of and below the glyph's origin.
/// Without a sheet there is nothing to see, as for a space.
/// </summary>
internal readonly record struct GlyphPicture(Texture? Sheet, short X, short Y, short Width, short Height, short Left, short Top);
