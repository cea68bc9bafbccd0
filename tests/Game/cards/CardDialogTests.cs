/*
 * Drives card icons, pickers and dialogs in a running game by taps, drags and the wheel, and reads
 * the result from the objects on the screen. Most tests give the player a number of cards, open a
 * dialog and let it come to rest before they touch it. Helpers at the end find the icons that a
 * list shows and turn them into card numbers, so that a choice can be compared with what was
 * tapped. A variable called chosen stays 0 until a picker's callback sets it.
 */
using K7.Engine.Animation;
using K7.Engine.Input;
using K7.Engine.Platform;
using K7.Engine.Ui;
using K7.Game.Tests.ui;
using K7.Play;

namespace K7.Game.Tests.cards;

using Badge = UICardIcon.SeasonBadge;

/// <summary>Icons, lists and dialogs of cards as the player meets them.</summary>
public sealed class CardDialogTests : ShownTest
{
    private readonly Driver _driver;

    /// <summary>
    /// The game is handed in from outside while xUnit makes a new instance of this class for each
    /// test, so the gallery is cleared here to keep one test's objects out of the next.
    /// </summary>
    public CardDialogTests(ShownGame game) : base(game)
    {
        _driver = game.Driver;
        game.Gallery.Clear();
    }

    [Theory]
    [InlineData("Loop_Season", "Badge_Season", "Badge_Season", Badge.BestSeason)]
    [InlineData("Loop_Season", "Badge_Season", "Badge_Season", Badge.PutiSeason, Badge.BestSeason)] // the later one wins
    [InlineData("Loop_SeasonR", "Badge_Season", "Badge_SeasonR2", Badge.PutiSeasonRevival)]
    [InlineData("Loop", "Badge_SeasonL2", "Badge_SeasonR", Badge.PutiSeasonLesson, Badge.BestSeasonRevival)]
    [InlineData("Off", "Badge_Season", "Badge_Season", Badge.None)]
    public void Badges_of_events(string state, string season, string revival, params Badge[] badges)
    {
        var icon = AppUIManager.CreateInstance(SysPath.Card.Prefab.Icon, App.UI.Front, Gallery.Tag).GetComponent<UICardIcon>()!;
        // The badges go in as one list. With PutiSeasonLesson and BestSeasonRevival together the
        // animator runs "Loop" and each sprite shows its own badge; with None it stands at "Off",
        // though both sprites still have a name.
        icon.SetSeasonBadge([.. badges], isEffect: false);
        Assert.Equal(
            (state, season, revival),
            (icon.Object.Find("Badge_Season")!.GetComponent<Animator>()!.CurrentName,
                icon.Object.FindDeep("Season")!.GetComponent<Sprite>()!.SpriteName,
                icon.Object.FindDeep("SeasonR")!.GetComponent<Sprite>()!.SpriteName));
        icon.Object.Destroy();
    }

    [Fact]
    public void A_units_card_comes_together_with_its_marks()
    {
        Collection.Give(_driver, 20);
        var (number, id) = (SysUser.Instance.u_card![0].card_no, SysUser.Instance.u_card[0].card_id);
        // The file is fetched beforehand, so that what is waited for after Init is the loading of
        // the picture and not its download.
        SysDownload.Download([SysPath.GetCard05(id)], Gallery.Tag);
        _driver.WaitUntil(() => !AppResourceManager.IsDownload, "the picture's file");
        var card = AppUIManager.CreateInstance("Prefab/UI/CardIcon/UnitCard", App.UI.Front, Gallery.Tag).GetComponent<UICard>()!;
        var (picture, mark) = (card.Object.Find("Img_Chr")!.GetComponent<Picture>()!, card.Object.Find("Type")!);

        card.Init(number, Gallery.Tag, Sys.UnitType.Lesson, false);
        // No frame has passed since Init, so the picture is not there yet, and the mark must be
        // invisible along with it.
        Assert.Equal((null, 0f), (picture.Texture, mark.WorldAlpha));
        _driver.WaitUntil(() => picture.Texture is not null, "the picture");
        // The mark has to be fully visible at the first look that finds the picture, not some
        // frames later.
        Assert.Equal(1, mark.WorldAlpha);
        card.Object.Destroy();
    }

