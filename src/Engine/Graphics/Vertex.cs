using System.Numerics;
using System.Runtime.InteropServices;

namespace K7.Engine.Graphics;

/// <summary>One corner as the graphics card reads it, 24 bytes. (0, 0) is the texture's top left corner.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct Vertex(Vector3 position, Vector2 uv, Color32 color)
{
    public Vector3 Position = position;
    public Vector2 Uv = uv;
    public Color32 Color = color;
}
