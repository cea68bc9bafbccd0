/*
 * Fills one row of the list from an exchange id and ties its taps to the shared dialogs. The offer
 * is looked up anew at each call, so the row keeps nothing of the offer it showed before and can
 * serve another.
 */
namespace K7.Game;

/// <summary>An offer in the tape exchange: what it costs, whose voice it brings, and what they talk about.</summary>
public sealed class EventAnnivTapeExchangeItem : CommonCamScrollViewItem
{
    private const int m_kNumExchange = 1;

    [Part("Ctrl_BfItem")] private EventAnnivTapeExchangeIcon m_bfItem = null!;
    [Part("Ctrl_AfItem")] private EventAnnivTapeExchangeIcon m_afItem = null!;
    [Part("Label_Name")] private Label m_labelName = null!;
    [Part("Label_Info")] private Label m_labelInfo = null!;
    [Part("Btn_Exchange")] private CommonButton m_btnExchange = null!;
    [Part("Btn_Detail")] private CommonButton m_btnDetail = null!;

    private static EventAnnivTapeExchangeDialogManager Dialogs => EventAnnivTapeExchangeDialogManager.Instance!;

    public override void InsideCallBack(int id)
    {
        // The offer is null if its row is missing or lacks a cost or a voice set; the labels and
        // buttons then stay as they were.
        if (TapeOffer.Of(id) is not { } offer)
            return;
        m_labelName.Text = SysString.GetVoicePackageName(offer.PackageId);
        m_labelInfo.Text = SysString.GetD_VoiceText((int)offer.Row.exchange_explanation_id);
        m_bfItem.Show(offer.PathOfCost, () => Dialogs.InItemInfo(offer.Cost));
        m_afItem.Show(offer.PathOfFace, () => Dialogs.InVoiceSet(offer.VoiceSet));
        m_btnDetail.SetDelegate(_ => Dialogs.InVoiceSet(offer.VoiceSet));
        m_btnExchange.SetDelegate(_ => Dialogs.InConfirmExchange(m_kNumExchange, id, offer.Cost, offer.VoiceSet));
        // With a price of 3 and 2 tapes, 2 / 3 is 0 and the button is off.
        m_btnExchange.SetAvailable(AppSceneEventAnnivTapeExchange.EnableExchangeByItem(offer.Cost, offer.Row, offer.Done));
    }

    public override void OutsideCallBack(int id)
    {
    }
}
