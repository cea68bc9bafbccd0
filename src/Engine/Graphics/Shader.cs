using K7.Engine.Platform;

namespace K7.Engine.Graphics;

/// <summary>
/// A program that colours pixels, shared by all materials that use it. Its source is GLSL 330 from the first uniform on;
/// the engine puts these names before it: in vec2 uv (0, 0 top left), in vec4 color (premultiplied tint), out vec4 result
/// (premultiplied), uniform sampler2D mainTexture and secondTexture.
/// </summary>
public sealed class Shader : IDisposable
{
    private Shader(string name) => Name = name;

    public string Name { get; }

    /// <summary>Compiles the source, or throws a <see cref="ShaderException"/> with what the compiler said.</summary>
    public static Shader FromSource(GamePlatform platform, string name, string source) => throw new NotImplementedException();

    public void Dispose() { }
}
