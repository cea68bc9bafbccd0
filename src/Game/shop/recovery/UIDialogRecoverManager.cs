/*
 * Takes an act from the press of a row to its last dialog. The press writes m_item, a question or
 * a count dialog follows, and lastCheck tests the points and gems again before the request goes
 * out. Answered sorts the reply: success closes the question and the list and shows a result, a
 * known refusal shows a notice, and the rest is a network error. Results and notices end in
 * Finish, which runs the refresh callback. m_item is shared by these steps, so it has to stay the
 * same until the act is over.
 */
using CommonId = K7.Game.FixedStringAppStringCmn.ID;
using DialogId = K7.Game.FixedStringAppStringDialog.ID;

namespace K7.Game;

/// <summary>
/// Refills LP and SP and uses EXP items, for whichever list offered it: asks, checks, tells the server, and shows what came of
/// it. One act at a time. It lives with the screen.
/// </summary>
public sealed partial class UIDialogRecoverManager : ScreenSingleton<UIDialogRecoverManager>
{
    public const int MinDiamondUsage = 1, MaxDiamondUsage = 5, DefaultItemCount = 1;

    private const int m_kCountErrorTextRowLength = 3;

    /// <summary>
    /// Runs when an act has ended and its last dialog is closed. Whoever opens the way to an act sets it, so that it never runs
    /// for somebody who was here before.
    /// </summary>
    public Action? OnRefreshCallBack;

    private readonly ShopQuestion uiDialogSimpleNePo;
    private readonly ShopNotice uiDialogSimpleMi;
    private readonly KeptDialog<UIDialogInputCount> m_dialogInputCount;
    /// <summary>
    /// Replaced at each press. The dialogs read it through this field and not through a copy, so
    /// one kept from an earlier act still speaks of the current item.
    /// </summary>
    private UseItemInfo m_item = new();
    private UIDialogBuyAndSellSet? uiDialogBuyJewel;
    private long m_event_point_before, m_event_point_after;

    /// <summary>
    /// TagName is handed over inside functions, because it may still be unset now; a press or a
    /// list can set it later.
    /// </summary>
    public UIDialogRecoverManager()
    {
        uiDialogSimpleNePo = new(() => TagName);
        uiDialogSimpleMi = new(() => TagName);
        m_dialogStoryOpen = new(() => TagName, App.UI.Front, UIDialog.Icon.None);
        m_dialogInputCount = new(() => UIDialogManager.CreateInputCount(
            ShopText.Of(DialogId.Di_Dialog_Exp_Title04), ShopText.Of(DialogId.Di_Dialog_Exp_Text05),
            count => count >= m_item.haveNum, CountWarnings, null, inConfirmEXPItem, App.UI.Fore, TagName));
        uiDialogLPResult = new(() => UIDialogManager.CreateResultLpSp(Finish, App.UI.Front, TagName));
        uiDialogEXPResult = new(() => UIDialogManager.CreateResultEXP(Finish, App.UI.Front, TagName));
        m_uiDialogConfirmGetGem = new(() => UIDialogManager.CreateSimple_LMi(
            UIDialog.Icon.Reward, VideoTitle, "", SysString.GetCommon(CommonId.Btn_Close),
            _ => m_uiDialogConfirmGetGem!.Out(Finish), App.UI.Fore, TagName));
    }

    /// <summary>What is about to be used, or just was.</summary>
    public sealed class UseItemInfo
    {
        public Sys.RecoverType recoverType;
        public Sys.ItemEffectType effectType;
        public int? ID;
        public string itemName = "";
        public string unitString = "";
        public string typeString = "";
        public string limit = "";

        /// <summary>For LP a percentage of the maximum, else points for each item.</summary>
        public int value;
        public int haveNum;
        public int count;
    }

    public string? TagName { get => m_tagName; set => m_tagName = value; }

    /// <summary>The LP or EXP dialog, while it is open.</summary>
    public UIDialogRecoverBase? BaseDialog { get; set; }

    public UIDialogRecoverSP? BaseDialogSP { get; set; }

