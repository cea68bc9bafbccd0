namespace K7.Engine.Text;

/// <summary>A line's glyphs, and its width up to the last one that can be seen. A line feed ends it and is not in it.</summary>
internal readonly record struct TextLine(int First, int End, float Width);
