using System.Numerics;
using K7.Engine.Assets;
using K7.Engine.Graphics;
using K7.Engine.Platform;
using K7.Engine.Rendering;
using K7.Engine.Scene;
using K7.Engine.Templates;
using K7.Engine.Tests.Window;
using K7.Engine.Text;
using K7.Engine.Ui;
using K7.Packer.Fonts;
using SkiaSharp;

namespace K7.Engine.Tests.Graphics;

/// <summary>What a real window shows, pixel by pixel. The process has one window at a time, so these run one by one.</summary>
[Collection("Window")]
public sealed class WindowTests : IDisposable
{
    private const int Width = 320, Height = 240;

    private readonly GamePlatform _platform;

    public WindowTests()
    {
        OwnDisplay.Use();
        _platform = GamePlatform.OpenWindow(new WindowOptions
        {
            Title = "tests",
            Width = Width,
            Height = Height,
            MinWidth = 1,
            MinHeight = 1,
            TargetFrameRate = 0,
        });
    }

    private Canvas Canvas => _platform.Canvas;

    public void Dispose() => _platform?.Dispose();

    /// <summary>A face that is laid into a figure's picture shows at once, also in a small copy, and again after the next one.</summary>
    [Fact]
    public void Parts_are_laid_into_a_picture()
    {
        byte[] Plain(int side, SKColor color)
        {
            using var bitmap = new SKBitmap(side, side);
            bitmap.Erase(color);
            return bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        }
        var sheet = new AtlasData([new SpriteData("face", 4, 4, 32, 32, 16, 32, 0, 0, 1)], Plain(64, SKColors.Red));
        ReadOnlyMemory<byte> file = PictureParts.Join(Plain(64, SKColors.Blue), "somebody", sheet);
        Assert.NotNull(PictureFile.Read(file));
        var parts = PictureParts.Read(ref file);
        Assert.Equal("somebody", parts?.Subject);
        using var picture = Texture.FromFile(_platform, PictureFile.Read(file)!, parts: parts);

        picture.Lay("face", "no such face");

        _platform.PumpEvents();
        _platform.BeginWindow();
        Canvas.Rectangle(picture, new Rect(0, 0, 64, 64));
        Canvas.Rectangle(picture, new Rect(100, 0, 16, 16));
        Canvas.End();
        var shown = _platform.Capture(out _, out _);
        Assert.Equal("0000ff ff0000 ff0000",
            string.Join(' ', new[] { (8, 40), (32, 48), (108, 12) }.Select(at => Hex(At(shown, at.Item1, at.Item2)))));
        _platform.Present();
    }

    /// <summary>Many overlapping pictures, against a painter who fills one rectangle after the other.</summary>
    [Fact]
    public void Batches_look_like_what_was_drawn_in_order()
    {
        var random = new Random(7);
        Color[] colors = [Color.Parse("#ff0000"), Color.Parse("#00ff00"), Color.Parse("#0000ff"), Color.Parse("#ffff00")];
        var textures = colors.Select(c => Draw.Plain(_platform, c)).ToArray();
        Material?[] materials = [null, new Material()];
        var painted = new Color32[Width * Height];
        Array.Fill(painted, Color.Black.Premultiplied);
        var window = new Rect(0, 0, Width, Height);

        _platform.PumpEvents();
        _platform.BeginWindow();
        Canvas.Clear(Color.Black);
        for (var i = 0; i < 600; i++)
        {
            var clip = i % 7 == 0 ? RandomRect(120) : window;
            var at = RandomRect(i % 20 == 0 ? 300 : 40);
            var picture = random.Next(textures.Length);
            Canvas.PushScissor(clip);
            Canvas.Rectangle(textures[picture], at, materials[random.Next(2)]);
            Canvas.PopScissor();
            var seen = at.Intersect(clip).Intersect(window);
            for (var y = (int)seen.Y; y < seen.Bottom; y++)
                painted.AsSpan(y * Width + (int)seen.X, (int)seen.Width).Fill(colors[picture].Premultiplied);
        }
        Canvas.End();

        var shown = _platform.Capture(out _, out _);
        for (var i = 0; i < painted.Length; i++)
            Assert.True(painted[i] == At(shown, i % Width, i / Width), $"Pixel {i % Width}, {i / Width} differs.");
        _platform.Present();
        Assert.True(Canvas.DrawCalls < 500);

        Rect RandomRect(int size) =>
            new(random.Next(-10, Width), random.Next(-10, Height), random.Next(1, size), random.Next(1, size));
    }

