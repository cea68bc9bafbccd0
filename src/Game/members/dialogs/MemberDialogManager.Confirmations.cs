using Button = K7.Game.UIDialog.Button;
using Icon = K7.Game.UIDialog.Icon;
using Position = K7.Game.CommonDialogButton.Position;
using Text = K7.Game.FixedStringAppStringMember.ID;
using Window = K7.Game.UIDialog.Window;

namespace K7.Game;

/// <summary>
/// The dialogs that show cards: those that are about to leave or move, and those that can't reach full bloom yet.
/// </summary>
public sealed partial class MemberDialogManager
{
    private UIDialog? m_confirmPartnerDialog;
    private UIDialog? m_saleCheckDialog;
    private UIDialog? m_confirmMoveDialog;
    private UIDialog? m_ultimateLimitDialog;

    public void LevelUpConfirmPartnerDialogOpen(
        List<SelectCardData> selectedCardDataList, Action? okDel, Action? cancelDel = null) =>
        ConfirmPartnerDialogOpen(
            selectedCardDataList, Say(Text.Mb_Dialog_Title16), Say(Text.Mb_Text04), Button.L_Ne_Po, okDel, cancelDel);

    public void LevelUpRecommendListDialogOpen(List<SelectCardData> selectedCardDataList, Action? okDel = null) =>
        ConfirmPartnerDialogOpen(
            selectedCardDataList, Say(Text.Mb_Dialog_Title07), Say(Text.Mb_Dialog_Text11), Button.L_Po, okDel);

    /// <inheritdoc cref="ConfirmPartnerDialogOpen(List{SelectCardData}, string?, string?, Button, Action?, Action?)"/>
    public void ConfirmPartnerDialogOpen(
        List<UCardObject> cards, string? title, string? uiText, Button buttonType, Action? okDel = null,
        Action? cancelDel = null) =>
        ConfirmPartnerDialogOpen(cards.ConvertAll(card => new SelectCardData(card)), title, uiText, buttonType, okDel, cancelDel);

    /// <param name="buttonType">OK alone, or Cancel and OK.</param>
    public void ConfirmPartnerDialogOpen(
        List<SelectCardData> cards, string? title, string? uiText, Button buttonType, Action? okDel = null,
        Action? cancelDel = null)
    {
        var dialog = m_confirmPartnerDialog ??=
            CancelOk(Window.Wide, Icon.Info, "", "DialogContW_ConfirmPartner", Button.L_Ne_Po);
        dialog.SetTitleText(title);
        if (buttonType is Button.L_Po or Button.L_Ne_Po)
            dialog.button.Hide(Position.Left, buttonType == Button.L_Po);
        else
            App.Assert($"The partners' dialog has no bar {buttonType}.");
        ContentOf<MemberConfirmPartner>(dialog).OnStart(
            cards.ConvertAll(
                card => new MemberConfirmPartner.PartnerInfo(card.cardId, card.ultimate, card.uCardObj?.card_level)),
            uiText ?? "");
        Ask(dialog, cancelDel, okDel);
    }

    public void SaleCheckDialogOpen(int addCoin, List<UCardObject> selectUCardObjList_, Action? okDel)
    {
        m_saleCheckDialog ??=
            CancelOk(Window.Wide, Icon.Info, Say(Text.Mb_Dialog_Title14), "DialogContW_ConfirmSale", Button.L_Ne_Po);
        ContentOf<MemberConfirmSale>(m_saleCheckDialog).OnStart(selectUCardObjList_, addCoin);
        Ask(m_saleCheckDialog, null, okDel);
    }

    public void ListConfirmPartnerDialogOpen(
        List<UCardObject> selectedUCardObjectList, MemberConfirmMove.DialogType dialogType, Action? okDel,
        Action? cancelDel = null)
    {
        m_confirmMoveDialog ??=
            CancelOk(Window.Wide, Icon.Info, Say(Text.Mb_Dialog_Title22), "DialogContW_ConfirmMove", Button.L_Ne_Po);
        ContentOf<MemberConfirmMove>(m_confirmMoveDialog).OnStart(selectedUCardObjectList, dialogType);
        Ask(m_confirmMoveDialog, cancelDel, okDel);
    }

    public void UltimateLimitDialog()
    {
        if (m_ultimateLimitDialog is null)
        {
            m_ultimateLimitDialog = UIDialogManager.Create(
                Window.Large, Icon.Caution, Say(Text.Mb_Dialog_Title31),
                AppSceneMember.Templates + "DialogContL_UltimateLimitChr_Scroll.prefab", Button.L_Mi, SysString.Close,
                _ => m_ultimateLimitDialog!.Out(), Layer, Tag);
            ContentOf<MemberUltimateLimitScrollView>(m_ultimateLimitDialog).Init(
                SysMaster.Instance.m_bloom_group_ultimate_limited ?? []);
        }
        ContentOf<MemberUltimateLimitScrollView>(m_ultimateLimitDialog).BeforeIn();
        m_ultimateLimitDialog.In();
    }
}
