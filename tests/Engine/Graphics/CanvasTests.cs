/*
 * Draws quads on a headless platform and checks how many draw calls and quads the canvas counts. A
 * test begins the canvas, adds quads, mostly through the helper Rectangle, calls End and Present
 * and then reads DrawCalls and QuadsDrawn. _frames and _letters are two different textures, so the
 * counts show which quads could share a call.
 */
using System.Numerics;
using K7.Engine.Graphics;
using K7.Engine.Platform;
using K7.Engine.Text;
using K7.Packer.Fonts;

namespace K7.Engine.Tests.Graphics;

/// <summary>What the canvas sends to the graphics card, counted without one.</summary>
public sealed class CanvasTests : IDisposable
{
    private readonly GamePlatform _platform = GamePlatform.Headless();
    private readonly Texture _frames, _letters;

    public CanvasTests() => (_frames, _letters) = (Draw.Plain(_platform, Color.White), Draw.Plain(_platform, Color.Black));

    private Canvas Canvas => _platform.Canvas;

    public void Dispose() => _platform.Dispose();

    [Fact]
    public void A_list_of_buttons_takes_two_calls()
    {
        _platform.BeginWindow();
        // The buttons lie side by side, five to a row, so none covers another. The frames can be
        // drawn together and the letters after them without changing the picture, though the two
        // alternate here.
        for (var i = 0; i < 50; i++)
        {
            Canvas.Rectangle(_frames, new Rect(i % 5 * 100, i / 5 * 50, 100, 50));
            Canvas.Rectangle(_letters, new Rect(i % 5 * 100 + 10, i / 5 * 50 + 10, 80, 30));
        }
        Canvas.End();
        _platform.Present();

        Assert.Equal((2, 100), (Canvas.DrawCalls, Canvas.QuadsDrawn));
    }

    [Theory]
    [InlineData(30, 40, 1)] // well inside
    [InlineData(10, 40, 2)]
    [InlineData(-10, 120, 5)] // out at both ends
    public void A_soft_edge_cuts_only_what_crosses_it(int top, int height, int quads)
    {
        _platform.BeginWindow();
        // The counts fit cuts at y = 0, 20, 80 and 100. From 30 to 70 none is met; 10 to 50
        // crosses 20 and gives 2 pieces; -10 to 110 crosses all four and gives 5. Across, the
        // softness is 0 and nothing is cut.
        Canvas.SetSoftEdge(new SoftEdge(Vector2.Zero, new Vector2(100), new Vector2(0, 20)));
        Canvas.Rectangle(_frames, new Rect(10, top, 80, height));
        Canvas.End();
        _platform.Present();

        Assert.Equal((1, quads), (Canvas.DrawCalls, Canvas.QuadsDrawn));
    }

    [Fact]
    public void What_was_released_or_lies_outside_is_not_drawn()
    {
        _platform.BeginWindow();
        Canvas.Rectangle(_frames, new Rect(0, 0, 10, 10));
        Canvas.Rectangle(_letters, new Rect(2000, 0, 10, 10));
        Canvas.Rectangle(_letters, new Rect(0, 0, 10, 10), new Material { SecondTexture = _frames });
        // The textures are looked at when the canvas ends, not when a quad is added: the release
        // drops both quads that use _frames, even the one that has it as second texture. Releasing
        // twice must do no harm.
        _frames.Dispose();
        _frames.Dispose();
        Canvas.End();
        _platform.Present();

        Assert.Equal((0, 0), (Canvas.DrawCalls, Canvas.QuadsDrawn));
    }

    [Theory]
    [InlineData(0, -100, 1)]
    [InlineData(500, -100, 0)] // beside what the camera sees
    [InlineData(0, 100, 1)] // reaches from there to behind the camera
    public void A_perspective_camera_draws_what_it_may_see(float x, float nearest, int quads)
    {
        // A right angle of view sees as far to each side as it looks ahead: 100 at depth -100, so
        // x = 500 is outside. A positive depth lies behind the camera, and such corners must not
        // get the whole quad dropped.
        var camera = Matrix4x4.CreatePerspectiveFieldOfView(MathF.PI / 2, 1, 1, 1000);
        Canvas.Begin(null, new Rect(0, 0, 100, 100), camera);
        Canvas.Quad(_frames, null, [Corner(-10, -100), Corner(10, -100), Corner(10, nearest), Corner(-10, nearest)]);
        Canvas.End();
        _platform.Present();

        Assert.Equal(quads, Canvas.QuadsDrawn);

        Vertex Corner(float across, float depth) => new(new Vector3(x + across, across, depth), default, Color32.White);
    }

    [Fact]
    public void A_cover_is_not_sampled_as_the_icons_of_its_sheet_are()
    {
        using var sheet = Texture.FromPixels(_platform, 64, 64, new byte[64 * 64 * 4]);
        _platform.BeginWindow();
        // Texture and material are the same throughout; only the size differs. The cover enlarges
        // the 64 pixels and the icons shrink them, which costs a second call.
        Canvas.Rectangle(sheet, new Rect(0, 0, 1000, 600));
        for (var i = 0; i < 10; i++)
            Canvas.Rectangle(sheet, new Rect(i * 50, 0, 20, 20));
        Canvas.End();
        _platform.Present();

        Assert.Equal((2, 11), (Canvas.DrawCalls, Canvas.QuadsDrawn));
    }

    [Fact]
    public void More_quads_than_one_buffer_holds_are_all_drawn()
    {
        _platform.BeginWindow();
        for (var i = 0; i < 40_000; i++)
            Canvas.Rectangle(_frames, new Rect(i % 1000, i / 1000, 1, 1));
        Canvas.Rectangle(_frames, new Rect(0, 0, 1, 1));
        Canvas.End();
        _platform.Present();

        Assert.Equal(40_001, Canvas.QuadsDrawn);
    }

    [Fact]
    public void A_steady_frame_allocates_nothing()
    {
        using var font = Font.Load(_platform, InterFont.Load());
        var text = font.Layout("[8f2f45]Steady[-] as she goes", new TextFormat { Effect = TextEffect.OutlineShadow });
        var material = new Material { Blend = BlendMode.Additive };

        // Font, layout and material are made beforehand, so only the drawing is measured. Each
        // frame pops the scissor it pushed, or they would pile up over the hundred frames.
        Assert.Equal(0, Steady.Allocations(() =>
        {
            for (var i = 0; i < 100; i++)
                Frame();
        }));

        void Frame()
        {
            _platform.PumpEvents();
            _platform.BeginWindow();
            Canvas.PushScissor(new Rect(0, 0, 500, 500));
            Canvas.Rectangle(_frames, new Rect(0, 0, 100, 100));
            Canvas.Rectangle(_letters, new Rect(0, 0, 100, 100), material);
            Canvas.PopScissor();
            text.Draw(Canvas, Matrix4x4.CreateTranslation(200, 200, 0), Color.White, 1);
            Canvas.End();
            _platform.Present();
        }
    }
}
