/*
 * Runs dialogs inside the whole game, with its real content, and checks their look, their moves,
 * their hold on touches and their answer to taps, typing and the back key. ShownGame is handed in
 * from outside, so tests empty the gallery before they build their own dialogs under Gallery.Tag.
 * Player then lets time pass and acts as the user would, and callbacks write into _told, which is
 * compared at the end. Dispose drops any block on touches that is left.
 */
using System.Net;
using System.Net.Sockets;
using System.Numerics;
using System.Text.RegularExpressions;
using K7.Api.Shared;
using K7.Engine.Animation;
using K7.Engine.Diagnostics;
using K7.Engine.Platform;
using K7.Engine.Scene;
using K7.Engine.Ui;
using K7.Play;
using ItemType = K7.Game.Sys.ItemType;

namespace K7.Game.Tests.ui;

/// <summary>Dialogs with the game's own content: how they come and go, and whom the player and the back key reach.</summary>
public sealed class DialogTests(ShownGame game) : ShownTest(game), IDisposable
{
    /// <summary>
    /// Seconds between two steps. It is shorter than a dialog's move, so that the next step cuts
    /// into it.
    /// </summary>
    private const double Moment = 0.05;

    /// <summary>
    /// Collects what callbacks report, in order. The test framework makes a new instance for each
    /// case, so it starts empty.
    /// </summary>
    private readonly List<string> _told = [];

    public static TheoryData<string> Scenes => [.. Gallery.Names];

    [Theory]
    [MemberData(nameof(Scenes))]
    public void Every_scene_of_the_gallery_is_complete_and_readable(string name)
    {
        // The log must be emptied before the scene is built, or things missing from an earlier
        // scene would be counted here.
        Log.Forget();
        Gallery.Show(name);
        Player.Play(1);
        Assert.Empty(Log.MissingThings);
        // A visible label fails if it was shrunk below 14 and also below nine tenths of its own
        // size. One of 20 may shrink to 14, and one of 12 to 10.8.
        Assert.Empty(World.Current.Root.GetComponentsInChildren<Label>()
            .Where(label => label.Text != "" && label.Object.WorldAlpha > 0
                && label.Layout!.TypeSize < Math.Min(14, label.TypeSize * 0.9f))
            .Select(label => $"{label.Text} ({label.Layout!.TypeSize} instead of {label.TypeSize})"));
        // A block that is still on after a second would mean that some scene took touches and
        // didn't give them back.
        Assert.False(AppUICollider.IsOn);
    }

    [Fact]
    public void Every_window_has_room_for_every_bar()
    {
        Gallery.Clear();
        Log.Forget();
        foreach (var size in Enum.GetValues<UIDialog.Window>())
            foreach (var bar in Enum.GetValues<UIDialog.Button>())
            {
                // Dialogs pile up here under the same tag, as only their measures matter and none
                // is moved in.
                var dialog = UIDialogManager.Create(
                    size, UIDialog.Icon.None, "", null, bar, "Yes", null, App.UI.Front, Gallery.Tag);
                Player.Play(Moment);
                var frame = dialog.window.Object.FindDeep("Frame")!;
                // Both are measured in the frame's own space, so scales above them cancel out. The
                // bar must leave more than 16 units of the width free.
                Assert.True(
                    WidgetBounds.Of(dialog.button.Object, frame).Size.X < WidgetBounds.Of(frame, frame).Size.X - 16,
                    $"{bar} in {size}");
            }
        Assert.Empty(Log.MissingThings);
    }

    [Fact]
    public void A_dialog_has_a_ribbon_only_for_what_its_heading_says()
    {
        Gallery.Clear();
        var dialog = UIDialogManager.CreateSimple_Ok(UIDialog.Icon.Caution, "", "Mind the step.", null, App.UI.Front, Gallery.Tag);
        dialog.In();
        var frame = dialog.window.Object.FindDeep("Frame")!.GetComponent<Sprite>()!;
        // An empty heading hides the title and picks the plain frame. Setting a text later must
        // switch both, even though the dialog is already in.
        Assert.Equal(("Window", false), (frame.SpriteName, dialog.title!.Object.ActiveSelf));

        dialog.SetTitleText("The Cellar");
        Assert.Equal(("Window_Title", true), (frame.SpriteName, dialog.title.Object.ActiveSelf));
    }

