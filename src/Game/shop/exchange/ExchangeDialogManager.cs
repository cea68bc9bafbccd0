/*
 * Leads the player through an exchange: a count is asked for, InConfirmExchange shows the price
 * and the goods, the request is sent, and InResultExchange tells what came of it. Separate dialogs
 * show the details of items, cards and voice sets. Dialogs are made once and reused, so whatever
 * differs between openings is kept in fields or passed in anew. Notices about results and closed
 * offers share m_dialogSimple.
 */
using CommonId = K7.Game.FixedStringAppStringCmn.ID;
using ExchangeId = K7.Game.FixedStringAppStringExchange.ID;
using TabType = K7.Game.AppSceneExchange.TabType_Ex;

namespace K7.Game;

/// <summary>The exchange's dialogs: what a thing is, how many, whether at all, and what came of it.</summary>
public sealed partial class ExchangeDialogManager : MonoSingleton<ExchangeDialogManager>
{
    private const string Tag = AppSceneExchange.TagName;

    private readonly KeptDialog<UIDialogContM_ItemInfo> m_dialogItemInfo =
        new(() => UIDialogManager.CreateDialogContM_ItemInfo(null, App.UI.Fore, Tag));

    private readonly KeptDialog<UIDialogVoiceSetScroll> m_dialogViceSet =
        new(() => UIDialogManager.CreateVoiceSetScroll(App.UI.Fore, Tag, null));

    private readonly KeptDialog<UIDialogConfirmExchange> m_dialogConfirm =
        new(() => UIDialogManager.CreateConfirmExchange(App.UI.Fore, Tag));

    private readonly ShopNotice m_dialogSimple = new(() => Tag);
    private UIDialogInputCount? m_dialogCount;
    /// <summary>
    /// The limits of the current opening. The count dialog's callbacks are created only once, so
    /// they read these fields; captured parameters would keep the values of the first offer.
    /// </summary>
    private int m_countDialog_maxBefore;
    private int? m_countDialog_maxAfter;
    private Action<int>? _counted;

    public void InItemInfo(ItemEventInfoObject item)
    {
        AppBasicCueSheet.ClickPlay();
        m_dialogItemInfo.Dialog.In(item);
    }

    public void InCardDetail(ItemEventInfoObject card)
    {
        // Ignores goods that are not cards, and cards without an id.
        if (card is not { type: (int)Sys.ItemType.Card, option_id: { } id })
            return;
        AppBasicCueSheet.ClickPlay();
        StaticDialog.CardDetail_InScoutCard(
            id, null, null, SysMaster.GetSeasonBadgeList(AppSceneExchange.Instance?.BoostList, id));
    }

    public void InViceSet(ItemEventInfoObject voiceSet)
    {
        AppBasicCueSheet.ClickPlay();
        m_dialogViceSet.Dialog.In(voiceSet);
    }

    /// <param name="maxBefore">How many the player can pay for.</param>
    /// <param name="maxAfter">How many are left; nothing when there is no limit.</param>
    public void InCountExchange(
        int maxBefore, int? maxAfter, int exchangeId, ItemEventInfoObject bf01, ItemEventInfoObject? bf02, ItemEventInfoObject af)
    {
        (m_countDialog_maxBefore, m_countDialog_maxAfter) = (maxBefore, maxAfter);
        // Set before each opening for the same reason as the limits: the kept dialog calls
        // whatever is stored here, so the count goes to the offer now in question.
        _counted = count => InConfirmExchange(count, exchangeId, bf01, bf02, af);

        // Above the list of a category's voice sets, from which it may be opened.
        m_dialogCount ??= UIDialogManager.CreateInputCount(
            ShopText.Of(ExchangeId.Ec_Dialog_Title06), ShopText.Of(ExchangeId.Ec_Dialog_Text09),
            count => count == m_countDialog_maxBefore || count == m_countDialog_maxAfter, CountWarning, null,
            count => _counted(count), App.UI.Fore, Tag);
        m_dialogCount.In();
    }

