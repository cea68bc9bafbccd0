using System.Numerics;
using K7.Engine.Platform;
using Silk.NET.OpenGL;

namespace K7.Engine.Graphics;

/// <summary>
/// The graphics card, through OpenGL 3.3. Everything is premultiplied: pictures, colours, blending.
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
        out vec4 color;
        out vec2 uv;
        void main()
        {
            uv = corner;
            color = tint;
            gl_Position = viewProjection * vec4(position, 1.0);
        }
        """;

    private const string FragmentHead = """
        #version 330 core
        in vec4 color; // first: the driver without a card takes the first one for the colour, whatever it is
        in vec2 uv;
        out vec4 result;
        uniform sampler2D mainTexture;
        uniform sampler2D secondTexture;

        """;

    private const string PlainFragment = "void main() { result = texture(mainTexture, uv) * color; }";

    private const string EffectHead = "#define main effect\n#line 1\n";

    /// <summary>
    /// What does nothing but multiply is drawn in a quicker way by the driver without a card, which then forgets the parameters.
    /// The last step changes no colour, and keeps effects out of that way.
    /// </summary>
    private const string EffectEnd = "\n#undef main\nvoid main() { effect(); result = min(result, 1.0); }";

    private const TextureTarget Flat = TextureTarget.Texture2D;

    /// <summary>
    /// It names no size, so that a driver may keep the pixels in the order in which they come: blue first, as the window has them.
    /// Upright rectangles of such pixels take the driver without a card two thirds of the time.
    /// </summary>
    private const InternalFormat ColourFormat = InternalFormat.Rgba;

    /// <summary>
    /// That driver cuts what it draws after 1023 corners. It sees rectangles only where both their triangles lie on one side.
    /// </summary>
    private const int MostQuadsWithoutCard = 1023 / 6;

    /// <summary>Buffers take turns, so that the card can still read one while the next is written.</summary>
    private const int BufferCount = 8;

    private readonly GL _gl;
    private readonly bool _isSoftware;
    private readonly (uint Array, uint Buffer, int Room)[] _buffers = new (uint, uint, int)[BufferCount];
    private readonly uint _indices;
    private readonly uint _plainProgram;
    private readonly Dictionary<uint, int> _matrixLocations = [];

    /// <summary>One for each <see cref="Sampling"/>. Changing a texture itself would cost more than drawing it.</summary>
    private readonly uint[] _samplers;
    private int _buffer;
    private bool _closed;

    private Matrix4x4 _viewProjection;
    private int _flippedHeight;

    // What the card has been told.
    private uint _framebuffer, _program, _mainTexture, _secondTexture, _sampler;
    private BlendMode? _blend;
    private Rect? _scissor;

    public GlDevice(GL gl)
    {
        _gl = gl;
        _isSoftware = gl.GetStringS(StringName.Renderer).StartsWith("llvmpipe", StringComparison.Ordinal);
        _indices = gl.GenBuffer();
        for (var i = 0; i < BufferCount; i++)
        {
            _buffers[i] = (gl.GenVertexArray(), gl.GenBuffer(), 0);
            gl.BindVertexArray(_buffers[i].Array);
            gl.BindBuffer(BufferTargetARB.ArrayBuffer, _buffers[i].Buffer);
            gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, _indices);
            SetAttribute(0, 3, VertexAttribPointerType.Float, false, 0);
            SetAttribute(1, 2, VertexAttribPointerType.Float, false, 12);
            SetAttribute(2, 4, VertexAttribPointerType.UnsignedByte, true, 20);
        }
        gl.BufferData<ushort>(BufferTargetARB.ElementArrayBuffer, Indices(), BufferUsageARB.StaticDraw);
        gl.PixelStore(PixelStoreParameter.UnpackAlignment, 1);
        _samplers = [.. Enum.GetValues<Sampling>().Select(CreateSampler)];
        gl.BindSampler(1, _samplers[(int)Sampling.Linear]);
        _plainProgram = Link("plain", PlainFragment, []);

        void SetAttribute(uint index, int components, VertexAttribPointerType type, bool normalized, int offset)
        {
            gl.VertexAttribPointer(index, components, type, normalized, (uint)sizeof(Vertex), (void*)offset);
            gl.EnableVertexAttribArray(index);
        }
    }

    public override bool ShowsPixels => true;

    /// <summary>Two triangles for every quad; the same for all buffers and frames.</summary>
    private static ushort[] Indices()
    {
        var indices = new ushort[MaxQuads * 6];
        for (var quad = 0; quad < MaxQuads; quad++)
            for (var i = 0; i < 6; i++)
                indices[quad * 6 + i] = (ushort)(quad * 4 + "012023"[i] - '0');
        return indices;
    }

    public override uint CreateTexture(int width, int height, ReadOnlySpan<byte> pixels, TextureKind kind, int smallerCopies)
    {
        if (Math.Max(width, height) > _gl.GetInteger(GetPName.MaxTextureSize))
            throw new PlatformException($"The graphics card takes no picture of {width} x {height} pixels.");
        var id = _gl.GenTexture();
        Bind(id);
        // Told beforehand, the driver makes room for the copies at once, and doesn't move the picture when they come.
        if (smallerCopies > 0)
            _gl.TexParameter(Flat, TextureParameterName.TextureMaxLevel, smallerCopies);
        fixed (byte* data = pixels)
            for (var i = 0; i <= smallerCopies; i++)
                _gl.TexImage2D(Flat, i, kind == TextureKind.Glyphs ? InternalFormat.R8 : ColourFormat,
                    (uint)(width >> i), (uint)(height >> i), 0, FormatOf(kind), PixelType.UnsignedByte, i == 0 ? data : null);
        if (kind == TextureKind.Glyphs)
            _gl.TexParameter(
                Flat, GLEnum.TextureSwizzleRgba, [(int)GLEnum.Red, (int)GLEnum.Red, (int)GLEnum.Red, (int)GLEnum.Red]);
        return id;
    }

    private static PixelFormat FormatOf(TextureKind kind) => kind == TextureKind.Glyphs ? PixelFormat.Red : PixelFormat.Bgra;

    public override void UpdateTexture(Texture texture, int x, int y, int width, int height, ReadOnlySpan<byte> pixels, int copy = 0)
    {
        Bind(texture.Id);
        _gl.TexSubImage2D(Flat, copy, x, y, (uint)width, (uint)height, FormatOf(texture.Kind), PixelType.UnsignedByte, pixels);
    }

    protected override void DeleteTexture(uint texture)
    {
        if (!_closed)
            _gl.DeleteTexture(texture);
        // The next new one may get its number.
        _mainTexture = _secondTexture = 0;
    }

    public override uint CreateFramebuffer(uint texture)
    {
        var id = _gl.GenFramebuffer();
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, id);
        _gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, Flat, texture, 0);
        var status = _gl.CheckFramebufferStatus(FramebufferTarget.Framebuffer);
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _framebuffer);
        return status == GLEnum.FramebufferComplete
            ? id
            : throw new PlatformException("The graphics card can't draw into pictures.");
    }

    public override void DeleteFramebuffer(uint framebuffer)
    {
        if (!_closed)
            _gl.DeleteFramebuffer(framebuffer);
    }

    public override uint CreateProgram(string name, string fragment, Span<ShaderParameter> parameters) =>
        Link(name, EffectHead + fragment + EffectEnd, parameters);

    private uint Link(string name, string fragment, Span<ShaderParameter> parameters)
    {
        var program = _gl.CreateProgram();
        var log = Attach(ShaderType.VertexShader, VertexSource) + Attach(ShaderType.FragmentShader, FragmentHead + fragment);
        _gl.LinkProgram(program);
        if (_gl.GetProgram(program, ProgramPropertyARB.LinkStatus) == 0)
        {
            log += _gl.GetProgramInfoLog(program);
            _gl.DeleteProgram(program);
            throw new ShaderException($"The shader {name} doesn't compile: {log.ReplaceLineEndings(" ").Trim()}");
        }

        _matrixLocations[program] = _gl.GetUniformLocation(program, "viewProjection");
        foreach (ref var parameter in parameters)
            parameter = parameter with { Location = _gl.GetUniformLocation(program, parameter.Name) };
        _gl.UseProgram(program);
        _gl.Uniform1(_gl.GetUniformLocation(program, "mainTexture"), 0);
        _gl.Uniform1(_gl.GetUniformLocation(program, "secondTexture"), 1);
        _program = 0;
        return program;

        string Attach(ShaderType type, string source)
        {
            var shader = _gl.CreateShader(type);
            _gl.ShaderSource(shader, source);
            _gl.CompileShader(shader);
            _gl.AttachShader(program, shader);
            // It lives on as long as the program does.
            _gl.DeleteShader(shader);
            return _gl.GetShaderInfoLog(shader);
        }
    }

    public override void DeleteProgram(uint program)
    {
        if (!_closed)
            _gl.DeleteProgram(program);
    }

    public override void BeginPass(RenderTarget? target, int windowHeight, Rect viewport, in Matrix4x4 viewProjection)
    {
        _viewProjection = viewProjection;
        // The card counts the window's rows from below.
        _flippedHeight = windowHeight;
        if (target is not null)
        {
            // A picture's first row is its top one, as in every picture that was loaded: so it is drawn head down.
            _flippedHeight = 0;
            _viewProjection *= Matrix4x4.CreateScale(1, -1, 1);
        }
        _framebuffer = target?.Framebuffer ?? 0;
        FinishPicture();
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _framebuffer);
        _gl.Viewport((int)viewport.X, Row(viewport), (uint)viewport.Width, (uint)viewport.Height);
        _gl.Enable(EnableCap.ScissorTest);
        _scissor = null;
        _program = 0;
    }

    private int Row(Rect pixels) => (int)(_flippedHeight == 0 ? pixels.Y : _flippedHeight - pixels.Bottom);

    public override void Clear(Rect pixels, Color32 color)
    {
        SetScissor(pixels);
        _gl.ClearColor(color.R / 255f, color.G / 255f, color.B / 255f, color.A / 255f);
        _gl.Clear(ClearBufferMask.ColorBufferBit);
    }

    public override void SetScissor(Rect pixels)
    {
        if (pixels == _scissor)
            return;
        _scissor = pixels;
        _gl.Scissor((int)pixels.X, Row(pixels), (uint)pixels.Width, (uint)pixels.Height);
    }

    public override void Upload(ReadOnlySpan<Vertex> vertices)
    {
        _buffer = (_buffer + 1) % BufferCount;
        ref var buffer = ref _buffers[_buffer];
        _gl.BindVertexArray(buffer.Array);
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, buffer.Buffer);
        if (vertices.Length > buffer.Room)
        {
            // Room for the most that a frame can draw would be megabytes, and hardly a frame draws a tenth of it.
            buffer.Room = (int)BitOperations.RoundUpToPowerOf2((uint)vertices.Length);
            _gl.BufferData(
                BufferTargetARB.ArrayBuffer, (nuint)(buffer.Room * sizeof(Vertex)), null, BufferUsageARB.DynamicDraw);
        }
        _gl.BufferSubData(BufferTargetARB.ArrayBuffer, 0, vertices);
    }

    public override void Draw(
        Texture texture, Sampling sampling, Shader? shader, BlendMode? blend, Texture? second, ReadOnlySpan<Vector4> values,
        int firstQuad, int quads)
    {
        UseBlend(blend);
        if (second is not null && second.Id != _secondTexture)
        {
            _secondTexture = second.Id;
            _gl.ActiveTexture(TextureUnit.Texture1);
            _gl.BindTexture(Flat, _secondTexture);
            _gl.ActiveTexture(TextureUnit.Texture0);
        }
        Sample(texture, sampling);
        UseProgram(shader?.Program ?? _plainProgram);
        for (var i = 0; i < values.Length; i++)
            SetParameter(shader!.Parameters[i], values[i]);
        var most = _isSoftware ? MostQuadsWithoutCard : MaxQuads;
        for (; quads > 0; quads -= most, firstQuad += most)
            _gl.DrawElements(PrimitiveType.Triangles, (uint)Math.Min(quads, most) * 6, DrawElementsType.UnsignedShort,
                (void*)(firstQuad * 6 * sizeof(ushort)));
    }

    private void Bind(uint texture)
    {
        if (texture != _mainTexture)
            _gl.BindTexture(Flat, _mainTexture = texture);
    }

    private void Sample(Texture texture, Sampling sampling)
    {
        Bind(texture.Id);
        if (sampling >= Sampling.Half && !texture.HasSmallerCopies)
        {
            _gl.GenerateMipmap(Flat);
            texture.HasSmallerCopies = true;
        }
        if (_samplers[(int)sampling] != _sampler)
            _gl.BindSampler(0, _sampler = _samplers[(int)sampling]);
    }

    private uint CreateSampler(Sampling sampling)
    {
        var sampler = _gl.GenSampler();
        var near = sampling == Sampling.Exact ? GLEnum.Nearest : GLEnum.Linear;
        // A card mixes copies at no cost. Without one it takes half the time to be told which copy it is.
        var copy = _isSoftware ? sampling.SmallerCopy() : 0;
        var smaller = copy > 0 ? GLEnum.LinearMipmapNearest : GLEnum.LinearMipmapLinear;
        _gl.SamplerParameter(sampler, SamplerParameterI.MagFilter, (int)near);
        _gl.SamplerParameter(sampler, SamplerParameterI.MinFilter, (int)(sampling >= Sampling.Half ? smaller : near));
        _gl.SamplerParameter(sampler, SamplerParameterI.WrapS, (int)GLEnum.ClampToEdge);
        _gl.SamplerParameter(sampler, SamplerParameterI.WrapT, (int)GLEnum.ClampToEdge);
        // Down to half its size the picture itself is drawn; the copies take over from there, without a jump.
        _gl.SamplerParameter(sampler, SamplerParameterF.LodBias, -1f);
        if (copy > 0)
        {
            _gl.SamplerParameter(sampler, SamplerParameterF.MinLod, copy);
            _gl.SamplerParameter(sampler, SamplerParameterF.MaxLod, copy);
        }
        return sampler;
    }

    private void UseProgram(uint program)
    {
        if (program == _program)
            return;
        _program = program;
        _gl.UseProgram(program);
        var matrix = _viewProjection;
        _gl.UniformMatrix4(_matrixLocations[program], 1, false, &matrix.M11);
    }

    private void SetParameter(in ShaderParameter parameter, Vector4 value)
    {
        switch (parameter.Components)
        {
            case 1:
                _gl.Uniform1(parameter.Location, value.X);
                break;
            case 2:
                _gl.Uniform2(parameter.Location, value.X, value.Y);
                break;
            case 3:
                _gl.Uniform3(parameter.Location, value.X, value.Y, value.Z);
                break;
            default:
                _gl.Uniform4(parameter.Location, value.X, value.Y, value.Z, value.W);
                break;
        }
    }

    private void UseBlend(BlendMode? blend)
    {
        if (blend == _blend)
            return;
        if (blend is null)
            _gl.Disable(EnableCap.Blend);
        else if (_blend is null)
            _gl.Enable(EnableCap.Blend);
        _blend = blend;
        _gl.BlendFunc(
            blend == BlendMode.Multiply ? BlendingFactor.DstColor : BlendingFactor.One,
            blend == BlendMode.Additive ? BlendingFactor.One : BlendingFactor.OneMinusSrcAlpha);
    }

    /// <summary>
    /// The driver without a card is quick only where nothing but upright rectangles is on its list. So what follows gets a new one.
    /// </summary>
    public override void EndList()
    {
        if (_isSoftware)
            _gl.Finish();
    }

    public override void EndPass(bool hasTilted)
    {
        _gl.Disable(EnableCap.ScissorTest);
        if (hasTilted)
            EndList();
        else
            FinishPicture();
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _framebuffer = 0);
    }

    /// <summary>
    /// The driver without a card keeps a list of work for each picture that it draws into at once, and a list holds on to its
    /// textures until it is used again: a staging's 90 MB, long after the staging. Made to wait, it gets by with one list.
    /// </summary>
    private void FinishPicture()
    {
        if (_isSoftware && _framebuffer != 0)
            _gl.Finish();
    }

    /// <summary>What was drawn into the window, from the top left corner, and opaque.</summary>
    public byte[] ReadWindow(int width, int height)
    {
        var (upwards, pixels) = (new byte[width * height * 4], new byte[width * height * 4]);
        _gl.ReadPixels(0, 0, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, upwards.AsSpan());
        for (var row = 0; row < height; row++)
            upwards.AsSpan((height - 1 - row) * width * 4, width * 4).CopyTo(pixels.AsSpan(row * width * 4));
        for (var alpha = 3; alpha < pixels.Length; alpha += 4)
            pixels[alpha] = byte.MaxValue;
        return pixels;
    }

    /// <summary>All that the card holds goes with the window, so whatever is deleted later is gone already.</summary>
    public override void Dispose() => _closed = true;
}
