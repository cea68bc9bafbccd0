/*
 * Creates the dialogs of the tape exchange on first use and opens the same ones again afterwards.
 * An exchange runs from InConfirmExchange through the scene's request to InResultExchange, which
 * renews the page and offers the way to the voices. As the dialogs are reused, whatever differs
 * between two openings has to be set at each opening, while the buttons' actions are bound once.
 */
using static K7.Game.FixedStringAppStringExchange.ID;
using Icon = K7.Game.UIDialog.Icon;

namespace K7.Game;

/// <summary>The dialogs of the tape exchange.</summary>
public sealed class EventAnnivTapeExchangeDialogManager : MonoSingleton<EventAnnivTapeExchangeDialogManager>
{
    private const string m_kTagName = AppSceneEventAnnivTapeExchange.kTagName;
    private const int Anybody = -1;

    private UIDialogContM_ItemInfo? m_itemInfo;
    private UIDialogConfirmExchange? m_confirm;
    private UIDialogVoiceSetScroll? m_voiceSet;
    private UIDialogSimple? m_result;
    private UIDialogFilterScroll? m_filter;
    private UIDialogSimple? m_notice;
    /// <summary>
    /// The notice's button is bound only when the dialog is made. It reads this field on closing,
    /// so each opening gets its own follow-up and not that of the first.
    /// </summary>
    private Action? m_simpleDialogOutDel;

    public void InVoiceSet(ItemEventInfoObject voiceSet) =>
        (m_voiceSet ??= UIDialogManager.CreateVoiceSetScroll(App.UI.Front, m_kTagName, null)).In(voiceSet);

    public void InItemInfo(ItemEventInfoObject item) =>
        (m_itemInfo ??= UIDialogManager.CreateDialogContM_ItemInfo(null, App.UI.Front, m_kTagName)).In(item);

    public void InConfirmExchange(int count, int exchangeId, ItemEventInfoObject cost, ItemEventInfoObject voiceSet)
    {
        var confirm = m_confirm ??= UIDialogManager.CreateConfirmExchange(App.UI.Front, m_kTagName);
        confirm.In(cost, null, voiceSet, () => confirm.Out(), Exchange, count);

        // The same dialog is closed on either outcome: here before the result is shown, or by the
        // request if the offer has ended.
        void Exchange() => AppSceneEventAnnivTapeExchange.RequestExchange(
            exchangeId, count, overFlag => confirm.Out(_ => InResultExchange(voiceSet, overFlag)), confirm);
    }

    public void InResultExchange(ItemEventInfoObject voiceSet, int overFlag)
    {
        // Title and text are left empty here because they are written below at each opening; the
        // second button plays the page's exit before it moves on to the voices.
        m_result ??= UIDialogManager.CreateSimple_LMi_LPo(Icon.Reward, "", "",
            SysString.Close, _ => m_result!.Out(),
            SysString.GetExchange(Ec_ToVoice),
            _ => m_result!.Out(_ => AppSceneEventAnnivTapeExchange.EndScreen(() => AppSceneMenuVoice.Next(Anybody))),
            App.UI.Fore, m_kTagName);
        m_result.SetTitleText(SysString.GetExchange(Ec_Dialog_Title02));
        // An overFlag of 1 picks the text for voices that went to the present box.
        m_result.Text = SysString.Format(SysString.GetExchange(overFlag == 1 ? Ec_Dialog_Text02 : Ec_Dialog_Text08),
            SysString.GetRewardItem(
                voiceSet.type, voiceSet.option_id, SysString.CardNameType.Default, SysString.TitleNameType.TwoLine));
        // Renews the tape count and the offers behind the dialog, so they are right when it
        // closes.
        AppSceneEventAnnivTapeExchange.Instance?.RefreshInfo();
        m_result.ShowGoods(new Sys.RewardItem(voiceSet.type, voiceSet.num, voiceSet.option_id));
        m_result.In();
    }

    public void InEndLimited(Action? closed) => InSimpleMi(Icon.Caution, SysString.GetExchange(Ec_Dialog_Title04),
        SysString.Format(SysString.GetExchange(Ec_Dialog_Text15), SysString.GetCommon(FixedStringAppStringCmn.ID.Voice)), closed);

    public void InSimpleMi(Icon icon, string title, string text, Action? closed)
    {
        m_simpleDialogOutDel = closed;
        m_notice ??= UIDialogManager.CreateSimple_Mi(
            icon, title, text, SysString.Close, _ => m_notice!.Out(_ => m_simpleDialogOutDel?.Invoke()), App.UI.Fore, m_kTagName);
        m_notice.SetTitleIcon(icon);
        m_notice.SetTitleText(title);
        m_notice.Text = text;
        m_notice.In();
    }

    public void InFilterDialog(List<Enum>? filterList, Action<List<Enum>> finish)
    {
        // finish is bound when the dialog is made; the page passes the same method each time.
        // Later openings only set the choice, and null stands for all teams.
        m_filter ??= UIDialogManager.CreateFilterScroll(
            UIDialog.Window.Middle, SysString.GetExchange(Ec_Dialog_Title07), TeamFilter.State(), finish, App.UI.Front,
            m_kTagName);
        m_filter.In();
        m_filter.SetEnumList(filterList ?? [Sys.Filter.Class.All]);
    }
}