    [Fact]
    public void Pictures_shaders_and_blending_give_the_right_colours()
    {
        // Red above blue, to see what is up.
        using var flag = Texture.FromPixels(_platform, 1, 2, [255, 0, 0, 255, 0, 0, 255, 255]);
        using var white = Draw.Plain(_platform, Color.White);
        using var half = Draw.Plain(_platform, new Color(1, 1, 1, 0.5f));
        using var glass = Draw.Plain(_platform, Color.Parse("#80ff00"));
        using var target = RenderTarget.Create(_platform, 20, 20);
        using var shader = Shader.FromSource(_platform, "test", """
            uniform float strength;
            uniform vec3 light;
            void main() { result = vec4(light * strength * texture(secondTexture, uv).b, 1.0) * color; }
            """);
        var weak = new Material(shader) { SecondTexture = flag };
        weak.SetVector("light", new Vector4(0, 1, 1, 0));
        weak.SetFloat("strength", 0.4f);

        _platform.PumpEvents();
        Canvas.Begin(target, new Rect(0, 0, 20, 20), Draw.Pixels(20, 20));
        Canvas.Rectangle(flag, new Rect(0, 0, 20, 20));
        Canvas.End();

        _platform.BeginWindow();
        Canvas.Clear(Color.Parse("#800000"));
        Canvas.Rectangle(target.Texture, new Rect(0, 0, 20, 20));
        Canvas.Rectangle(half, new Rect(20, 0, 20, 20));
        Canvas.Rectangle(half, new Rect(40, 0, 20, 20), new Material { Blend = BlendMode.Additive });
        Canvas.Rectangle(glass, new Rect(60, 0, 20, 20), new Material { Blend = BlendMode.Multiply });
        Canvas.Rectangle(white, new Rect(80, 0, 20, 20), weak);
        weak.SetFloat("strength", 0.8f); // What was drawn before keeps its value.
        Canvas.Rectangle(white, new Rect(100, 0, 20, 20), weak);
        Canvas.End();
        var shown = _platform.Capture(out _, out _);

        (int X, int Y)[] places = [(10, 2), (10, 18), (30, 10), (50, 10), (70, 10), (90, 18), (110, 18)];
        Assert.Equal(
            "ff0000 0000ff c08080 ff8080 400000 006666 00cccc", string.Join(' ', places.Select(p => Hex(At(shown, p.X, p.Y)))));

        const string broken = "void main() { result = nothing; }";
        var error = Assert.Throws<ShaderException>(() => Shader.FromSource(_platform, "broken", broken));
        Assert.Contains("nothing", error.Message);
    }

    [Fact]
    public void A_tint_colours_pictures_of_any_size_and_number()
    {
        using var picture = Texture.FromFile(_platform, Filled(64, 64, Color.Parse("#ff8000").Premultiplied));
        _platform.BeginWindow();
        Canvas.Clear(Color.White);
        for (var i = 0; i < 400; i++)
            Tinted(i % 100, i / 100, 1);
        Tinted(0, 10, Height - 10);
        Canvas.End();
        var seen = _platform.Capture(out _, out _);

        (int X, int Y)[] places = [(0, 0), (99, 1), (70, 3), (99, 4), (20, 20), (Height - 11, Height - 1), (Height - 10, 20)];
        Assert.Equal("804000 804000 804000 ffffff 804000 804000 ffffff", string.Join(' ', places.Select(p => Hex(At(seen, p.X, p.Y)))));

        void Tinted(float x, float y, float size)
        {
            var half = new Color32(128, 128, 128, 255);
            Canvas.Quad(picture, null,
            [
                new(new(x, y, 0), new(0, 0), half), new(new(x + size, y, 0), new(1, 0), half),
                new(new(x + size, y + size, 0), new(1, 1), half), new(new(x, y + size, 0), new(0, 1), half),
            ]);
        }
    }