    /// <summary>Whether anything was refilled since a list was opened.</summary>
    public bool HasRefilled { get; set; }

    public int TempSpValue { get; set; }

    public int TempDiamondValue { get; set; }

    /// <summary>
    /// The rank just before an EXP request, so that the rank-up dialog can show both the old and
    /// the new one.
    /// </summary>
    public int LastRank { get; set; }

    /// <summary>
    /// The last answer to an EXP request, or null while there is none.
    /// </summary>
    public Api.Shop.Exp.Response.Main? Respose => SysRequest.Store.ShopExp?.body;

    private bool IsFull => IsAtMaximum(m_item.effectType);

    /// <summary>
    /// For what costs the points, and may only follow a refill: an act also ends with a notice, a list also by being closed, and
    /// meanwhile the points may have come back by themselves.
    /// </summary>
    public static Action AfterRefill(Action next) => () =>
    {
        // Read when the action runs, not when it is wrapped, so a refill made in between counts.
        if (Instance is { HasRefilled: true })
            next();
    };

    /// <summary>
    /// Points above the maximum also count as full. Effects other than LP and SP have no maximum
    /// here, so EXP items are never held back.
    /// </summary>
    public static bool IsAtMaximum(Sys.ItemEffectType type) => type switch
    {
        Sys.ItemEffectType.LP => AppUser.Lp >= AppUser.LpMax,
        Sys.ItemEffectType.SP => AppUser.Sp >= AppUser.SpMax,
        _ => false,
    };

    public static int LpOf(int percent) => Items.LpOf(percent, AppUser.LpMax);

    /// <summary>Whether the item holds five SP in one.</summary>
    public static bool IsTin(int? itemId) => itemId is 7 or 37;

    public void PressUseItem(int itemID, int count)
    {
        // Keeps a tag that is already set; the fallback serves a press that comes with none.
        TagName ??= AppTag.Dynamic;
        setItem(itemID, count);
        inConfirmUse();
    }

    public void PressUseJewel(int useNum, Sys.ItemEffectType effectType)
    {
        TagName ??= AppTag.Dynamic;
        setDiamond(useNum, effectType);
        inConfirmUse();
    }

    /// <summary>
    /// Shows the kept shop dialog while it is alive. Otherwise a new one is opened and kept as soon
    /// as the callback delivers it.
    /// </summary>
    public void InBuyJewel()
    {
        if (Alive(uiDialogBuyJewel))
            uiDialogBuyJewel.In();
        else
            UIDialogBuyAndSellSet.Open(TagName, made => uiDialogBuyJewel = made);
    }

    // Asking ---------------------------------------------------------------------------------------------------------

    private void setItem(int itemID, int count)
    {
        // An item unknown to the master data gets effect 0 and value 0, and one the player doesn't
        // hold gets a count of 0 and no limit.
        var (kind, held) = (SysMaster.GetItemObject(itemID), SysUser.GetItemObject(itemID));
        m_item = Act(Sys.RecoverType.Item, (Sys.ItemEffectType)(kind?.effect_type ?? 0), SysString.GetItemName(itemID), count);
        (m_item.ID, m_item.value) = (itemID, kind?.effect_value ?? 0);
        (m_item.limit, m_item.haveNum) = (held?.consume_date ?? "", held?.num ?? 0);
    }

    private void setDiamond(int useNum, Sys.ItemEffectType effectType) =>
        m_item = Act(Sys.RecoverType.Diamond, effectType, SysString.GetCommon(CommonId.Diamond), useNum);

    /// <summary>
    /// Fills what items and gems have in common. ID stays null and value and haveNum stay 0 unless
    /// setItem adds them.
    /// </summary>
    private static UseItemInfo Act(Sys.RecoverType by, Sys.ItemEffectType effect, string name, int count) => new()
    {
        recoverType = by,
        effectType = effect,
        itemName = name,
        unitString = SysString.GetCommon(CommonId.UnitPiece),
        typeString = SysString.GetItemTypeString(effect),
        count = count,
    };

