using Button = K7.Game.MemberCommonBase.ButtonGrayedOut;
using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

/// <summary>The five units for lessons. One of them is the main unit; the one that holds an unfinished lesson can't be changed.</summary>
public sealed class MemberUnitLesson : MemberUnitCommon
{
    private Button m_btnMain = null!;
    private Button m_btnClear = null!;
    private Button m_btnRecommend = null!;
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
        (m_btnMain, m_btnClear) = (new(Object.Part("Btn_Main")), new(Object.Part("Btn_Clear")));
        m_btnRecommend = new(Object.Part("Btn_Recommend"));
        m_btnMain.Set(MakeMain);
        m_btnClear.Set(() => Dialogs.SimpleNoYesDialogOpen(
            SysString.GetMember(Text.Mb_Dialog_Title02), WithName(Text.Mb_Dialog_Text01), UIDialog.Icon.Caution, Row.UnitClear));
        m_btnRecommend.Set(() => Dialogs.UnitSeasonRecommendDialogOpen(
            (boost, season) => recommendSet(LessonRecommended.UnitRecommendedClassSort(boost, season))));
    }

    protected override void ShowDeck()
    {
        base.ShowDeck();
        var mainDeckNo = Array.FindIndex(Decks, deck => deck.main_deck_flag == 1) + 1;
        var (isFree, isMain) = (!IsInLesson(DeckNo), DeckNo == mainDeckNo);
        var isMainBusy = mainDeckNo != 0 && IsInLesson(mainDeckNo);
        m_btnMain.Enable(isFree && !isMain && !isMainBusy && Cards.All(card => card is not null));
        m_btnClear.Enable(isFree && !isMain && Cards.Any(card => card is not null));
        m_btnRecommend.Enable(isFree);
        m_ctrlMainPlate.SetActive(isMain);
    }

    private string WithName(Text text) => SysString.Format(SysString.GetMember(text), SysString.LabelColor_Positive + UnitName);

    private void MakeMain()
    {
        foreach (var deck in Decks.Where(deck => deck.main_deck_flag == 1 || deck.deck_no == DeckNo))
        {
            deck.main_deck_flag = deck.deck_no == DeckNo ? 1 : 0;
            MemberAPIManager.Instance!.LessonDeckNoSet = deck.deck_no;
        }
        ShowDeck();
        Dialogs.SimpleMiDialogOpen(SysString.GetMember(Text.Mb_Dialog_Title03), WithName(Text.Mb_Dialog_Text02), UIDialog.Icon.Info);
    }
}