    [Fact]
    public void A_picker_offers_who_can_be_chosen_first_and_remembers_how_it_was_sorted()
    {
        Collection.Give(_driver, 200);
        long chosen = 0;
        var picker = UIDialogManager.CreateSelectActor(card => chosen = card, null, App.UI.Front, Gallery.Tag);
        Open(picker, 2);
        Assert.Equal("Bond/All", Part<CommonButton>(picker, "Btn_Main").Text);
        // Card 2 is the one the picker was opened with, and it must not be offered.
        Assert.DoesNotContain(2, Shown(picker));

        _driver.Tap("Btn_Main");
        _driver.Tap("Lv.");
        _driver.Tap("OK");
        _driver.Rest();
        var best = Shown(picker).First();
        // The sorting is checked by level and not by card number, since several cards may share
        // the highest level. Cards that are no members are left out of the maximum, as the picker
        // doesn't offer them first.
        Assert.Equal(
            SysUser.Instance.u_card!.Where(IsMember).Max(card => card.card_level), SysUser.GetCardObject(best)!.card_level);

        var tapped = TapCard();
        _driver.WaitUntil(() => chosen != 0, "the choice");
        Assert.Equal(tapped, chosen);
        // The same picker is opened a second time. Its key must still name the level, and the same
        // card must come first.
        Open(picker, 2);
        Assert.Equal("Lv./All", Part<CommonButton>(picker, "Btn_Main").Text);
        Assert.Equal(best, Shown(picker).First());
        picker.Out();
        _driver.Rest();
    }

    [Fact]
    public void Marks_stay_with_their_cards_while_the_list_moves()
    {
        Collection.Give(_driver, 300);
        var picker = UIDialogManager.CreateSelectActor(null, null, App.UI.Front, Gallery.Tag);
        Open(picker, -1);
        var numbers = Shown(picker).Take(3).ToArray();
        // The marks follow the order of the array: the first card gets 1, the third gets 3.
        CardIconManager.Instance!.SetBadgeCount(Array.ConvertAll(numbers, SysUser.GetCardObject));
        Assert.Equal(["1", "2", "3"], numbers.Select(BadgeOf));

        var list = picker.Object.GetComponentInChildren<UIScrollViewCamera>()!;
        // The list is moved far enough that none of the three cards is shown any more, which the
        // check below makes sure of. Otherwise their marks would never have been put to the test.
        list.OnSetPos(120);
        list.Refresh(true);
        _driver.Rest();
        Assert.Empty(Shown(picker).Intersect(numbers));
        list.OnSetPos(0);
        list.Refresh(true);
        _driver.Rest();
        Assert.Equal(["1", "2", "3"], numbers.Select(BadgeOf));
        picker.Out();
        _driver.Rest();

        string BadgeOf(long number)
        {
            // The icon is looked up by card number each time, because after scrolling another icon
            // may stand for the card. First throws if the card is not shown at all.
            var badge = IconsOf(picker).First(icon => icon.VirtualData!.u_card.card_no == number).Object.Find("Badge_Count")!;
            // A badge scaled to zero is hidden and counts as no mark, whatever text its label
            // still has.
            return badge.LocalScale.X == 0 ? "" : badge.GetComponentInChildren<Label>()!.Text;
        }
    }

    [Fact]
    public void Holding_a_card_shows_it_and_chooses_nothing()
    {
        Collection.Give(_driver, 200);
        long chosen = 0;
        var picker = UIDialogManager.CreateSelectActor(card => chosen = card, null, App.UI.Front, Gallery.Tag);
        Open(picker, -1);
        // A drag by nothing keeps the finger in one place for 40 frames, which makes it a hold and
        // not a tap.
        _driver.Drag("CardIcon", by: default, frames: 40);
        _driver.WaitFor("Btn_Lock");
        _driver.Rest();
        // The card's view has opened, yet the picker is still active and its callback has not been
        // called.
        Assert.Equal((0, true), (chosen, picker.IsActive));
        _driver.Press(Key.Escape);
        _driver.Rest();
    }

    [Fact]
    public void A_comparison_needs_a_choice()
    {
        Collection.Give(_driver, 200);
        long chosen = 0;
        var picker = UIDialogManager.CreateCompareActor(card => chosen = card, null, App.UI.Front, Gallery.Tag);
        picker.In(2, Sys.UnitType.Performance, 1);
        _driver.WaitUntil(() => picker.IsActive, "the picker");
        _driver.Rest();
        var ok = picker.button.GetActiveList();
        Assert.Single(ok); // only the way out

        // The first tap chooses the card, the second takes the choice back and the third chooses
        // again. Only OK hands the choice to the callback.
        Assert.Equal(TapCard(), picker.Targer_u_card?.card_no);
        TapCard();
        Assert.Null(picker.Targer_u_card);
        var tapped = TapCard();
        _driver.Tap("OK");
        _driver.WaitUntil(() => chosen != 0, "the choice");
        Assert.Equal(tapped, chosen);
    }