    /// <summary>
    /// A move that is cut short must not report: "In Out" tells only "out", and hiding or
    /// destroying tells nothing at all. "Wait" gives the first move time to end, so both are told.
    /// </summary>
    [Theory]
    [InlineData("In", "in")]
    [InlineData("In Wait Out", "in out")]
    [InlineData("In Out", "out")]
    [InlineData("In Out In", "in")]
    [InlineData("In On", "on")]
    [InlineData("In Off", "off")]
    [InlineData("In Hide", "")]
    [InlineData("In Destroy", "")]
    public void Touches_wait_while_a_dialog_moves_and_no_longer(string steps, string told)
    {
        Gallery.Clear();
        var dialog = Ask("Ok");
        // Somebody else blocks touches, too, and shall be the one to end that.
        AppUICollider.On();
        foreach (var step in steps.Split(' '))
        {
            switch (step)
            {
                case "In":
                    dialog.In(_ => _told.Add("in"));
                    break;
                case "Out":
                    dialog.Out(_ => _told.Add("out"));
                    break;
                case "On":
                    dialog.On(_ => _told.Add("on"));
                    break;
                case "Off":
                    dialog.Off(_ => _told.Add("off"));
                    break;
                case "Hide":
                    dialog.Object.SetActive(false);
                    break;
                case "Destroy":
                    dialog.Object.Destroy();
                    break;
                case "Wait":
                    Player.Play(1);
                    break;
            }
            // The next step comes 0.05 seconds later, in the middle of the move, unless the step
            // was "Wait".
            Player.Play(Moment);
        }
        Player.Play(1);
        Assert.Equal(told, string.Join(' ', _told));
        // The level taken at the start must be the only one left. Were the dialog to give back one
        // too many, this would fail; one too few, and the single Off below would not be enough.
        Assert.True(AppUICollider.IsOn);
        AppUICollider.Off();
        Assert.False(AppUICollider.IsOn);
    }

    [Fact]
    public void A_celebration_begins_when_whoever_is_glad_has_come()
    {
        Gallery.Clear();
        var dialog = Ask("Ok");
        dialog.Celebrate(new Win { Cards = Celebrant.CardsOf((int)Sys.CharaID.Theo) });
        dialog.In();
        var (paper, glad) = (dialog.Object.FindDeep("Thrown")!, dialog.Object.FindDeep("InFront")!.FindDeep("Img_Glad")!);
        // On a busy machine frames go on while pictures are read.
        Assert.True(SpinWait.SpinUntil(Flies, TimeSpan.FromSeconds(20)));
        // Once the paper flies, the picture must be there already. This order is what the test is
        // about.
        Assert.NotNull(glad.GetComponent<Picture>()!.Texture);

        bool Flies()
        {
            Player.Game.Frame(Moment);
            return paper.ActiveInHierarchy;
        }
    }