    /// <summary>
    /// Gems and LP or SP items go straight to the question. For EXP the player picks a number only
    /// when holding two or more; with one there is nothing to choose.
    /// </summary>
    private void inConfirmUse()
    {
        if (m_item.recoverType == Sys.RecoverType.Diamond)
            inConfirmDiamond();
        else if (m_item.effectType != Sys.ItemEffectType.EXP)
            inConfirmItem();
        else if (m_item.haveNum < 2)
            inConfirmEXPItem(DefaultItemCount);
        else
            inInputCountEXPItem();
    }

    private void inConfirmItem()
    {
        // LP turns the item's percentage into points, and the other items count SP: three of item
        // 6 give 3, one of item 7 gives 5.
        var amount = m_item.effectType == Sys.ItemEffectType.LP ? LpOf(m_item.value) : IsTin(m_item.ID) ? 5 : m_item.count;
        inSimpleNePo(DialogId.Di_Dialog_Recov_Title02_01, Offer(amount));
    }

    private void inConfirmDiamond()
    {
        // Gems that fill SP exactly get a text without an amount: with 3 of 5 SP, 2 gems do so,
        // while 1 gem names its 1 point. For LP the amount named is the whole maximum, however
        // many gems are used.
        var isSp = m_item.effectType == Sys.ItemEffectType.SP;
        inSimpleNePo(DialogId.Di_Dialog_Recov_Title02_02, isSp && AppUser.Sp + m_item.count == AppUser.SpMax
            ? ShopText.Of(DialogId.Di_Dialog_Recov_Text02_02, m_item.itemName, m_item.count, m_item.unitString, m_item.typeString)
            : Offer(isSp ? m_item.count : AppUser.LpMax));
    }

    private string Offer(int amount) => ShopText.Of(
        DialogId.Di_Dialog_Recov_Text02_01, m_item.itemName, m_item.count, m_item.unitString, m_item.typeString, amount);

    private void inInputCountEXPItem() => m_dialogInputCount.In();

    /// <summary>
    /// Builds up to three lines: how many ranks are gained, a further one for more than one rank,
    /// and one for using up the stock. Two ranks from 10 of 10 items give all three, one rank from
    /// 4 of 10 only the first.
    /// </summary>
    private string CountWarnings(int count)
    {
        var rankUps = SysUser.GetRankUpNum(m_item.value * count);
        List<string> lines = [];
        if (rankUps > 0)
            lines.Add(ShopText.Of(DialogId.Di_Dialog_Exp_Text06, rankUps));
        if (rankUps > 1)
            lines.Add(ShopText.Of(DialogId.Di_Dialog_Exp_Text07));
        if (count >= m_item.haveNum)
            lines.Add(ShopText.Of(DialogId.Di_Dialog_Exp_Text08));
        return StringUtil.GetLineText(lines, m_kCountErrorTextRowLength);
    }

    private void inConfirmEXPItem(int count)
    {
        // Stored in the item, because the request sends the item and not this parameter.
        m_item.count = count;
        var exp = m_item.value * count;
        // Without a rank-up this part of the text stays empty.
        var rankUp = SysUser.GetRankUpNum(exp) is > 0 and var ranks ? ShopText.Of(DialogId.Di_Rankup_Text, ranks) : "";
        inSimpleNePo(DialogId.Di_Dialog_Exp_Title01, ShopText.Of(
            DialogId.Di_Dialog_Exp_Text02, m_item.itemName, count + m_item.unitString, SysString.GetCommon(CommonId.GetExp), exp,
            rankUp));
    }

    private void inSimpleNePo(DialogId title, string text) => uiDialogSimpleNePo.In(title, text, lastCheck);

    // Doing it -------------------------------------------------------------------------------------------------------