    [Fact]
    public void A_filter_that_the_dialog_made_comes_back_as_it_was()
    {
        Collection.Give(_driver, 20);
        SortFilterCommon.FilterData? made = null;
        var dialog = UIDialogManager.CreateCardSort(null, (_, filter) => made = filter, App.UI.Front, Gallery.Tag);
        var spring = SysMaster.GetSpringCharactorIdList_ExceptMaterial();
        // Skip(1) leaves out the first rarity and takes all the others. The dialog must give that
        // back as the single value All.
        var filter = new SortFilterCommon.FilterData
        {
            // All of them are as good as no filter.
            filterTypeRarityList = [.. Enum.GetValues<SortFilterCommon.FilterTypeRarity>().Skip(1)],
            filterTypeAttrList = [SortFilterCommon.FilterTypeAttr.Co],
            filterTypeCharaList = [spring[0], spring[2]],
        };
        Ok(filter);
        Assert.Equal([SortFilterCommon.FilterTypeRarity.All], made!.filterTypeRarityList);
        Assert.Equal([SortFilterCommon.FilterTypeAttr.Co], made.filterTypeAttrList);
        Assert.Equal([spring[0], spring[2]], made.filterTypeCharaList);
        // An empty filter after a full one shows that the dialog keeps nothing of the earlier
        // choice.
        Ok(new());
        // Both sides are sorted, since it matters which characters are in the list and not in
        // which order they stand.
        Assert.Equal(new SortFilterCommon.FilterData().filterTypeCharaList.Order(), made.filterTypeCharaList.Order());

        void Ok(SortFilterCommon.FilterData filter)
        {
            dialog.In(SortFilterCommon.SortType.Rarity, null, filter);
            _driver.Tap("OK");
            _driver.Rest();
        }
    }

    [Fact]
    public void Presses_in_the_sort_dialog_leave_greyed_keys_and_the_place_in_the_list_alone()
    {
        Collection.Give(_driver, 20);
        var dialog = UIDialogManager.CreateCardSort(null, null, App.UI.Front, Gallery.Tag);
        // The two types in the list are the ones whose keys are greyed, Rarity among them although
        // it is also the sorting at the start.
        dialog.In(SortFilterCommon.SortType.Rarity, [SortFilterCommon.SortType.Rarity, SortFilterCommon.SortType.Total], new());
        _driver.Tap("Lv.");
        var keys = Part<CommonFilterButtons>(dialog, "Page_Sort").Button;
        // Pressing "Lv." must switch that key on and every other one off, without waking the two
        // greyed keys.
        Assert.Equal(2, keys.Count(key => key.CurrentState == CommonSortButton.State.GreyedOut));
        Assert.Equal("Lv.", Assert.Single(keys, key => key.IsOn).Text);

        _driver.Tap("Tab_Filter");
        _driver.Rest();
        var list = dialog.Object.GetComponentInChildren<UIScrollViewCamera>()!;
        // The place before scrolling is kept for comparison; the value falls as the list moves
        // down.
        var top = list.Camera_T;
        // The wheel is turned until "Summer" can be touched, at most 20 times, so that a list that
        // doesn't move fails the test instead of hanging it.
        for (var turns = 0; turns < 20 && Sight.FindTouchable("Summer") is null; turns++)
        {
            _driver.Wheel(new(568, 320), -1);
            _driver.Rest();
        }
        Assert.NotNull(Sight.FindTouchable("Year 1"));
        _driver.Tap("Summer");
        _driver.Rest();
        // A list that jumped back to its top at the press would be near the first value again. It
        // has to stay more than 50 below it.
        Assert.True(list.Camera_T < top - 50);
    }

