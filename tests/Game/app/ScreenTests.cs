/*
 * Brings a started game to its title screen and checks two things: one tap on a line of the
 * developers' menu makes one call, and frames in which nothing happens allocate nothing, on the
 * title screen and at home.
 */
using K7.Engine.Scene;
using K7.Engine.Tests;
using K7.Game.Tests.assets;
using K7.Play;

namespace K7.Game.Tests.app;

/// <summary>What the running game costs beside what it shows.</summary>
public sealed class ScreenTests : StartedGame
{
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
        // Playing on first keeps what the arriving screen still allocates out of the measurement.
        Driver.Play(8);
        Assert.Equal(0, Rest());
        Driver.GoHome();
        Assert.Equal(0, Rest());

        long Rest() => Steady.Allocations(() => Driver.Play(1.5));
    }
}