    /// <summary>
    /// Steps follow each other without a frame unless "Wait" is among them, so moves are also cut
    /// off before they have begun to play.
    /// </summary>
    [Theory]
    [InlineData("In")]
    [InlineData("In Wait Out Wait")]
    [InlineData("In Out Wait")]
    [InlineData("In Hide")]
    [InlineData("In Destroy")]
    // Moves that hold the touches together: the first one takes them, the last one gives them back.
    [InlineData("In+ Wait Out- Wait")]
    [InlineData("In+ Out- Wait")]
    public void Touches_wait_for_panels_as_often_as_they_were_told(string steps)
    {
        Gallery.Clear();
        var panel = AppUIManager.CreateInstance(App.UI.Front, Gallery.Tag);
        panel.AddComponent<Animator>();
        var moving = panel.AddComponent<CommonAnimatorObject>();
        moving.Reset();
        AppUICollider.On();
        foreach (var step in steps.Split(' '))
            switch (step)
            {
                case "In":
                    moving.In();
                    break;
                case "In+":
                    // Keeps the touches blocked past the end of this move, so it needs an "Out-"
                    // after it to release them.
                    moving.In(colliderOff: false);
                    break;
                case "Out":
                    moving.Out();
                    break;
                case "Out-":
                    // Takes no level of its own, but gives back the one that "In+" has left.
                    moving.Out(colliderOn: false);
                    break;
                case "Hide":
                    panel.SetActive(false);
                    break;
                case "Destroy":
                    panel.Destroy();
                    break;
                case "Wait":
                    Player.Play(1);
                    break;
            }
        Player.Play(1);
        // As with dialogs, exactly the level taken before the steps must remain, and one Off must
        // end it.
        Assert.True(AppUICollider.IsOn);
        AppUICollider.Off();
        Assert.False(AppUICollider.IsOn);
    }

    /// <summary>
    /// "No|Yes" and "Left|Right" get the same bar of buttons, so it is the label that makes a
    /// button the way back. Without such a label the key presses nothing.
    /// </summary>
    [Theory]
    [InlineData("Ok", "Ok")]
    [InlineData("Close", "Close")]
    [InlineData("No|Yes", "No")]
    [InlineData("Cancel|Later|Buy", "Cancel")]
    [InlineData("Left|Right", "")]
    public void The_back_key_presses_the_way_back(string labels, string pressed)
    {
        Gallery.Clear();
        Ask(labels.Split('|')).In();
        Player.Rest();
        Player.Press(Key.Escape);
        Assert.Equal(pressed, string.Join(' ', _told));
    }

    [Fact]
    public void The_back_key_reaches_only_the_dialog_on_top()
    {
        Gallery.Clear();
        var (lower, upper) = (Ask("Close"), Ask("No", "Yes"));
        lower.In();
        upper.In();
        // Both dialogs are still moving in, so this press must be lost and not kept for later.
        Player.Press(Key.Escape);
        Assert.Empty(_told);
        Player.Rest();
        Player.Press(Key.Escape);
        // The lower dialog gets the key only after the upper one has left.
        upper.Out();
        Player.Rest();
        Player.Press(Key.Escape);
        Assert.Equal(["No", "Close"], _told);
    }

    [Fact]
    public void A_button_that_is_covered_at_its_edge_does_not_take_the_back_key()
    {
        Gallery.Clear();
        var dialog = Ask("Close");
        dialog.In();
        Player.Rest();
        var button = dialog.button.GetActiveList()[0].Collider!;
        var cover = Ask("Ok").button.GetActiveList()[0];
        // The button is taken out of its own dialog, so that it stays visible when that one is
        // hidden below.
        cover.Object.SetParent(dialog.Object);
        // Nine tenths of the width to the side, the cover lies over the edge of the button only
        // and leaves its middle free.
        cover.Object.WorldPosition = button.Object.WorldPosition + new System.Numerics.Vector3(button.Size.X * 0.9f, 0, 0);
        // A panel of its own with a high depth lifts the cover above the button.
        cover.Object.AddComponent<Engine.Rendering.Panel>().Depth = 400;
        // The last child is the dialog that Ask made for the cover. Left visible, it would be on
        // top and get the key itself.
        AppUIManager.GetPanel(App.UI.Front)!.Object.Children[^1].SetActive(false);
        Player.Press(Key.Escape);
        Assert.Empty(_told);
        cover.SetActive(false);
        Player.Press(Key.Escape);
        Assert.Equal(["Close"], _told);
    }