    public void InConfirmExchange(
        int count, int exchangeId, ItemEventInfoObject bf01, ItemEventInfoObject? bf02, ItemEventInfoObject af)
    {
        var dialog = m_dialogConfirm.Dialog;
        // Cancelling only closes the dialog. Confirming leaves it open until the reply, because
        // RequestExchange needs it: on success it goes out and the result follows, and if the
        // offer has ended RequestExchange closes it itself.
        dialog.In(bf01, bf02, af, () => dialog.Out(), Exchange, count);

        void Exchange() => AppSceneExchange.RequestExchange(
            exchangeId, count, overFlag => dialog.Out(_ => InResultExchange(count, af, overFlag)), dialog);
    }

    public void InResultExchange(int count, ItemEventInfoObject reward, int overFlag)
    {
        var type = (Sys.ItemType)reward.type;
        // The total is the number of exchanges times the goods in each: 3 exchanges of 5 pieces
        // give 15, and the name gets " x15" with its unit. A total of 1 leaves the name bare.
        var (name, total) = (ExchangeOffers.NameOf(reward), count * reward.num);
        if (total >= 2)
            name += $" x{total}{SysString.GetRewardUnit(reward.type, reward.option_id)}";
        if (type == Sys.ItemType.TrackPoint)
            name += $" {count} times";
        // The first match wins, so overflow into the present box outranks the texts for track
        // points and voice sets. Cards use the same text as overflow whatever the flag says.
        var text = ShopText.Of(
            overFlag == 1 || type == Sys.ItemType.Card ? ExchangeId.Ec_Dialog_Text02
            : type == Sys.ItemType.TrackPoint ? ExchangeId.Ec_Dialog_Text13
            : type == Sys.ItemType.VoiceSet ? ExchangeId.Ec_Dialog_Text08 : ExchangeId.Ec_Dialog_Text01,
            name, SysString.GetCommon(CommonId.TrackPt));
        // Voice sets have a result dialog of their own; other goods use the shared notice, and
        // closing it refreshes the lists. The goods are then shown in whichever dialog was opened.
        if (type == Sys.ItemType.VoiceSet)
            InResultExchangeVoice(ShopText.Of(ExchangeId.Ec_Dialog_Title02), text, outResultAction);
        else
            InSimpleMi(UIDialog.Icon.Reward, ShopText.Of(ExchangeId.Ec_Dialog_Title02), text, RefreshLists);
        (type == Sys.ItemType.VoiceSet ? m_dialogExchangeVoice : m_dialogSimple.Dialog)?.ShowGoods(
            new Sys.RewardItem(reward.type, total, reward.option_id));
    }

    public void InCloseLimited(Action? after) =>
        InSimpleMi(
            UIDialog.Icon.Caution, ShopText.Of(ExchangeId.Ec_Dialog_Title03), ShopText.Of(ExchangeId.Ec_Dialog_Text03), after);

    public void InEndLimited(int exchangeId, Action? after)
    {
        // An offer that is not in the master data, or has another category, gives an empty name
        // instead of failing.
        var category = (TabType?)SysMaster.GetExchangeObject(exchangeId)?.exchange_category switch
        {
            TabType.Card => SysString.GetCommon(CommonId.Member),
            TabType.Item => SysString.GetCommon(CommonId.Item),
            TabType.Voice => SysString.GetCommon(CommonId.Voice),
            _ => "",
        };
        InSimpleMi(
            UIDialog.Icon.Caution, ShopText.Of(ExchangeId.Ec_Dialog_Title04),
            ShopText.Of(ExchangeId.Ec_Dialog_Text15, category), after);
    }

    public void InSimpleMi(UIDialog.Icon icon, string title, string text, Action? after)
    {
        // The icon is set at each opening because the notice is shared; otherwise a caution could
        // still carry the reward icon of the last result.
        m_dialogSimple.Dialog.SetTitleIcon(icon);
        m_dialogSimple.In(title, text, after);
    }

    private static void RefreshLists() => AppSceneExchange.Instance?.RefreshList();

    /// <summary>
    /// Both warnings can apply: with 3 payable and 3 left, a count of 3 gives two lines. Without a
    /// limit m_countDialog_maxAfter is null, which equals no count, so the second never appears.
    /// </summary>
    private string CountWarning(int count) =>
        (count == m_countDialog_maxBefore ? ShopText.Of(ExchangeId.Ec_Dialog_Text10) : "")
        + (count == m_countDialog_maxAfter ? "\n" + ShopText.Of(ExchangeId.Ec_Dialog_Text11) : "");
}
