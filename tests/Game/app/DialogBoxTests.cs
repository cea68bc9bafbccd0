/*
 * Opens the framework's box on the Main layer and works it with taps and a flick. Both tests get
 * it from Open, whose button actions write their names to _pressed, and play half a second before
 * they touch it.
 */
using K7.Engine.Scene;
using K7.Game.Tests.ui;
using TovarLib;

namespace K7.Game.Tests.app;

/// <summary>The framework's box under a player's hand.</summary>
public sealed class DialogBoxTests : ScreenTest
{
    private readonly List<string> _pressed = [];

    private AdvancedDialogBase Open()
    {
        var manager = new DialogScene(new SceneObject("Screen") { Layer = Layers.Find("Main") }).Manager;
        // No has a picture but isn't asked for, and Lost is asked for but names a sprite that the
        // atlas lacks.
        var settings = new AdvancedDialogBox.DialogBoxSettingParams
        {
            ShowBtnsName = ["Yes", "Lost"],
            BtnsNameAndAction = ((string[])["Yes", "No", "Lost"]).ToDictionary(name => name, Pressing),
        };
        return manager.GetDialogByHandle(manager.CreateDialog(AdvancedDialogBase.enDialogType.Box, settings))!;

        Action Pressing(string name) => () => _pressed.Add(name);
    }

    [Fact]
    public void Only_buttons_that_are_asked_for_and_have_a_picture_take_taps()
    {
        Open();
        Play(0.5);
        Tap(-100, -160);
        Tap(100, -160);
        Tap(0, 0);
        Assert.Equal(["Yes"], _pressed);
    }

    [Fact]
    public void A_long_body_scrolls_to_its_end_and_the_bar_goes_along()
    {
        var body = Make("""
            object Text
              + DragScrollView
              Widget Lines size=300,400 at=0,-100
            """);
        var box = Open();
        box.SetBody(body);
        Play(0.5);
        var thumb = box.Object.FindDeep("ForeGround")!;
        Assert.Equal((0, 50, true), (body.LocalPosition.Y, thumb.LocalPosition.Y, thumb.ActiveInHierarchy));
        Flick(new(0, -90), new(0, 290));
        Play(0.5);
        // Lines is 400 high in a view of 200, so the body stops after 200 though the flick is 380
        // long.
        Assert.Equal((200, -50), (body.LocalPosition.Y, thumb.LocalPosition.Y));
    }
}
