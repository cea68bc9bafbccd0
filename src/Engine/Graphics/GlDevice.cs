using System.Numerics;
using System.Text;
using K7.Engine.Platform;
using Raylib_cs;

namespace K7.Engine.Graphics;

/// <summary>
/// The graphics card, through the window library's OpenGL layer. Everything is premultiplied: pictures, colours, blending.
/// States are only set when they change.
/// </summary>
internal sealed unsafe class GlDevice : GraphicsDevice
{
    private const string VertexSource = """
        #version 330 core
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec2 corner;
        layout(location = 2) in vec4 tint;
        uniform mat4 viewProjection;
        out vec2 uv;
        out vec4 color;
        void main()
        {
            uv = corner;
            color = tint;
            gl_Position = viewProjection * vec4(position, 1.0);
        }
        """;

    private const string FragmentHead = """
        #version 330 core
        in vec2 uv;
        in vec4 color;
        out vec4 result;
        uniform sampler2D mainTexture;
        uniform sampler2D secondTexture;
        #line 1

        """;

    private const string PlainFragment = "void main() { result = texture(mainTexture, uv) * color; }";

    // Names of OpenGL that the layer doesn't have.
    private const int Float = 0x1406, UnsignedByte = 0x1401, VertexShader = 0x8B31, FragmentShader = 0x8B30, FuncAdd = 0x8006;
    private const int One = 1, OneMinusSourceAlpha = 0x0303, DestinationColor = 0x0306;
    private const int WrapS = 0x2802, WrapT = 0x2803, ClampToEdge = 0x812F, MagFilter = 0x2800, MinFilter = 0x2801;
    private const int Nearest = 0x2600, Linear = 0x2601, LinearMipmapLinear = 0x2703;

    /// <summary>Buffers take turns, so that the card can still read one while the next is written.</summary>
    private const int BufferCount = 8;

    private readonly (uint Array, uint Buffer)[] _buffers = new (uint, uint)[BufferCount];
    private readonly uint _indices;
    private readonly uint _plainProgram;
    private readonly Dictionary<uint, int> _matrixLocations = [];
    private int _buffer;
    private bool _closed;

    private Matrix4x4 _viewProjection;
    private int _flippedHeight;

    // What the card has been told in this pass.
    private uint _program, _mainTexture, _secondTexture;
    private BlendMode? _blend;
    private Rect _scissor;

    public GlDevice()
    {
        for (var i = 0; i < BufferCount; i++)
        {
            var array = Rlgl.LoadVertexArray();
            Rlgl.EnableVertexArray(array);
            var buffer = Rlgl.LoadVertexBuffer(null, MaxQuads * 4 * sizeof(Vertex), true);
            SetAttribute(0, 3, Float, false, 0);
            SetAttribute(1, 2, Float, false, 12);
            SetAttribute(2, 4, UnsignedByte, true, 20);
            if (i == 0)
                _indices = LoadIndices();
            else
                Rlgl.EnableVertexBufferElement(_indices);
            _buffers[i] = (array, buffer);
        }
        Rlgl.DisableVertexArray();
        Rlgl.DisableBackfaceCulling(); // Pictures may be turned and mirrored.
        // The layer remembers the last window's blending, and would take the same one in this window for set already.
        Rlgl.SetBlendMode(Raylib_cs.BlendMode.Alpha);
        _plainProgram = CreateProgram("plain", PlainFragment, []);

        static void SetAttribute(uint index, int components, int type, bool normalized, int offset)
        {
            Rlgl.SetVertexAttribute(index, components, type, normalized, sizeof(Vertex), offset);
            Rlgl.EnableVertexAttribute(index);
        }
    }

    public override bool ShowsPixels => true;

    /// <summary>Two triangles for every quad; the same for all buffers and frames.</summary>
    private static uint LoadIndices()
    {
        var indices = new ushort[MaxQuads * 6];
        for (var quad = 0; quad < MaxQuads; quad++)
            for (var i = 0; i < 6; i++)
                indices[quad * 6 + i] = (ushort)(quad * 4 + "012023"[i] - '0');
        fixed (ushort* data = indices)
            return Rlgl.LoadVertexBufferElement(data, indices.Length * sizeof(ushort), false);
    }

