using System.Runtime.InteropServices;

namespace K7.Engine.Graphics;

/// <summary>
/// A colour in a vertex: 4 bytes, red, green and blue already multiplied by the opacity. With an opacity of 0 and a
/// lit colour, the quad adds its light to what is below, in the same batch as ordinary ones.
/// </summary>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct Color32(byte R, byte G, byte B, byte A)
{
    public static Color32 White => new(255, 255, 255, 255);
}
