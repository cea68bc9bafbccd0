using K7.Engine.Scene;
using K7.Engine.Tests;
using K7.Game.Tests.assets;
using K7.Play;

namespace K7.Game.Tests.app;

/// <summary>What the running game costs beside what it shows.</summary>
public sealed class ScreenTests : StartedGame
{
    private const int Changes = 1000;

    /// <summary>
    /// What the runtime itself may keep of a thousand changes: far less than any one object that stays behind each time.
    /// </summary>
    private const long Slack = 64 * 1024;

    [Fact]
    public void A_thousand_changes_leave_nothing_behind()
    {
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        for (var i = 0; i < 10; i++)
            Change();
        var (objects, textures, bytes) = Measure();
        for (var i = 0; i < Changes; i++)
            Change();
        var after = Measure();
        Assert.Equal((objects, textures), (after.Objects, after.Textures));
        Assert.InRange(after.Bytes, 0, bytes + Slack);

        void Change() => Driver.WaitForScreen(Show(AppSceneManager.CurrentScreen == AppScreen.ScreenType.Title_Top
            ? AppScreen.ScreenType.Title_Support : AppScreen.ScreenType.Title_Top));

        static AppScreen.ScreenType Show(AppScreen.ScreenType screen)
        {
            AppSceneManager.Next(screen);
            return screen;
        }
    }

    [Fact]
    public void A_line_of_the_developers_menu_takes_a_tap()
    {
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        var line = AppResourceManager.Load<SceneObject>(UIDialogManagerBase.GetButtonPath(UIDialog.Button.S_Po), AppTag.Static);
        var menu = AppDebugManager.Create(null, line);
        var taps = 0;
        menu.addScrollItem(menu.Object, "Ring the bell", _ => taps++);
        Driver.Tap("Ring the bell");
        Assert.Equal(1, taps);
    }

    [Fact]
    public void A_screen_at_rest_allocates_nothing()
    {
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        Driver.Play(8);
        Assert.Equal(0, Rest());
        Driver.GoHome();
        Assert.Equal(0, Rest());

        long Rest() => Steady.Allocations(() => Driver.Play(1.5));
    }

    private (int Objects, int Textures, long Bytes) Measure() =>
        (Count(World.Current.Root), Driver.Game.Platform.TextureCount, GC.GetTotalMemory(forceFullCollection: true));

    private static int Count(SceneObject root)
    {
        var count = 1;
        foreach (var child in root.Children)
            count += Count(child);
        return count;
    }
}
