/*
 * Runs the screen on which one card is picked for full bloom. Wake builds the list and finds the
 * panel and the buttons, and Init fills them. A tap on a card goes to onSelectCard, which keeps
 * the choice in m_currentSelectedUCardObj and redraws the frame, the panel and the button from it.
 * The button then either reports a lack of coins or asks for a yes, sends the request and moves on
 * to the staging scene.
 */
using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

/// <summary>Full bloom: the player chooses a card that has bloomed twice, and serves it the feast.</summary>
public sealed partial class MemberEvolutionUltimate : MemberSortBtn
{
    private ScrollViewCtrlWithSortFilterButton m_scrollViewCtrl = null!;
    private MemberEvolutionUltimateInfo m_ctrlInfo = null!;
    private CommonButton m_btnEvolutionUltimate = null!;
    private UCardObject? m_currentSelectedUCardObj;

    public override void Init()
    {
        staticMenuSet(Text.Mb_Title12, Text.Mb_Title12_FlowText01, Text.Mb_Title12_FlowText02, Text.Mb_Title12_FlowText03);
        m_ctrlInfo.Init();
        // Nothing is chosen yet; onSelectCard offers the button once a card is.
        m_btnEvolutionUltimate.Disable();
        var (cards, grayedOut) = (CardData.memberCardDataList.GetUCardObjList(), CardData.memberCardDataList.GetGrayedOutList());
        m_scrollViewCtrl.Init(cards, grayedOut, () => AnimInAll(() =>
        {
            // Also true for a player with no cards at all, as 0 equals 0.
            if (grayedOut.Count == cards.Count)
                Dialogs.SimpleMiDialogOpen(Say(Text.Mb_Dialog_Title32), Say(Text.Mb_Dialog_Text32), UIDialog.Icon.Caution);
        }));
    }

    public override void back() => JumpToList(AppSceneMember.ListType.Evolution);

    protected override void Wake()
    {
        m_scrollViewCtrl = new(Object, onSelectCard);
        m_ctrlInfo = Object.Part<MemberEvolutionUltimateInfo>("Preview");
        m_btnEvolutionUltimate = Object.Part<CommonButton>("Btn_EvolutionUltimate");
        m_btnEvolutionUltimate.SetDelegate(onEvolutionUltimate);
        Object.Part<CommonButton>("Btn_Help").SetDelegate(_ => Dialogs.UltimateLimitDialog());
    }

    /// <summary>Nobody is chosen any more when the screen goes out.</summary>
    protected override void onEndScreen(Action next)
    {
        m_scrollViewCtrl.OnFinishScreen();
        onSelectCard(null);
        base.onEndScreen(next);
    }

    private void onSelectCard(UCardObject? card)
    {
        // The old frame has to go before the field changes, because afterwards nothing here
        // remembers the old card.
        m_scrollViewCtrl.ReleaseSelectCard(m_currentSelectedUCardObj);
        // A second tap on the chosen card takes it back, and null clears the choice in either
        // case. With card 7 chosen, 7 gives null and 9 gives 9.
        m_currentSelectedUCardObj = card?.card_no == m_currentSelectedUCardObj?.card_no ? null : card;
        m_scrollViewCtrl.SetSelectCard(m_currentSelectedUCardObj);
        m_ctrlInfo.SetInfo(m_currentSelectedUCardObj);
        // Comes after SetInfo, which works out hasEnoughCoin for the new choice.
        m_btnEvolutionUltimate.Offer(m_currentSelectedUCardObj is not null, m_ctrlInfo.hasEnoughCoin);
    }

    private void onEvolutionUltimate(CommonButton.State state)
    {
        if (state == CommonButton.State.GreyedOut)
        {
            ShortageDialogOpen(Text.Mb_Dialog_Title33, Text.Mb_Dialog_Text38, onEndScreen);
            return;
        }
        // Kept in a local, so the request and the staging scene get the same card even if the
        // choice changes while the dialog is open.
        var card = m_currentSelectedUCardObj!;
        var (title, text) = SysMaster.GetCharaObjectFromCardID(card.card_id)?.chara_type == (int)Sys.CharaType.Main
            ? (Text.Mb_Dialog_Title27, Text.Mb_Dialog_Text27)
            : (Text.Mb_Dialog_Title28, Text.Mb_Dialog_Text28);
        Dialogs.SimpleNoYesDialogOpen(Say(title), Say(text), UIDialog.Icon.Info, () =>
            Requests.CardEvolutionUltimate(card.card_no, () => AppSceneMemberStaging.SceneNextToEvolutionUltimate(card.card_no)));
    }
}
