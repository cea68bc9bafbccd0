/*
 * Adds the main unit and three buttons to the shared unit tab. Wake ties the buttons to their
 * actions, and ShowDeck decides for the unit on show which of them can be used. It runs again
 * after each change, since the state depends on the cards, the main flag and the unfinished
 * lesson.
 */
using Button = K7.Game.MemberCommonBase.ButtonGrayedOut;
using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

/// <summary>
/// The five units for lessons. One of them is the main unit; the one that holds an unfinished lesson can't be changed.
/// </summary>
public sealed class MemberUnitLesson : MemberUnitCommon
{
    private ButtonGroup m_buttonGroup = null!;
    private SceneObject m_ctrlMainPlate = null!;

    public enum SelectSeason
    {
        All,
        Spring,
        Summer,
        Autumn,
        Winter,
        None,
    }

    public enum SelectBoost
    {
        None,
        All,
        BoostMember,
    }

    public override Sys.UnitType UnitType => Sys.UnitType.Lesson;

    private static UDeckLessonObject[] Decks => MemberManager.Instance!.LessonUnitData ?? [];

    protected override void Wake()
    {
        m_ctrlMainPlate = Object.Part("MainPlate");
        m_buttonGroup = new(new(Object.Part("Btn_Main")), new(Object.Part("Btn_Clear")), new(Object.Part("Btn_Recommend")));
        m_buttonGroup.m_btnMain.Set(MakeMain);
        // Row is read when the button is tapped, so the dialog clears the unit that was on show
        // then.
        m_buttonGroup.m_btnClear.Set(() => Dialogs.SimpleNoYesDialogOpen(
            SysString.GetMember(Text.Mb_Dialog_Title02), WithName(Text.Mb_Dialog_Text01), UIDialog.Icon.Caution, Row.UnitClear));
        m_buttonGroup.m_btnRecommend.Set(() => Dialogs.UnitSeasonRecommendDialogOpen(
            (boost, season) => recommendSet(LessonRecommended.UnitRecommendedClassSort(boost, season))));
    }

    protected override void ShowDeck()
    {
        base.ShowDeck();
        // A deck's number is its place in the array plus 1, so index 2 is unit 3. When none is
        // flagged, FindIndex gives -1 and the result is 0, which is no unit.
        var mainDeckNo = Array.FindIndex(Decks, deck => deck.main_deck_flag == 1) + 1;
        var (isFree, isMain) = (!IsInLesson(DeckNo), DeckNo == mainDeckNo);
        var isMainBusy = mainDeckNo != 0 && IsInLesson(mainDeckNo);
        // A unit in a lesson has all three buttons grayed out. To become main, it must also be
        // full and not main already, and the present main unit must not be in a lesson. Clearing
        // needs at least one card and is barred for the main unit, so that one isn't emptied. A
        // recommendation only needs a free unit.
        var (buttons, filled) = (m_buttonGroup, Cards.Count(card => card is not null));
        (isFree && !isMain && !isMainBusy && filled == LessonUnits.Size ? buttons.MainGrayedOutRelease : buttons.MainGrayedOut)();
        (isFree && !isMain && filled > 0 ? buttons.ClearGrayedOutRelease : buttons.ClearGrayedOut)();
        (isFree ? buttons.RecommendGrayedOutRelease : buttons.RecommendGrayedOut)();
        m_ctrlMainPlate.SetActive(isMain);
    }

    private string WithName(Text text) => SysString.Format(SysString.GetMember(text), SysString.LabelColor_Positive + UnitName);

    private void MakeMain()
    {
        // Touches just the old main unit and the new one: going from 1 to 3, deck 1 gets 0 and
        // deck 3 gets 1. Both numbers are handed to the API manager, as both decks have changed.
        foreach (var deck in Decks.Where(deck => deck.main_deck_flag == 1 || deck.deck_no == DeckNo))
        {
            deck.main_deck_flag = deck.deck_no == DeckNo ? 1 : 0;
            MemberAPIManager.Instance!.LessonDeckNoSet = deck.deck_no;
        }
        // Redraws after the flags are set, so the plate appears and the main button goes gray.
        ShowDeck();
        Dialogs.SimpleMiDialogOpen(
            SysString.GetMember(Text.Mb_Dialog_Title03), WithName(Text.Mb_Dialog_Text02), UIDialog.Icon.Info);
    }

    private sealed record ButtonGroup(Button m_btnMain, Button m_btnClear, Button m_btnRecommend)
    {
        public Action MainGrayedOut => m_btnMain.GrayedOut;

        public Action MainGrayedOutRelease => m_btnMain.GrayedOutRelease;

        public Action ClearGrayedOut => m_btnClear.GrayedOut;

        public Action ClearGrayedOutRelease => m_btnClear.GrayedOutRelease;

        public Action RecommendGrayedOut => m_btnRecommend.GrayedOut;

        public Action RecommendGrayedOutRelease => m_btnRecommend.GrayedOutRelease;
    }
}