    private void lastCheck()
    {
        // Tested again after the question, for points and gems may have changed since the row was
        // drawn.
        if (isErrorCheck())
            return;
        switch (m_item.effectType)
        {
            case Sys.ItemEffectType.LP:
                SysRequestRecover.Lp(m_item, Answered);
                break;
            case Sys.ItemEffectType.SP:
                SysRequestRecover.Sp(m_item, Answered);
                break;
            // Event points and rank are noted before the request goes out, since they can't be
            // told from the new values once the answer has come.
            default:
                (m_event_point_before, LastRank) = (SysUser.GetPetitEventPoint(), AppUser.Rank);
                SysRequestRecover.Exp(m_item, Answered);
                break;
        }
    }

    /// <summary>
    /// Full points are tested before gems, so that a full player isn't offered more gems. On true
    /// the question is already closing and its follow-up opens afterwards, so the caller just
    /// stops.
    /// </summary>
    private bool isErrorCheck()
    {
        if (IsFull)
            uiDialogSimpleNePo.Out(inFull);
        else if (m_item.recoverType == Sys.RecoverType.Diamond && SysUser.DiamondCount < m_item.count)
            uiDialogSimpleNePo.Out(inLackJewel);
        else
            return false;
        return true;
    }

    private void Answered(enStatusCode status)
    {
        // An EXP refusal has no notice of its own and goes to the network error. The same goes for
        // NotEnoughTipPoint with SP, while LP shows InError for it.
        var effect = m_item.effectType;
        Action? notice = status switch
        {
            _ when effect == Sys.ItemEffectType.EXP => null,
            enStatusCode.ConsumeLimit => inTimeOut,
            enStatusCode.UpperLimit => inFull,
            enStatusCode.NotEnoughTipPoint when effect == Sys.ItemEffectType.LP => InError,
            _ => null,
        };
        if (status == enStatusCode.OK)
            response();
        else if (notice is not null)
            uiDialogSimpleNePo.Out(notice);
        else
            DialogNetworkError.OpenTop(status);
    }

    private void response()
    {
        (m_event_point_after, HasRefilled) = (SysUser.GetPetitEventPoint(), true);
        // Redrawn at once, if the menu is there, so that it doesn't go on showing the old points.
        StaticMenu.Instance?.Refresh();
        // Closes in order: the question, then the list, then the result opens. HasRefilled is
        // already true by the time the list's own callbacks run.
        uiDialogSimpleNePo.Out(() => CloseList(m_item.effectType == Sys.ItemEffectType.EXP ? inResultEXP : inResultLPSP));
    }

    /// <summary>Closes the dialog that offered the act, if one did.</summary>
    private void CloseList(Action next)
    {
        // The LP or EXP dialog goes before the SP one, and its Out also clears the reference here.
        // With no list open the next step runs at once.
        if ((BaseDialog.OrNone() ?? (UIDialog?)BaseDialogSP.OrNone()) is { } list)
            list.Out(_ => next());
        else
            next();
    }

    /// <summary>
    /// The callback stays set, so a second act from the same place runs it again.
    /// </summary>
    private void Finish() => OnRefreshCallBack?.Invoke();

    // What stands in the way -----------------------------------------------------------------------------------------

    private void inFull() => inSimpleMi(ShopText.Of(DialogId.Di_Dialog_Recov_Text07, m_item.typeString));

    private void inTimeOut() => inSimpleMi(ShopText.Of(DialogId.Di_Dialog_Recov_Text06, m_item.itemName));

    public void InError() => inSimpleMi(
        "[323232FF]This item's usage is currently being restricted.\n"
        + "It'll become usable after maintenance for Daylight Savings Time is completed.");

    /// <summary>
    /// Closing the notice ends the act too, so the refresh callback also runs when nothing was
    /// refilled.
    /// </summary>
    private void inSimpleMi(string text) => uiDialogSimpleMi.In(ShopText.Of(DialogId.Di_Dialog_Recov_Title04), text, Finish);

    private void inLackJewel() => uiDialogSimpleNePo.OfferGems(() =>
    {
        // Asked when the offer is taken up, not when it is made. The list closes first, then the
        // shop opens.
        if (Alive(BaseDialog) || Alive(BaseDialogSP))
            CloseList(InBuyJewel);
    });
}