    [Fact]
    public void An_icon_shows_the_sign_and_the_picture_that_were_asked_for_last()
    {
        var icon = AppUIManager.CreateInstance(SysPath.Card.Prefab.Icon, App.UI.Front, Gallery.Tag).GetComponent<UICardIcon>()!;
        icon.EnableGroup(true);
        icon.SetTexture("Img/Card01/Card01_002_001.png", isLoadAsync: true, Gallery.Tag);
        // The picture asked for just before is loaded asynchronously. If it arrives late, it must
        // not replace the newer request for none.
        icon.SetTexture(null);
        // Half a second gives the first picture time to arrive; without it the check could pass
        // merely because nothing had been loaded yet.
        _driver.Play(0.5);
        Assert.False(icon.Object.FindDeep("Class")!.ActiveSelf);
        Assert.Null(icon.Object.FindDeep("Img_Chr")!.GetComponent<Picture>()!.Texture);
    }

    [Fact]
    public void A_card_gets_its_picture_while_it_is_hidden()
    {
        Collection.Give(_driver, 6);
        var place = AppUIManager.CreateInstance(App.UI.Front, Gallery.Tag);
        // Picture and card stand on the same object, so switching that object off hides both.
        var (picture, card) = (place.AddComponent<Picture>(), place.AddComponent<UICard>());
        card.Reset();
        card.Init(null, Gallery.Tag, Sys.UnitType.Lesson, false);
        // The object is switched off before a frame has passed, so the loading has to finish
        // without the help of an active object.
        place.SetActive(false);
        _driver.WaitUntil(() => picture.Texture is not null, "the picture");
    }

    [Fact]
    public void While_a_card_fills_the_screen_there_is_no_closing()
    {
        Collection.Give(_driver, 20);
        var dialog = UIDialogManager.CreateCardDetail(null, App.UI.Front, Gallery.Tag);
        dialog.InUserCard(3, null, null, null, null);
        _driver.Rest();
        var close = Part<CommonDialogButton>(dialog, "Btn_Center");
        _driver.Tap("Card");
        // The key must be dead at once, while the card is still growing, and not only when the
        // movement is over.
        Assert.False(close.IsCollider);
        _driver.Rest();
        _driver.Tap("Card");
        _driver.Rest();
        // A second tap on the card doesn't leave the full view, so the dialog still can't be
        // closed.
        Assert.False(close.IsCollider);
        // The handler of the layer over the screen is called directly instead of by a tap. This is
        // what ends the full view and gives the key back.
        dialog.Object.FindDeep("Zoom")!.Find("Filter")!.GetComponent<TouchListener>()!.Clicked!(dialog.Object);
        _driver.Rest();
        Assert.True(close.IsCollider);
        dialog.Out();
        _driver.Rest();
    }

    /// <summary>What stands on an object below the dialog.</summary>
    private static T Part<T>(UIDialog dialog, string name) where T : class => dialog.Object.FindDeep(name)!.GetComponent<T>()!;

    /// <summary>The icons that the list shows, from the top, as the numbers of their cards.</summary>
    private static IEnumerable<long> Shown(UIDialog dialog) => IconsOf(dialog).Select(icon => icon.VirtualData!.u_card.card_no);

    /// <summary>
    /// Items scaled below one half count as not shown. Their names are numbers and are compared as
    /// such, because as text "10" would come before "9".
    /// </summary>
    private static IEnumerable<UICardIcon> IconsOf(UIDialog dialog) =>
        dialog.Object.GetComponentInChildren<UIScrollViewCamera>()!.LinkItem.Children.Where(item => item.LocalScale.X >= 0.5f)
            .OrderBy(item => int.Parse(item.Name)).Select(item => item.GetComponentInChildren<UICardIcon>()!);

    /// <summary>
    /// Types up to Mob are members; whatever lies above it is not.
    /// </summary>
    private static bool IsMember(Api.User.UCardObject card) =>
        SysMaster.GetCharaObjectFromCardID(card.card_id)!.chara_type <= (int)Sys.CharaType.Mob;

    /// <summary>
    /// The number is read after Reach has found the icon and before the tap, since the tap may
    /// close the list or change what the icon shows.
    /// </summary>
    private long TapCard()
    {
        var point = _driver.Reach("CardIcon");
        var card = Sight.FindTouchable("CardIcon")!.GetComponent<UICardIcon>()!.VirtualData!.u_card.card_no;
        _driver.Tap(point);
        return card;
    }

    /// <summary>
    /// The picker is active before it has stopped moving, so the rest is needed before a test reads
    /// its icons or taps them.
    /// </summary>
    private void Open(UIDialogMemberChange picker, long card)
    {
        picker.In(card, Sys.UnitType.Lesson, 1);
        _driver.WaitUntil(() => picker.IsActive, "the picker");
        _driver.Rest();
    }
}