    [Fact]
    public void A_picture_from_a_file_is_only_ever_missing_behind_a_cover()
    {
        var (pictures, red) = (_platform.Pictures, Color.Parse("#ff0000").Premultiplied);
        using var unasked = Texture.FromFile(_platform, Filled(64, 64, red), isWanted: false);
        using var covered = Texture.FromFile(_platform, Filled(700, 700, red), isWanted: false);
        var dropped = Texture.FromFile(_platform, Filled(64, 64, red));

        Assert.Equal(red, Shown(unasked, 3));
        pictures.IsScreenCovered = true;
        Assert.Equal(Color.Black.Premultiplied, Shown(covered, 64));
        dropped.Dispose();
        Assert.False(pictures.HasServed(pictures.Ticket));

        // Frames that are all too long don't keep it waiting.
        for (var frame = 0; frame < 100 && !pictures.IsEmpty; frame++)
        {
            pictures.Serve(TimeSpan.FromSeconds(1));
            pictures.Rest();
            Assert.True(Background.Wait(TimeSpan.FromMinutes(1)));
        }
        Assert.True(pictures.IsEmpty);
        Assert.Equal(red, Shown(covered, 64));
    }

    [Fact]
    public void A_large_picture_that_two_screens_did_not_show_is_put_away_and_comes_back()
    {
        var (pictures, white) = (_platform.Pictures, Color.White.Premultiplied);
        using var shown = Texture.FromFile(_platform, Filled(1136, 640, white));
        using var hidden = Texture.FromFile(_platform, Filled(1136, 640, white));
        using var icon = Texture.FromFile(_platform, Filled(64, 64, white));
        pictures.ServeAll();
        _platform.Tidy();

        for (var screen = 1; screen <= 2; screen++)
        {
            Assert.True(hidden.IsReady);
            Shown(shown, 100);
            _platform.Tidy();
        }

        Assert.Equal([true, false, true], new[] { shown.IsReady, hidden.IsReady, icon.IsReady });
        Assert.Equal(white, Shown(hidden, 100));
    }

    [Fact]
    public void A_screen_with_many_pictures_gets_the_room_of_the_one_before()
    {
        var white = Color.White.Premultiplied;
        using var shown = Texture.FromFile(_platform, Filled(5000, 5000, white));
        using var hidden = Texture.FromFile(_platform, Filled(5000, 5000, white));
        _platform.Pictures.ServeAll();
        _platform.Tidy();
        Shown(shown, 100);

        _platform.MakeRoom();

        Assert.Equal([true, false], new[] { shown.IsReady, hidden.IsReady });
        hidden.Fetch();
        _platform.MakeRoom();
        _platform.Pictures.ServeAll();
        Assert.True(hidden.IsReady);
    }

    [Fact]
    public void Of_a_cut_out_picture_only_the_shape_is_seen()
    {
        using var colours = new SKBitmap(32, 16);
        colours.Erase(SKColors.Red);
        using var shape = new SKBitmap(new SKImageInfo(32, 16, SKColorType.Gray8, SKAlphaType.Opaque));
        shape.Erase(SKColors.White);
        shape.GetPixelSpan().Slice(0, 8 * 32).Clear();
        var file = CutOutFile.Join(Packed(colours, SKEncodedImageFormat.Jpeg), Packed(shape, SKEncodedImageFormat.Png));
        using var picture = Texture.FromFile(_platform, PictureFile.Read(file)!);
        using var damaged = Texture.FromFile(_platform, PictureFile.Read(file.AsMemory(0, file.Length - 60))!);

        _platform.BeginWindow();
        Canvas.Clear(Color.White);
        Canvas.Rectangle(picture, new Rect(0, 0, 32, 16));
        Canvas.Rectangle(damaged, new Rect(40, 0, 32, 16));
        Canvas.End();
        var seen = _platform.Capture(out _, out _);

        Assert.Equal(["ffffff", "fe0000", "ffffff"], [Hex(At(seen, 16, 3)), Hex(At(seen, 16, 12)), Hex(At(seen, 56, 12))]);

        static byte[] Packed(SKBitmap bitmap, SKEncodedImageFormat format) => bitmap.Encode(format, 100).ToArray();
    }

