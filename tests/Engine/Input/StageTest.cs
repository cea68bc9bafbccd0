using System.Numerics;
using K7.Engine.Input;
using K7.Engine.Platform;
using K7.Engine.Rendering;
using K7.Engine.Scene;
using K7.Engine.Tests.Scene;

namespace K7.Engine.Tests.Input;

/// <summary>
/// A world with a screen of 1136 by 640 in a window twice as large with bars, a camera on it, and a player's hand.
/// </summary>
public abstract class StageTest : WorldTest
{
    protected StageTest()
    {
        Layers.Set("Default", "Main", "Front");
        Platform = GamePlatform.Headless(2272, 1480);
        Stage = new Stage(Platform, new Screen(1136, 640));
        Router = new InputRouter(Stage);
        MainCamera = AddCamera(1, 0);
    }

    protected GamePlatform Platform { get; }

    protected Stage Stage { get; }

    protected InputRouter Router { get; }

    protected Camera MainCamera { get; }

    protected static Camera AddCamera(int layer, int depth)
    {
        var camera = new SceneObject($"Camera{depth}").AddComponent<Camera>();
        (camera.LayerMask, camera.Depth) = (1u << layer, depth);
        return camera;
    }

    /// <summary>An object on the main layer, its middle at a place counted from the middle of the screen.</summary>
    protected SceneObject Add(string name, float x = 0, float y = 0, SceneObject? parent = null)
    {
        var added =
            new SceneObject(name, parent ?? World.Root) { LocalPosition = new Vector3(x, y, 0), Layer = parent?.Layer ?? 1 };
        return added;
    }

    /// <summary>Moves the pointer to a place counted from the middle of the screen.</summary>
    protected void Point(float x, float y = 0) =>
        Platform.Input.MovePointer(Stage.Screen.ToWindow(new Vector2(568 + x, 320 + y)));

    protected override void Frame(double seconds)
    {
        Platform.PumpEvents();
        base.Frame(seconds);
    }

    /// <summary>Steps until everything that was fed has arrived.</summary>
    protected void Settle()
    {
        do
            Frames(1);
        while (Platform.Input.HasPending);
    }

    public override void Dispose()
    {
        base.Dispose();
        Router.Dispose();
        Stage.Dispose();
        Platform.Dispose();
        GC.SuppressFinalize(this);
    }
}
