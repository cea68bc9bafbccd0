/*
 * Puts cards on the screen as icons, deck places and the dialogs that pick, compare, sort, filter
 * or detail them. Scenes that need the player's cards call Collection.Give first, as icons, places
 * and dialogs look them up in his records. Pick and Detail hold the steps that several scenes
 * share, and end with a rest, so that a scene can go on to tap in a dialog that has come to a
 * stop. CardFilter likewise starts from CardSort and changes the tab.
 */
using System.Numerics;
using K7.Game;

namespace K7.Play.Scenes;

/// <summary>Cards in all the ways in which screens show them.</summary>
public static class Cards
{
    /// <summary>Icons with each mark that there is.</summary>
    public static void CardIcons(Driver driver)
    {
        Collection.Give(driver, 60);
        // Each entry dresses one icon, and its place in the array decides the icon's place on the
        // screen. Most marks need two calls, one to switch them on and one to fill them in. The
        // first entry does nothing, and shows the plain icon.
        Action<UICardIcon>[] marks =
        [
            icon => { },
            icon => { icon.EnableLevel(true); icon.SetLevel(7); },
            icon => { icon.EnableLevel(true); icon.SetLevel(110); icon.EnableLevelMax(true); },
            icon => { icon.EnableParamTotal(true); icon.SetParamTotal(13450); },
            icon => { icon.EnableParamCo(true); icon.SetParamCo(4820); },
            icon => { icon.EnableCloseness(true); icon.SetCloseness(140, 300); },
            icon => { icon.EnableTraining(true); icon.SetTraining(2); },
            icon => { icon.EnableEvolution(true); icon.SetEvolution(1, 101); },
            icon => { icon.EnableRibbon(true); icon.SetRibbon(UICardIcon.Ribbon.Lead); },
            icon => { icon.EnableRibbon(true); icon.SetRibbon(UICardIcon.Ribbon.Same); icon.EnableFilter(true); },
            icon => icon.EnableLock(true),
            icon => { icon.EnableFrame(true); icon.EnableCountBadge(true); icon.SetCountBadge(12); },
            icon => { icon.SetSeasonBadge([UICardIcon.SeasonBadge.BestSeason], true); icon.EnableSeasonBadge(true); },
            icon =>
            {
                // Two badges at once, where the entry before has a single one.
                icon.SetSeasonBadge([UICardIcon.SeasonBadge.PutiSeasonLesson, UICardIcon.SeasonBadge.BestSeasonRevival], false);
                icon.EnableSeasonBadge(true);
            },
            icon => icon.EnableNew(true),
            icon => { icon.EnableJoin(true); icon.SetJoin(UICardIcon.JoinType.Joined); },
            icon => { icon.EnableJoin(true); icon.SetJoin(UICardIcon.JoinType.NotJoin); },
            icon =>
            {
                icon.EnableLevel(true);
                icon.SetLevel(80);
                icon.EnableLock(true);
                // This replaces the rarity that the loop has set from the card's own record, which
                // works only because marks run last.
                icon.SetRarity(Sys.Rarity.SSR, 2, 1);
                icon.EnableRarity(true);
            },
        ];
        for (var i = 0; i < marks.Length; i++)
        {
            // Each icon takes the next card of the player, so he needs at least as many cards as
            // there are marks.
            var card = SysUser.Instance.u_card![i];
            var kind = SysMaster.GetCardObject(card.card_id)!;
            var icon =
                AppUIManager.CreateInstance("Prefab/UI/CardIcon/CardIcon", App.UI.Front, Gallery.Tag).GetComponent<UICardIcon>()!;
            // Seven to a row, 146 apart, with rows 170 apart. Icon 0 is at (-440, 180), icon 6 at
            // (436, 180), and icon 7 starts the next row at (-440, 10).
            icon.Object.LocalPosition = new Vector3(-440 + i % 7 * 146, 180 - i / 7 * 170, 0);
            // Everything is switched off before the common parts are switched on, so that an icon
            // shows just these and its own mark.
            icon.DisableAll();
            icon.SetTexture(card.card_id, true, Gallery.Tag);
            icon.SetGroup((Sys.AttrType)kind.attr_type);
            icon.SetClass((Sys.TeamType)SysMaster.GetCharaObject(kind)!.team_type);
            icon.EnableGroup(true);
            icon.EnableClass(true);
            // Rarity and bloom belong to the kind of card, but ultimate to the player's own copy.
            icon.SetRarity((Sys.Rarity)kind.rarity, kind.bloom, card.ultimate);
            icon.EnableRarity(true);
            marks[i](icon);
        }
    }
    public static void CardPicker(Driver driver) => Pick(driver, UIDialogManager.CreateSelectActor, Sys.UnitType.Lesson);