    [Theory]
    [InlineData("a part beside a hole", 1)]
    [InlineData("a little too small", 2)]
    [InlineData("a little transparent", 2)]
    [InlineData("turned", 2)]
    [InlineData("as light", 2)]
    [InlineData("a part with a hole", 2)]
    public void What_an_opaque_cover_hides_is_not_drawn(string cover, int quads)
    {
        using var bitmap = new SKBitmap(32, 16);
        bitmap.Erase(SKColors.White);
        bitmap.SetPixel(20, 8, SKColors.Empty);
        using var sheet =
            Texture.FromFile(_platform, PictureFile.Read(bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray())!);
        using var red = Draw.Plain(_platform, Color.Parse("#ff0000"));
        var (x, uv) = (cover == "a little too small" ? 1 : 0, cover.StartsWith("a part with", StringComparison.Ordinal) ? 1f : 0.5f);
        var color = cover == "a little transparent" ? new Color32(254, 254, 254, 254) : Color32.White;
        Vertex[] corners =
        [
            new(new Vector3(x, 0, 0), new Vector2(0, 0), color), new(new Vector3(Width, 0, 0), new Vector2(uv, 0), color),
            new(new Vector3(Width, Height, 0), new Vector2(uv, 1), color), new(new Vector3(x, Height, 0), new Vector2(0, 1), color),
        ];
        if (cover == "turned")
            corners[0].Position.Y = -1;

        _platform.PumpEvents();
        _platform.BeginWindow();
        Canvas.Rectangle(red, new Rect(0, 0, 50, 50));
        Canvas.Quad(sheet, cover == "as light" ? new Material { Blend = BlendMode.Additive } : null, corners);
        Canvas.End();
        Assert.Equal(quads == 1, Canvas.HidesBelow);
        _platform.Present();

        Assert.Equal(quads, Canvas.QuadsDrawn);
    }

    [Theory]
    [InlineData(0, 2)]
    [InlineData(2, 3)]
    public void A_curtain_of_two_halves_hides_what_is_behind_it_until_it_opens(int gap, int quads)
    {
        using var red = Draw.Plain(_platform, Color.Parse("#ff0000"));
        using var half = Texture.FromFile(_platform, Filled(32, 16, Color.White.Premultiplied));
        _platform.Pictures.ServeAll();
        const float distance = 100;
        var camera = Matrix4x4.CreateTranslation(0, 0, -distance)
            * Matrix4x4.CreatePerspective(Width / distance, Height / distance, 1, 1000);

        _platform.PumpEvents();
        Canvas.Begin(null, new Rect(0, 0, Width, Height), camera);
        Canvas.Rectangle(red, new Rect(0, 0, 50, 50));
        Canvas.Rectangle(half, new Rect(-Width, -Height, Width + 1 - gap, Height * 2));
        Canvas.Rectangle(half, new Rect(gap - 1, -Height, Width, Height * 2));
        Canvas.End();
        Assert.Equal(gap == 0, Canvas.HidesBelow);
        _platform.Present();

        Assert.Equal(quads, Canvas.QuadsDrawn);
    }

    [Fact]
    public void Text_stands_sharp_on_the_pixels_wherever_it_is()
    {
        using var font = Font.Load(_platform, InterFont.Load());
        var text = font.Layout("HELL", new TextFormat { Size = 22, Weight = 700 });

        var pictures = new List<byte[]>();
        foreach (var y in (ReadOnlySpan<float>)[0, 0.3f, 0.7f])
        {
            _platform.PumpEvents();
            Canvas.Begin(null, new Rect(0, 0, Width, Height), Matrix4x4.CreateOrthographic(Width, Height, -1, 1));
            Canvas.Clear(Color.White);
            text.Draw(Canvas, Matrix4x4.CreateTranslation(0, MathF.Floor(y) + y, 0), Color.Black, 1);
            Canvas.End();
            pictures.Add(_platform.Capture(out _, out _));
        }

        // Moved by less than half a pixel, the letters stay; by more, they move by a whole one and look the same.
        Assert.Equal(pictures[0], pictures[1]);
        Assert.Equal(pictures[0][(Width * 4)..], pictures[2][..^(Width * 4)]);
        Assert.Contains(Enumerable.Range(0, Width * Height), i => At(pictures[0], i % Width, i / Width).R == 0);
    }

