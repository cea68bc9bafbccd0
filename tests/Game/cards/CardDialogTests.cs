using K7.Engine.Animation;
using K7.Engine.Input;
using K7.Engine.Ui;
using K7.Play;

namespace K7.Game.Tests.cards;

using Badge = UICardIcon.SeasonBadge;

/// <summary>Icons, lists and dialogs of cards as the player meets them.</summary>
[Collection("World")]
public sealed class CardDialogTests(PlayedCards game) : IClassFixture<PlayedCards>
{
    private readonly Driver _driver = game.Driver;

    [Theory]
    [InlineData("Loop_Season", "Badge_Season", "Badge_Season", Badge.BestSeason)]
    [InlineData("Loop_Season", "Badge_Season", "Badge_Season", Badge.PutiSeason, Badge.BestSeason)] // the later one wins
    [InlineData("Loop_SeasonR", "Badge_Season", "Badge_SeasonR2", Badge.PutiSeasonRevival)]
    [InlineData("Loop", "Badge_SeasonL2", "Badge_SeasonR", Badge.PutiSeasonLesson, Badge.BestSeasonRevival)]
    [InlineData("Off", "Badge_Season", "Badge_Season", Badge.None)]
    public void Badges_of_events(string state, string season, string revival, params Badge[] badges)
    {
        var icon = AppUIManager.CreateInstance(SysPath.Card.Prefab.Icon, App.UI.Front, PlayedCards.Tag).GetComponent<UICardIcon>()!;
        icon.SetSeasonBadge([.. badges], isEffect: false);
        Assert.Equal(
            (state, season, revival),
            (icon.Object.Find("Badge_Season")!.GetComponent<Animator>()!.CurrentName,
                icon.Object.FindDeep("Season")!.GetComponent<Sprite>()!.SpriteName, icon.Object.FindDeep("SeasonR")!.GetComponent<Sprite>()!.SpriteName));
        icon.Object.Destroy();
    }

    [Fact]
    public void A_picker_offers_who_can_be_chosen_first_and_remembers_how_it_was_sorted()
    {
        Collection.Give(_driver, 200, PlayedCards.Tag);
        long chosen = 0;
        var picker = UIDialogManager.CreateSelectActor(card => chosen = card, null, App.UI.Front, PlayedCards.Tag);
        Open(picker, 2);
        Assert.Equal("Bond/All", PlayedCards.Part<CommonButton>(picker, "Btn_Main").Text);
        Assert.DoesNotContain(2, PlayedCards.Shown(picker));

        _driver.Tap("Btn_Main");
        _driver.Tap("Lv.");
        _driver.Tap("OK");
        _driver.Rest();
        var best = PlayedCards.Shown(picker).First();
        Assert.Equal(SysUser.Instance.u_card!.Where(IsMember).Max(card => card.card_level), SysUser.GetCardObject(best)!.card_level);

        var tapped = TapCard();
        _driver.WaitUntil(() => chosen != 0, "the choice");
        Assert.Equal(tapped, chosen);
        Open(picker, 2);
        Assert.Equal("Lv./All", PlayedCards.Part<CommonButton>(picker, "Btn_Main").Text);
        Assert.Equal(best, PlayedCards.Shown(picker).First());
        picker.Out();
        _driver.Rest();
    }

    [Fact]
    public void Marks_stay_with_their_cards_while_the_list_moves()
    {
        Collection.Give(_driver, 300, PlayedCards.Tag);
        var picker = UIDialogManager.CreateSelectActor(null, null, App.UI.Front, PlayedCards.Tag);
        Open(picker, -1);
        var numbers = PlayedCards.Shown(picker).Take(3).ToArray();
        CardIconManager.Instance!.SetBadgeCount(Array.ConvertAll(numbers, SysUser.GetCardObject));
        Assert.Equal(["1", "2", "3"], numbers.Select(BadgeOf));

        var list = picker.Object.GetComponentInChildren<UIScrollViewCamera>()!;
        list.OnSetPos(120);
        list.Refresh(true);
        _driver.Rest();
        Assert.Empty(PlayedCards.Shown(picker).Intersect(numbers));
        list.OnSetPos(0);
        list.Refresh(true);
        _driver.Rest();
        Assert.Equal(["1", "2", "3"], numbers.Select(BadgeOf));
        picker.Out();
        _driver.Rest();

        string BadgeOf(long number)
        {
            var badge = PlayedCards.IconOf(picker, number).Object.Find("Badge_Count")!;
            return badge.LocalScale.X == 0 ? "" : badge.GetComponentInChildren<Label>()!.Text;
        }
    }

    [Fact]
    public void A_comparison_needs_a_choice()
    {
        Collection.Give(_driver, 200, PlayedCards.Tag);
        long chosen = 0;
        var picker = UIDialogManager.CreateCompareActor(card => chosen = card, null, App.UI.Front, PlayedCards.Tag);
        picker.In(2, Sys.UnitType.Performance, 1);
        _driver.WaitUntil(() => picker.IsActive, "the picker");
        _driver.Rest();
        var ok = picker.button.GetActiveList();
        Assert.Single(ok); // only the way out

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
        Collection.Give(_driver, 20, PlayedCards.Tag);
        SortFilterCommon.FilterData? made = null;
        var dialog = UIDialogManager.CreateCardSort(null, (_, filter) => made = filter, App.UI.Front, PlayedCards.Tag);
        var spring = SysMaster.GetSpringCharactorIdList_ExceptMaterial();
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
        Ok(new());
        Assert.Equal(new SortFilterCommon.FilterData().filterTypeCharaList.Order(), made.filterTypeCharaList.Order());

        void Ok(SortFilterCommon.FilterData filter)
        {
            dialog.In(SortFilterCommon.SortType.Rarity, null, filter);
            _driver.Tap("OK");
            _driver.Rest();
        }
    }

    [Fact]
    public void While_a_card_fills_the_screen_there_is_no_closing()
    {
        Collection.Give(_driver, 20, PlayedCards.Tag);
        var dialog = UIDialogManager.CreateCardDetail(null, App.UI.Front, PlayedCards.Tag);
        dialog.InUserCard(3, null, null, null, null);
        _driver.Rest();
        var close = PlayedCards.Part<CommonDialogButton>(dialog, "Btn_Center");
        _driver.Tap("Card");
        Assert.False(close.IsCollider);
        _driver.Tap("Card"); // only beside it one gets back
        _driver.Rest();
        Assert.False(close.IsCollider);
        dialog.Object.FindDeep("Zoom")!.Find("Filter")!.GetComponent<TouchListener>()!.Clicked!(dialog.Object);
        _driver.Rest();
        Assert.True(close.IsCollider);
        dialog.Out();
        _driver.Rest();
    }

    private static bool IsMember(Api.User.UCardObject card) =>
        SysMaster.GetCharaObjectFromCardID(card.card_id)!.chara_type <= (int)Sys.CharaType.Mob;

    private long TapCard()
    {
        _driver.Tap("CardIcon");
        return Driver.Find("CardIcon")!.GetComponent<UICardIcon>()!.VirtualData!.u_card.card_no;
    }

    private void Open(UIDialogMemberChange picker, long card)
    {
        picker.In(card, Sys.UnitType.Lesson, 1);
        _driver.WaitUntil(() => picker.IsActive, "the picker");
        _driver.Rest();
    }
}
