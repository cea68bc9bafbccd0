using System.Text.RegularExpressions;
using K7.Engine.Platform;

namespace K7.Engine.Graphics;

/// <summary>
/// A program that colours pixels, shared by all materials that use it. Its source is GLSL 330 from the first uniform on.
/// The engine puts these names before it: in vec2 uv (0, 0 is the top left corner), in vec4 color (premultiplied tint),
/// out vec4 result (premultiplied), and the pictures, uniform sampler2D mainTexture and secondTexture. A material sets
/// the uniforms of type float and vec2 to vec4, each declared in a line of its own; what it doesn't set is 0.
/// </summary>
public sealed partial class Shader : IDisposable
{
    private readonly GraphicsDevice _device;
    private readonly ShaderParameter[] _parameters;

    private Shader(GraphicsDevice device, string name, string source)
    {
        (_device, Name) = (device, name);
        _parameters = [.. Uniform().Matches(source).Select(m =>
            new ShaderParameter(m.Groups["name"].Value, m.Groups["size"].Success ? m.Groups["size"].Value[0] - '0' : 1, -1))];
        Program = device.CreateProgram(name, source, _parameters);
    }

    public string Name { get; }
    public bool IsDisposed { get; private set; }

    internal uint Program { get; }
    internal ReadOnlySpan<ShaderParameter> Parameters => _parameters;

    /// <summary>Compiles the source, or throws a <see cref="ShaderException"/> with what the compiler said.</summary>
    public static Shader FromSource(GamePlatform platform, string name, string source) => new(platform.Device, name, source);

    public void Dispose()
    {
        if (IsDisposed)
            return;
        IsDisposed = true;
        _device.DeleteProgram(Program);
    }

    [GeneratedRegex(@"^\s*uniform\s+(?:float|vec(?<size>[234]))\s+(?<name>\w+)", RegexOptions.Multiline)]
    private static partial Regex Uniform();
}