    public static void CardCompare(Driver driver)
    {
        Pick(driver, UIDialogManager.CreateCompareActor, Sys.UnitType.Performance);
        // The dialog is given a moment more before an icon in it is tapped, which brings up the
        // comparison.
        driver.Play(0.6);
        driver.Tap("CardIcon");
    }

    public static void CardSort(Driver driver)
    {
        Collection.Give(driver, 400);
        UIDialogManager.CreateCardSort(null, null, App.UI.Front, Gallery.Tag)
            .In(SortFilterCommon.SortType.Rarity, [SortFilterCommon.SortType.CardIntimacy], new());
    }

    /// <summary>
    /// Needs no driver and gives no cards, as only the sort dialog itself is shown.
    /// </summary>
    public static void CardSortTenKeys() => UIDialogManager.CreateSort(null, null, App.UI.Front, Gallery.Tag)
        .In(SortFilterCommon.SortType.Rarity, SortFilterCommon.FilterType.None);

    public static void CardFilter(Driver driver)
    {
        CardSort(driver);
        driver.Tap("Tab_Filter");
    }

    /// <summary>The cards of a deck, and an empty place.</summary>
    public static void CardSlots(Driver driver)
    {
        Collection.Give(driver, 60);
        // These are the numbers of the player's own cards, not of their kinds. Null stands for the
        // empty place.
        long?[] numbers = [11, 9, 12, 4, 21, null];
        for (var i = 0; i < numbers.Length; i++)
        {
            var place =
                AppUIManager.CreateInstance("Prefab/UI/CardIcon/UnitCard", App.UI.Front, Gallery.Tag).GetComponent<UICard>()!;
            // Six places, 170 apart, run from -425 to 425, and so lie evenly about the middle. A
            // seventh would need a new start.
            place.Object.LocalPosition = new Vector3(-425 + i * 170, 0, 0);
            // The places take turns: 11, 12 and 21 are shown as in a lesson deck, 9, 4 and the
            // empty one as in a performance deck.
            place.Init(numbers[i], Gallery.Tag, i % 2 == 0 ? Sys.UnitType.Lesson : Sys.UnitType.Performance, true);
        }
    }

    public static void CardDetailStatus(Driver driver) => Detail(driver, 11);

    public static void CardDetailProfile(Driver driver)
    {
        Detail(driver, 11);
        driver.Tap("Tab_Profile");
    }

    public static void CardDetailZoom(Driver driver)
    {
        Detail(driver, 3);
        driver.Tap("Card");
        // Tapping the card sets off a change of view, and the scene ends only when that has come
        // to rest.
        driver.Rest();
    }

    private static void Detail(Driver driver, int no)
    {
        // The cards must be there before the dialog opens, since it is told only the number of one
        // of them.
        Collection.Give(driver, 60);
        var dialog = UIDialogManager.CreateCardDetail(null, App.UI.Front, Gallery.Tag);
        dialog.InUserCard(no, null, null, 1.2, [UICardIcon.SeasonBadge.BestSeason]);
        driver.Rest();
    }

    /// <summary>
    /// The two dialogs are made by different methods with the same parameters. The constraint on T
    /// is what lets In be called on whichever comes back.
    /// </summary>
    private static void Pick<T>(Driver driver, Func<Action<long>?, Action?, App.UI, string, T> create, Sys.UnitType deck)
        where T : UIDialogMemberChange
    {
        Collection.Give(driver, 400);
        create(null, null, App.UI.Front, Gallery.Tag).In(2, deck, 1);
        driver.Rest();
    }
}
