/*
 * Sets up a small world for tests of single controls: a headless platform, a stage, an input
 * router and a camera. Make turns a template into objects on that screen, and Press, Move, Release
 * and Turn set the pointer or the wheel and then run a frame, through which the input takes
 * effect. Tap, Flick and Play are built from these. The test framework makes and disposes an
 * instance for each case, so only the kits are shared.
 */
using System.Numerics;
using K7.Engine.Assets;
using K7.Engine.Input;
using K7.Engine.Platform;
using K7.Engine.Rendering;
using K7.Engine.Scene;
using K7.Engine.Templates;
using K7.Engine.Text;
using K7.Packer.Art;
using K7.Packer.Fonts;
using K7.Packer.Templates;

namespace K7.Game.Tests.ui;

/// <summary>
/// A screen without a window, with templates written in place, from the same kits as the game's own, and a player's hand.
/// Places are counted from the middle of the screen.
/// </summary>
public abstract class ScreenTest : IAssetSource, IDisposable
{
    /// <summary>
    /// Read from disk once and shared by all tests, as it is static.
    /// </summary>
    private static readonly Kits Kits = ReadKits();

    private readonly World _world;
    private readonly GamePlatform _platform;
    private readonly Stage _stage;
    private readonly InputRouter _router;
    private readonly Action _draw;
    private Font? _font;

    protected ScreenTest(int width = 1136, int height = 640)
    {
        GameScope.Begin();
        _world = new World();
        _platform = GamePlatform.Headless(width, height);
        // Layers must be named before the camera and Make look up "Main".
        Layers.Set(["Default", .. Enum.GetValues<App.UI>().Select(AppUIManager.GetLayerName)]);
        ComponentTypes.Add(typeof(App).Assembly);
        _stage = new Stage(_platform, new Screen(width, height));
        _router = new InputRouter(_stage);
        _draw = () => _stage.Draw(_world.Root);
        // The mask has a single bit set, so this camera draws the "Main" layer alone.
        var camera = new SceneObject("Camera").AddComponent<Camera>();
        (camera.LayerMask, camera.Depth) = (1u << Layers.Find("Main"), 20);
    }

    /// <summary>What the list shows, from its lowest to its highest index, as "3-7".</summary>
    protected static string Shown(UIScrollViewCameraBase list)
    {
        // Items out of use are told by their small scale, and the names of the others are their
        // indexes.
        var shown = list.LinkItem.Children.Where(item => item.LocalScale.X >= 0.5f).Select(item => int.Parse(item.Name))
            .Order().ToArray();
        // Two items with the same index would mean that one was not moved on when the list
        // scrolled.
        Assert.Equal(shown.Length, shown.Distinct().Count());
        return shown is [] ? "" : $"{shown[0]}-{shown[^1]}";
    }

    protected SceneObject Make(string template, SceneObject? parent = null)
    {
        var node = new TemplateCompiler(Kits).Compile("Test.prefab", template);
        var prototype = new TemplateBuilder(this).Build(node);
        // Without a parent the object gets a root on the layer that the camera draws.
        parent ??= new SceneObject("Screen") { Layer = Layers.Find("Main") };
        return AppUIManager.CreateInstance(prototype, parent);
    }

    protected UIScrollViewCamera MakeList(string settings, SceneObject? parent = null) =>
        Make($"list {settings}", parent).GetComponentInChildren<UIScrollViewCamera>()!;

    protected void Play(double seconds)
    {
        // Counts whole frames and rounds up: 0.11 seconds are 6.6 frames, so 7 are run.
        for (var played = 0.0; played < seconds; played += 1 / 60.0)
            Frame();
    }

    protected void Frame()
    {
        // Events are pumped first, so that what the hand has just done counts in this very frame.
        _platform.PumpEvents();
        _world.Frame(1 / 60.0, _draw);
        _platform.Present();
    }

    protected void Press(float x, float y)
    {
        Point(x, y);
        _platform.Input.PressPointer();
        Frame();
    }

    protected void Move(float x, float y)
    {
        Point(x, y);
        Frame();
    }

    protected void Release()
    {
        _platform.Input.ReleasePointer();
        Frame();
    }

    protected void Tap(float x, float y)
    {
        Press(x, y);
        Release();
        // One more frame lets the effects of the release take place before the test looks.
        Frame();
    }

    /// <summary>Drags in even steps, a frame each, and lets go while it still moves.</summary>
    protected void Flick(Vector2 from, Vector2 to, int frames = 6)
    {
        Press(from.X, from.Y);
        // The division is made in floats, as whole numbers would give 0 until the last step. That
        // step lands exactly on the target.
        for (var i = 1; i <= frames; i++)
            Move(float.Lerp(from.X, to.X, i / (float)frames), float.Lerp(from.Y, to.Y, i / (float)frames));
        Release();
    }

    protected void Turn(float notches, float x = 0, float y = 0)
    {
        // The pointer goes there first, because the wheel turns what lies under it.
        Point(x, y);
        _platform.Input.TurnWheel(notches);
        Frame();
    }

    /// <summary>
    /// Only fonts are supplied; any other type gives null. The font is loaded on first use and kept
    /// until Dispose.
    /// </summary>
    object? IAssetSource.Load(Type type, string path) =>
        type == typeof(Font) ? _font ??= Font.Load(_platform, InterFont.Load()) : null;

    public void Dispose()
    {
        // The world goes first and the platform last, since stage, router and font were made on
        // top of it.
        _world.Dispose();
        _router.Dispose();
        _font?.Dispose();
        _stage.Dispose();
        _platform.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>
    /// 568 and 320 are half of the default 1136 by 640, which moves the origin from the corner to
    /// the middle.
    /// </summary>
    private void Point(float x, float y) => _platform.Input.MovePointer(_stage.Screen.ToWindow(new Vector2(568 + x, 320 + y)));

    private static Kits ReadKits()
    {
        // Palette, style and kits lie beside the art folder, hence the step up from its root.
        var content = Path.GetDirectoryName(ArtFolder.Find().Root)!;
        var kits = new Kits();
        kits.AddPalette("palette", File.ReadAllText(Path.Combine(content, "art/palette.txt")));
        kits.AddStyle("style", File.ReadAllText(Path.Combine(content, "style.txt")));
        foreach (var file in Directory.EnumerateFiles(Path.Combine(content, "kits")))
            kits.AddKit(file, File.ReadAllText(file));
        // The small pictures have no kit file of their own; theirs is written here from the list
        // of members.
        var small = Path.Combine(content, "art/members/small.txt");
        kits.AddKit(small, SmallKit.Write(File.ReadAllText(small)));
        return kits;
    }
}