    [Fact]
    public void The_rim_of_lettering_has_no_holes()
    {
        using var font = Font.Load(_platform, InterFont.Load());
        var text = font.Layout("C", new TextFormat { Size = 160, Weight = 700, Effect = TextEffect.Lettering });

        _platform.PumpEvents();
        Canvas.Begin(null, new Rect(0, 0, Width, Height), Matrix4x4.CreateOrthographic(Width, Height, -1, 1));
        Canvas.Clear(new Color(0, 1, 0, 1));
        text.Draw(Canvas, Matrix4x4.Identity, Color.White, 1);
        Canvas.End();
        var picture = _platform.Capture(out _, out _);

        // Between its first and its last pixel, no line through the letter shows the ground.
        for (var y = 0; y < Height; y++)
        {
            var ground = string.Concat(Enumerable.Range(0, Width).Select(x => At(picture, x, y) is { R: 0, G: 255, B: 0 } ? ' ' : '#'));
            Assert.DoesNotContain(' ', ground.Trim());
        }
    }

    /// <summary>Against the same picture with its margins, drawn smaller by more and more.</summary>
    [Fact]
    public void Only_the_empty_margins_of_a_picture_are_left_out()
    {
        using var bitmap = new SKBitmap(64, 64);
        bitmap.Erase(SKColors.Empty);
        bitmap.Erase(SKColors.Blue, new SKRectI(21, 10, 27, 30));
        using var texture = Texture.FromFile(_platform, PictureFile.Read(bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray())!);
        _platform.Pictures.ServeAll();
        using var world = new World();
        using var stage = new Stage(_platform, new Screen(Width, Height));
        var camera = new SceneObject("Camera").AddComponent<Camera>();
        (camera.LayerMask, camera.OrthographicSize) = (1, Height / 2f);
        var picture = new SceneObject("Picture").AddComponent<Picture>();
        picture.Texture = texture;

        Compare();
        // What comes later into an empty corner is seen, too.
        texture.Update(52, 40, 8, 8, [.. Enumerable.Repeat(byte.MaxValue, 8 * 8 * 4)]);
        Compare();

        picture.SetPart(Vector2.Zero, new Vector2(0.25f));
        stage.Draw(world.Root);
        _platform.Present();
        Assert.Equal(0, Canvas.QuadsDrawn);

        void Compare()
        {
            foreach (var size in (ReadOnlySpan<float>)[150, 64, 37, 21, 10])
            {
                picture.Size = new Vector2(size);
                _platform.PumpEvents();
                stage.Draw(world.Root);
                var shown = _platform.Capture(out _, out _);
                _platform.BeginWindow();
                Canvas.Clear(Color.Black);
                Canvas.Rectangle(texture, new Rect((Width - size) / 2, (Height - size) / 2, size, size));
                Canvas.End();
                var whole = _platform.Capture(out _, out _);
                _platform.Present();
                for (var i = 0; i < whole.Length; i++)
                    Assert.True(Math.Abs(shown[i] - whole[i]) <= 3, $"Byte {i} at size {size}: {shown[i]}, not {whole[i]}.");
            }
        }
    }

