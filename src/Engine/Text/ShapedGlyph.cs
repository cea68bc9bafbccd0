namespace K7.Engine.Text;

/// <summary>A glyph in the order of its text, before lines are broken. Measures are for type of size 1.</summary>
internal readonly record struct ShapedGlyph(Face Face, uint Glyph, int Character, float Advance, float OffsetX, float OffsetY);
