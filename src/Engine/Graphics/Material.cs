using System.Numerics;

namespace K7.Engine.Graphics;

/// <summary>
/// How a picture is coloured: a shader with values for its parameters, and how the result meets what is below. Quads
/// are batched by material, so share one where the values are the same. A value that the shader doesn't know is ignored.
/// </summary>
public sealed class Material
{
    private static readonly Material Lightening = new() { Blend = BlendMode.Additive };
    private static readonly Material Darkening = new() { Blend = BlendMode.Multiply };

    private readonly List<(string Name, Vector4 Value)> _values = [];
    private Shader? _shader;
    private BlendMode _blend;
    private Texture? _secondTexture;

    /// <param name="shader">None for the plain one: picture times colour.</param>
    public Material(Shader? shader = null) => _shader = shader;

    /// <summary>Grows with every change, so that the canvas knows that a batch must end.</summary>
    internal int Version { get; private set; }

    public Shader? Shader
    {
        get => _shader;
        set
        {
            if (_shader != value)
                Version++;
            _shader = value;
        }
    }

    public BlendMode Blend
    {
        get => _blend;
        set
        {
            if (_blend != value)
                Version++;
            _blend = value;
        }
    }

    /// <summary>What the shader reads as secondTexture: a mask, a decal.</summary>
    public Texture? SecondTexture
    {
        get => _secondTexture;
        set
        {
            if (_secondTexture != value)
                Version++;
            _secondTexture = value;
        }
    }

    /// <summary>The shared material that does nothing but blend in this way; none for the normal way.</summary>
    internal static Material? Plain(BlendMode blend) => blend switch
    {
        BlendMode.Additive => Lightening,
        BlendMode.Multiply => Darkening,
        _ => null,
    };

    public void SetFloat(string name, float value) => SetVector(name, new Vector4(value, 0, 0, 0));

    /// <summary>Hands over the colour as it is, not multiplied by its opacity.</summary>
    public void SetColor(string name, Color color) => SetVector(name, new Vector4(color.R, color.G, color.B, color.A));

    public void SetVector(string name, Vector4 value)
    {
        for (var i = 0; i < _values.Count; i++)
            if (_values[i].Name == name)
            {
                if (_values[i].Value != value)
                    Version++;
                _values[i] = (name, value);
                return;
            }
        _values.Add((name, value));
        Version++;
    }

    /// <summary>The value set under this name, a float in X; 0 when there is none.</summary>
    public Vector4 GetVector(string name)
    {
        foreach (var (known, value) in _values)
            if (known == name)
                return value;
        return default;
    }
}
