using System.Numerics;

namespace K7.Engine.Graphics;

/// <summary>
/// How a picture is coloured: a shader with values for its parameters, and how the result meets what is below. Quads
/// are batched by material, so share one where the values are the same. A value that the shader doesn't know is ignored.
/// </summary>
public sealed class Material
{
    /// <param name="shader">None for the plain one: picture times colour.</param>
    public Material(Shader? shader = null) => Shader = shader;

    public Shader? Shader { get; set; }
    public BlendMode Blend { get; set; }

    /// <summary>What the shader reads as secondTexture: a mask, a decal.</summary>
    public Texture? SecondTexture { get; set; }

    public void SetFloat(string name, float value) => SetVector(name, new Vector4(value, 0, 0, 0));

    public void SetVector(string name, Vector4 value) => throw new NotImplementedException();

    /// <summary>Hands over the colour as it is, not multiplied by its opacity.</summary>
    public void SetColor(string name, Color color) => SetVector(name, new Vector4(color.R, color.G, color.B, color.A));

    public Vector4 GetVector(string name) => throw new NotImplementedException();
}