    [Fact]
    public void A_grid_of_buttons_leaves_it_to_its_dialog_which_are_lit()
    {
        Gallery.Clear();
        var dialog = UIDialogManager.Create(
            UIDialog.Window.Middle, UIDialog.Icon.None, "", "Prefab/UI/Dialog/DialogContM_FilterBtn6", UIDialog.Button.S_Mi,
            "Close", null, App.UI.Front, Gallery.Tag);
        var grid = dialog.ui!.GetComponent<UIDialogSortBtn6Item>()!;
        grid.SetFilterBtn5Text("By name");
        grid.SetFilterBtn1SpriteOn(true);
        grid.GetFilterBtn5EListener().Clicked += _ => _told.Add("five");
        dialog.In();
        Player.Tap("By name");
        Assert.Equal(["five"], _told);
        // The tap on the fifth button was reported but changed no light: only the first, lit by
        // SetFilterBtn1SpriteOn, may be on.
        Assert.Equal([grid.grid.btn_01], grid.grid.button.Where(button => button.IsSpriteOn));
    }

    [Fact]
    public void Typed_text_is_handed_over_unless_Escape_ends_it()
    {
        Gallery.Clear();
        var plate = UIDialogManager.CreateInput_10words_Anything(_told.Add, App.UI.Front, Gallery.Tag);
        plate.In("Rin");
        Player.Rest();
        // Brackets are replaced by blocks, and what is too long is cut off: "Rin" and this text
        // become "Rin ■b■ and too".
        Player.Type(" [b] and too much");
        Player.Press(Key.Enter);
        Player.Rest();
        plate.In("Rin");
        Player.Rest();
        Player.Type("x");
        // Escape drops the text, so "Rinx" must not appear in the list at the end.
        Player.Press(Key.Escape);
        Player.Rest();
        plate.In("Rin");
        Player.Rest();
        Player.Type("a");
        Player.Tap("Done");
        Player.Rest();
        plate.In("Rin");
        Player.Rest();
        Player.Type("o");
        Player.Tap(new Vector2(60, 560)); // beside the plate, which would lose what is written
        Player.Rest();
        // The tap beside the plate left it open with its text, so Enter can still hand over
        // "Rino".
        Player.Press(Key.Enter);
        Player.Rest();
        plate.In("Rin");
        Player.Rest();
        // With nothing typed there is nothing to lose, and the same tap closes the plate without a
        // report.
        Player.Tap(new Vector2(60, 560));
        Player.Rest();
        Assert.Equal(["Rin ■b■ and too", "Rina", "Rino"], _told);
        Assert.False(plate.Object.ActiveSelf);
    }

    [Fact]
    public void Rewards_are_added_up_and_lead_to_where_they_are()
    {
        Gallery.Clear();
        var dialog = UIDialogManager.CreateReceiveRewardScroll(
            AppSceneType.SceneType.None, "Rewards", "You received:", null, App.UI.Front, Gallery.Tag);
        var (coins, bun, song) =
            (Some(ItemType.Coin, 0), Some(ItemType.ConsumeItem, Sys.ItemID.Onigiri), Some(ItemType.Music, 1));
        // Equal rewards share a line: two times 600 coins make 1200. Coins lead to the prizes and
        // music to the jukebox, and the buttons keep their order even if the song comes first.
        Assert.Equal("Coins x1200, Items x600 [Close, To Prizes]", Show(coins, bun, coins));
        Assert.Equal("Music x600 [Close, To Jukebox]", Show(song));
        Assert.Equal("Music x600, Coins x600 [Close, To Prizes, To Jukebox]", Show(song, coins));
        Assert.Equal(" [Close]", Show());

        ItemEventInfoObject Some(ItemType type, int id) => new() { type = (int)type, num = 600, option_id = id };

        string Show(params ItemEventInfoObject[] rewards)
        {
            // The same dialog is filled again for each call, so lines and buttons of the last
            // rewards must be gone.
            dialog.In(rewards);
            Player.Rest();
            // Unused lines are told by a scale of 0, and the rest are sorted by name to get a
            // fixed order. The pattern strips marks in square brackets from the text.
            var lines = dialog.Object.GetComponentsInChildren<UIDialogReceiveRewardScrollItemMain>()
                .Where(line => line.Object.LocalScale.X > 0).OrderBy(line => line.Object.Name)
                .Select(line => Regex.Replace(line.Object.GetComponentInChildren<Label>()!.Text, @"\[[-\w]+\]", ""));
            var buttons = dialog.Object.GetComponentsInChildren<CommonDialogButton>().Select(button => button.Text);
            return $"{string.Join(", ", lines)} [{string.Join(", ", buttons)}]";
        }
    }