    public override uint CreateTexture(int width, int height, ReadOnlySpan<byte> rgba)
    {
        uint id;
        fixed (byte* data = rgba)
            id = Rlgl.LoadTexture(data, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        if (id == 0)
            throw new PlatformException($"The graphics card takes no picture of {width} x {height} pixels.");
        Rlgl.TextureParameters(id, WrapS, ClampToEdge);
        Rlgl.TextureParameters(id, WrapT, ClampToEdge);
        Rlgl.TextureParameters(id, MinFilter, Linear);
        Rlgl.TextureParameters(id, MagFilter, Linear);
        return id;
    }

    public override void UpdateTexture(Texture texture, int x, int y, int width, int height, ReadOnlySpan<byte> rgba)
    {
        fixed (byte* data = rgba)
            Rlgl.UpdateTexture(texture.Id, x, y, width, height, PixelFormat.UncompressedR8G8B8A8, data);
    }

    public override void DeleteTexture(uint texture)
    {
        if (!_closed)
            Rlgl.UnloadTexture(texture);
    }

    public override uint CreateFramebuffer(uint texture)
    {
        var id = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(id, texture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        if (!Rlgl.FramebufferComplete(id))
            throw new PlatformException("The graphics card can't draw into pictures.");
        Rlgl.DisableFramebuffer();
        return id;
    }

    public override void DeleteFramebuffer(uint framebuffer)
    {
        if (!_closed)
            Rlgl.UnloadFramebuffer(framebuffer);
    }

    public override uint CreateProgram(string name, string fragment, Span<ShaderParameter> parameters)
    {
        using var log = NativeLog.Listen();
        var vertexShader = Compile(VertexSource, VertexShader);
        var fragmentShader = Compile(FragmentHead + fragment, FragmentShader);
        var program = vertexShader == 0 || fragmentShader == 0 ? 0 : Rlgl.LoadShaderProgram(vertexShader, fragmentShader);
        if (program == 0)
            throw new ShaderException($"The shader {name} doesn't compile: {log.Text}");

        _matrixLocations[program] = Locate("viewProjection");
        foreach (ref var parameter in parameters)
            parameter = parameter with { Location = Locate(parameter.Name) };
        Rlgl.EnableShader(program);
        SetSlot("mainTexture", 0);
        SetSlot("secondTexture", 1);
        Rlgl.DisableShader();
        return program;

        static uint Compile(string source, int type)
        {
            fixed (byte* code = Encoding.UTF8.GetBytes(source + '\0'))
                return Rlgl.CompileShader((sbyte*)code, type);
        }

        int Locate(string uniform)
        {
            fixed (byte* text = Encoding.UTF8.GetBytes(uniform + '\0'))
                return Rlgl.GetLocationUniform(program, (sbyte*)text);
        }

        void SetSlot(string uniform, int slot) =>
            Rlgl.SetUniform(Locate(uniform), &slot, (int)ShaderUniformDataType.Int, 1);
    }

    public override void DeleteProgram(uint program)
    {
        if (!_closed)
            Rlgl.UnloadShaderProgram(program);
    }

    public override void BeginPass(RenderTarget? target, int windowHeight, Rect viewport, in Matrix4x4 viewProjection)
    {
        _viewProjection = viewProjection;
        if (target is null)
        {
            // The card counts the window's rows from below.
            _flippedHeight = windowHeight;
            Rlgl.DisableFramebuffer();
        }
        else
        {
            // A picture's first row is its top one, as in every picture that was loaded: so it is drawn head down.
            _flippedHeight = 0;
            _viewProjection *= Matrix4x4.CreateScale(1, -1, 1);
            Rlgl.EnableFramebuffer(target.Framebuffer);
            target.Texture.HasSmallerCopies = false;
        }
        _viewProjection = Matrix4x4.Transpose(_viewProjection);
        Rlgl.Viewport((int)viewport.X, Row(viewport), (int)viewport.Width, (int)viewport.Height);
        Rlgl.EnableScissorTest();
        _scissor = default;
        _blend = null;
    }

    private int Row(Rect pixels) => (int)(_flippedHeight == 0 ? pixels.Y : _flippedHeight - pixels.Bottom);

    public override void Clear(Rect pixels, Color32 color)
    {
        SetScissor(pixels);
        Rlgl.ClearColor(color.R, color.G, color.B, color.A);
        Rlgl.ClearScreenBuffers();
    }

    public override void SetScissor(Rect pixels)
    {
        if (pixels == _scissor)
            return;
        _scissor = pixels;
        Rlgl.Scissor((int)pixels.X, Row(pixels), (int)pixels.Width, (int)pixels.Height);
    }

    public override void Upload(ReadOnlySpan<Vertex> vertices)
    {
        _buffer = (_buffer + 1) % BufferCount;
        Rlgl.EnableVertexArray(_buffers[_buffer].Array);
        fixed (Vertex* data = vertices)
            Rlgl.UpdateVertexBuffer(_buffers[_buffer].Buffer, data, vertices.Length * sizeof(Vertex), 0);
        // Textures and programs may have been made, changed or deleted since the last upload.
        _program = _mainTexture = _secondTexture = 0;
    }

    public override void Draw(
        Texture texture, Sampling sampling, Shader? shader, BlendMode blend, Texture? second, ReadOnlySpan<Vector4> values,
        int firstQuad, int quads)
    {
        UseBlend(blend);
        Sample(texture, sampling);
        if (second is not null && second.Id != _secondTexture)
        {
            _secondTexture = second.Id;
            Rlgl.ActiveTextureSlot(1);
            Rlgl.EnableTexture(_secondTexture);
            Rlgl.ActiveTextureSlot(0);
        }
        if (texture.Id != _mainTexture)
        {
            _mainTexture = texture.Id;
            Rlgl.EnableTexture(_mainTexture);
        }
        UseProgram(shader?.Program ?? _plainProgram);
        for (var i = 0; i < values.Length; i++)
            SetParameter(shader!.Parameters[i], values[i]);
        Rlgl.DrawVertexArrayElements(firstQuad * 6, quads * 6, null);
    }

    private void Sample(Texture texture, Sampling sampling)
    {
        if (sampling == Sampling.Smaller && !texture.HasSmallerCopies)
        {
            int copies;
            Rlgl.GenTextureMipmaps(texture.Id, texture.Width, texture.Height, PixelFormat.UncompressedR8G8B8A8, &copies);
            texture.HasSmallerCopies = true;
            _mainTexture = 0;
        }
        if (texture.Sampling == sampling)
            return;
        texture.Sampling = sampling;
        Rlgl.TextureParameters(texture.Id, MagFilter, sampling == Sampling.Exact ? Nearest : Linear);
        Rlgl.TextureParameters(texture.Id, MinFilter, sampling switch
        {
            Sampling.Exact => Nearest,
            Sampling.Linear => Linear,
            _ => LinearMipmapLinear,
        });
        _mainTexture = 0;
    }

    private void UseProgram(uint program)
    {
        if (program == _program)
            return;
        _program = program;
        Rlgl.EnableShader(program);
        Rlgl.SetUniformMatrix(_matrixLocations[program], _viewProjection);
    }

    private static void SetParameter(in ShaderParameter parameter, Vector4 value)
    {
        if (parameter.Location < 0)
            return;
        var type = parameter.Components switch
        {
            1 => ShaderUniformDataType.Float,
            2 => ShaderUniformDataType.Vec2,
            3 => ShaderUniformDataType.Vec3,
            _ => ShaderUniformDataType.Vec4,
        };
        Rlgl.SetUniform(parameter.Location, &value, (int)type, 1);
    }

    private void UseBlend(BlendMode blend)
    {
        if (blend == _blend)
            return;
        _blend = blend;
        Rlgl.SetBlendFactors(
            blend == BlendMode.Multiply ? DestinationColor : One, blend == BlendMode.Additive ? One : OneMinusSourceAlpha, FuncAdd);
        Rlgl.SetBlendMode(Raylib_cs.BlendMode.Custom);
        // The layer draws its own, empty batch before it changes the blending, and leaves that one's states behind.
        Rlgl.EnableVertexArray(_buffers[_buffer].Array);
        _program = _mainTexture = _secondTexture = 0;
    }

    public override void EndPass()
    {
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.DisableScissorTest();
        Rlgl.DisableFramebuffer();
    }

    /// <summary>Whatever is deleted later went with the window already.</summary>
    public override void Dispose()
    {
        _closed = true;
        foreach (var (array, buffer) in _buffers)
        {
            Rlgl.UnloadVertexArray(array);
            Rlgl.UnloadVertexBuffer(buffer);
        }
        Rlgl.UnloadVertexBuffer(_indices);
        Rlgl.UnloadShaderProgram(_plainProgram);
    }
}