    /// <summary>The figure is 64 wide and holds a light out to the right. Something covers its lower half.</summary>
    [Theory]
    [InlineData(60, 20, -8)]
    [InlineData(60, 40, 0)]
    [InlineData(40, 20, 0)]
    [InlineData(60, -20, 0)]
    [InlineData(60, -5, 3)]
    [InlineData(60, 10, -12)]
    public void A_hand_that_is_held_out_stays_in_the_window(int reach, float room, float aside)
    {
        using var bitmap = new SKBitmap(64, 64);
        bitmap.Erase(SKColors.Empty);
        bitmap.Erase(SKColors.Yellow.WithAlpha(90), new SKRectI(0, 4, 64, 28));
        bitmap.Erase(SKColors.Blue, new SKRectI(24, 8, reach, 24));
        bitmap.Erase(SKColors.Blue, new SKRectI(0, 40, 64, 64));
        using var texture = Texture.FromFile(_platform, PictureFile.Read(bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray())!);
        _platform.Pictures.ServeAll();
        using var world = new World();
        var body = new TemplateBuilder(null!).Build(new TemplateNode
        {
            Components =
            [
                new()
                {
                    Type = nameof(ArmRoom),
                    Fields =
                    [
                        new("figure", TemplateValue.Of("Figure")), new("room", TemplateValue.Of(room)),
                        new("seen", TemplateValue.Of(0.5)), new("most", TemplateValue.Of(12)),
                    ],
                },
            ],
            Children = [new() { Name = "Figure", Components = [new() { Type = nameof(Picture) }] }],
        }).Copy(world.Root);
        var figure = body.FindDeep("Figure")!.GetComponent<Picture>()!;
        (figure.Texture, figure.Size) = (texture, new Vector2(64));

        world.Frame(0.1);

        Assert.Equal(aside, body.LocalPosition.X);
    }

    /// <summary>The first two hold something out to the right. Side by side they would push the middle one aside.</summary>
    [Fact]
    public void In_a_row_nobody_reaches_over_a_neighbor()
    {
        var textures = new[] { 64, 64, 40, 40, 40 }.Select(Reaching).ToArray();
        _platform.Pictures.ServeAll();
        using var world = new World();
        var names = Enumerable.Range(0, 5).Select(i => TemplateValue.Of($"Figure{i}")).ToArray();
        var row = new TemplateBuilder(null!).Build(new TemplateNode
        {
            Components =
            [
                new()
                {
                    Type = nameof(ElbowRoom),
                    Fields =
                    [
                        new("figures", TemplateValue.Of(names)), new("places", TemplateValue.Of(names)),
                        new("width", TemplateValue.Of(152)),
                    ],
                },
            ],
            Children = [.. Enumerable.Range(0, 5).Select(i =>
                new TemplateNode { Name = $"Figure{i}", Components = [new() { Type = nameof(Picture) }] })],
        }).Copy(world.Root);
        var figures = Enumerable.Range(0, 5).Select(i => row.FindDeep($"Figure{i}")!.GetComponent<Picture>()!).ToArray();
        foreach (var (figure, texture) in figures.Zip(textures))
            (figure.Texture, figure.Size) = (texture, new Vector2(64));

        world.Frame(0.1);

        Assert.Equal([44, -46, 0, 22, -68], figures.Select(figure => figure.Object.LocalPosition.X));
        Array.ForEach(textures, texture => texture.Dispose());

        Texture Reaching(int right)
        {
            using var bitmap = new SKBitmap(64, 64);
            bitmap.Erase(SKColors.Empty);
            bitmap.Erase(SKColors.Blue, new SKRectI(24, 8, right, 64));
            return Texture.FromFile(_platform, PictureFile.Read(bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray())!);
        }
    }

    private static Color32 At(byte[] pixels, int x, int y)
    {
        var pixel = pixels.AsSpan((y * Width + x) * 4, 4);
        return new Color32(pixel[0], pixel[1], pixel[2], pixel[3]);
    }

    private static string Hex(Color32 c) => $"{c.R:x2}{c.G:x2}{c.B:x2}";

    private static PictureFile Filled(int width, int height, Color32 color)
    {
        using var bitmap = new SKBitmap(width, height, isOpaque: true);
        bitmap.Erase(new SKColor(color.R, color.G, color.B));
        return PictureFile.Read(bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray())!;
    }

    /// <summary>The one colour of a picture that is drawn so large, on black.</summary>
    private Color32 Shown(Texture picture, int size)
    {
        _platform.BeginWindow();
        Canvas.Clear(Color.Black);
        Canvas.Rectangle(picture, new Rect(0, 0, size, size));
        Canvas.End();
        var shown = _platform.Capture(out _, out _);
        Assert.Equal(At(shown, 1, 1), At(shown, size - 2, size - 2));
        return At(shown, 1, 1);
    }
}