    [Fact]
    public void Among_more_goods_than_there_is_room_for_the_rarest_actor_is_seen()
    {
        Gallery.Clear();
        var dialog = UIDialogManager.CreateSimple_Mi(
            UIDialog.Icon.Reward, "Rewards", "You received:", SysString.Close, null, App.UI.Front, Gallery.Tag);
        var cards = SysMaster.Instance.m_card!.OrderBy(card => card.rarity).ToArray();
        // The sixteen least rare cards come first and the rarest last. Each amount is its place in
        // the list, so "×17" identifies the rarest.
        dialog.ShowGoods([.. cards[..16].Append(cards[^1]).Select((card, i) =>
            new Sys.RewardItem((int)ItemType.Card, i + 1, card.card_id))]);
        dialog.In();
        Player.Rest();
        var seen = dialog.Object.GetComponentsInChildren<GoodsIcon>().Select(icon => icon.Object.GetComponentInChildren<Label>()!.Text);
        // Only 16 of the 17 fit, and the last one given must have moved to the front.
        Assert.Equal("×17", seen.First());
        Assert.Equal(16, seen.Count());
    }

    [Fact]
    public void Pages_of_others_are_not_even_asked_for()
    {
        Gallery.Clear();
        // Port 0 lets the system choose a free one. It is known only after Start, which is why the
        // address is put together later.
        using var stranger = new TcpListener(IPAddress.Loopback, 0);
        stranger.Start();
        Open(AppWebViewManager.webViewType.Other, $"http://{stranger.LocalEndpoint}/");
        Player.WaitFor("This page lies outside the theater");
        // A connection would wait here, as nobody accepts it. None waiting shows that the refusal
        // came without a request.
        Assert.False(stranger.Pending());
        Open(AppWebViewManager.webViewType.Help, null);
        Player.WaitFor("LP and SP");

        static void Open(AppWebViewManager.webViewType page, string? address) =>
            UIDialogManager.CreateWebView(null, page, Gallery.Tag, address).In();
    }

    /// <summary>A fault in one test shall not block the next.</summary>
    public void Dispose() => AppUICollider.ForceOff();

    /// <summary>A dialog that only tells what was pressed.</summary>
    private UIDialog Ask(params string[] labels)
    {
        GameObjectDelegate Press(string label) => _ => _told.Add(label);
        // Needs at least one label. With two, labels[1] is also the last one, and the middle
        // caption is null; with three, each label has its own button. Every button only adds its
        // label to _told.
        return labels switch
        {
            [var one] => UIDialogManager.Create(
                UIDialog.Window.Small, UIDialog.Icon.None, "", null, UIDialog.Button.S_Mi, one, Press(one),
                App.UI.Front, Gallery.Tag),
            _ => UIDialogManager.CreateSimple(
                UIDialog.Window.Small, UIDialog.Icon.None, "", "",
                labels.Length == 3 ? UIDialog.Button.S_Mi_Mi_Po : UIDialog.Button.S_Ne_Po, labels[0], Press(labels[0]),
                labels.Length == 3 ? labels[1] : null, Press(labels[1]), labels[^1], Press(labels[^1]),
                App.UI.Front, Gallery.Tag),
        };
    }
}
