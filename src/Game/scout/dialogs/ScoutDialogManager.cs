using Cmn = K7.Game.FixedStringAppStringCmn.ID;
using Consume = K7.Game.Sys.ScoutConsumeType;
using Sc = K7.Game.FixedStringAppStringScout.ID;

namespace K7.Game;

/// <summary>Asks before a draw, and tells what it brought besides its cards.</summary>
public sealed class ScoutDialogManager : MonoSingleton<ScoutDialogManager>
{
    public const int kSoutPlayNumOne = 1;
    public const int kSoutPlayNumTen = 10;
    public const string PathChoiceMedal = "Img/Item01/Item01_012.png";

    private const string Tag = AppSceneScout.TagName;

    /// <summary>
    /// So much taller is the question than others: its OK then stands below the button that asked it, where a second click would
    /// pay.
    /// </summary>
    private const float RoomAbovePrice = 70;

    private const CommonDialogButton.Position Right = CommonDialogButton.Position.Right;

    private readonly KeptDialog<UIDialog> _jewel = new(() => Confirmation(AppSceneScout.kDialogConfirmScoutJewel, Tag));
    private readonly KeptDialog<UIDialog> _medal = new(() => Confirmation(AppSceneScout.kDialogConfirmScoutMedal, Tag));
    private readonly KeptDialog<UIDialog> _free = new(() => Confirmation("Prefab/UI/Dialog/DialogContM_Text.prefab", Tag));
    private readonly KeptDialog<UIDialogSimple> _notEnough = NotEnoughDialog();
    private UIDialogBuy? _buy;
    private Action? _diamondRefresh;

    /// <summary>The sentence of a free draw with its bonus; without one, <paramref name="text"/>.</summary>
    public static string getBonusTextFree(string text, ItemEventInfoRootObject? itemEventInfoRootObject, int playNum) =>
        ScoutTexts.FirstItem(itemEventInfoRootObject) is { } bonus
            ? ScoutTexts.Of(Sc.Sc_Dialog_Text15, playNum, ScoutTexts.ItemName(bonus.option_id), bonus.num, SysString.UnitSheet)
            : text;

    public static void requestScoutPlayOk(int scoutId, Consume consumeType)
    {
        var reply = SysRequest.Store.ScoutPlay!.body!;
        if (reply.ticket is not null)
            getChoiceMedalDialog(scoutId, consumeType);
        else if (reply.bonus?.item_event_info is { } bonus && Array.Exists(bonus, IsPoints))
            inAnnivPointDialog(scoutId, consumeType, bonus);
        else
            HandOff(scoutId, consumeType);
    }

    public static void getChoiceMedalDialog(int scoutId, Consume consumeType)
    {
        var medal = ScoutTexts.ItemName(SysMaster.GetScoutObject(scoutId)?.ticket_item_id1);
        UIDialog dialog = null!;
        dialog = UIDialogManager.Create(
            UIDialog.Window.Middle, UIDialog.Icon.Reward, ScoutTexts.Of(Sc.Sc_Dialog_Title02),
            "Prefab/UI/Dialog/DialogContM_Reward_Msg.prefab", UIDialog.Button.L_Po, SysString.OK,
            _ => dialog.Out(_ => HandOff(scoutId, consumeType)), App.UI.Front, Tag);
        var content = dialog.ui!.GetComponent<UIDialogRewardItem>()!;
        content.label?.Write(ScoutTexts.Of(Sc.Sc_Dialog_Text03, medal));
        content.labelItem.Write($"[323232FF]{medal}[FF0099FF]{ScoutTexts.Of(Cmn.NumSheet, 1)}");
        dialog.Celebrate(new Win { Picture = PathChoiceMedal, Size = Vector2.One });
        dialog.In();
    }

    public static void inAnnivPointDialog(int scoutId, Consume consumeType, ItemEventInfoObject[]? itemEventInfo)
    {
        if (itemEventInfo?.FirstOrDefault(IsPoints) is not { } points)
        {
            App.AssertFatal("応援/軌跡ポイント獲得ダイアログ itemEventInfoの値がおかしい");
            return;
        }
        var (title, name) = WordsFor(points);
        UIDialog dialog = null!;
        dialog = UIDialogManager.Create(
            UIDialog.Window.Small, UIDialog.Icon.Reward, title, "Prefab/UI/Dialog/DialogContS_Text.prefab",
            UIDialog.Button.L_Mi, SysString.Close, _ => dialog.Out(_ => HandOff(scoutId, consumeType)), App.UI.Front, Tag);
        dialog.SetText(ScoutTexts.Points(name, points.num));
        dialog.ShowGoods(new Sys.RewardItem(points.type, points.num, null));
        dialog.In();
    }

    public void InDialogScoutJewel(int playNum, MScoutObject mScoutObject, Consume consumeType, Action? diamondRefresh)
    {
        var dialog = _jewel.Dialog;
        var content = dialog.ui!.GetComponent<DialogConfirmScoutJewel>()!;
        content.Initialize(playNum, mScoutObject, consumeType);
        dialog.button.SetLabel(Right, content.canPlay ? SysString.OK : ScoutTexts.Of(Cmn.BuyDiamond));
        if (content.canPlay)
        {
            Ask(dialog, mScoutObject, consumeType);
            return;
        }
        _diamondRefresh = diamondRefresh;
        dialog.button.SetDelegate(Right, () => dialog.Out(_ => OfferGems()));
        dialog.In();
    }

    public void InDialogScoutMedal(int playNum, MScoutObject mScoutObject)
    {
        _medal.Dialog.ui!.GetComponent<DialogConfirmScoutMedal>()!.Initialize(playNum, mScoutObject, Consume.Item);
        Ask(_medal.Dialog, mScoutObject, Consume.Item);
    }

    public void ScoutFreeDialog(MScoutObject mScoutObject, Consume consumeType, int playNum)
    {
        var bonus = consumeType switch
        {
            Consume.FreeContinuous => mScoutObject.bonus_continuously,
            Consume.FreeSingle => mScoutObject.bonus_once,
            _ => null,
        };
        _free.Dialog.SetText(getBonusTextFree(ScoutTexts.Of(Sc.Sc_Dialog_Text08, playNum), bonus, playNum));
        Ask(_free.Dialog, mScoutObject, consumeType);
    }

    public void InHaveNotEnoughItemDialog(enStatusCode statusCode)
    {
        _notEnough.Dialog.Text = SysString.GetErrorNetWork(statusCode);
        _notEnough.In();
    }

    /// <summary>The question before a draw. What its right button does is bound at each opening.</summary>
    internal static UIDialog Confirmation(string content, string tag)
    {
        UIDialog dialog = null!;
        dialog = UIDialogManager.Create(
            UIDialog.Window.Middle, UIDialog.Icon.Caution, ScoutTexts.Of(Sc.Sc_Dialog_Title01), content, UIDialog.Button.S_Ne_Po,
            SysString.Cancel, _ => dialog.Out(), SysString.OK, _ => { }, App.UI.Fore, tag);
        dialog.window.Shorten(-RoomAbovePrice);
        return dialog;
    }

    internal static KeptDialog<UIDialogSimple> NotEnoughDialog()
    {
        KeptDialog<UIDialogSimple> kept = null!;
        return kept = new(() => UIDialogManager.CreateSimple_Mi(
            UIDialog.Icon.Caution, ScoutTexts.Of(Cmn.Error), SysString.GetErrorNetWork(enStatusCode.NotEnoughItem),
            SysString.Close, _ => kept.Out(), App.UI.Overlay, Tag));
    }

    private static void Ask(UIDialog dialog, MScoutObject scout, Consume consumeType)
    {
        dialog.button.SetDelegate(Right, () => ScoutAPIManager.RequestScoutPlay(
            scout.scout_id, consumeType, () => dialog.Out(_ => requestScoutPlayOk(scout.scout_id, consumeType))));
        dialog.In();
    }

    /// <summary>Whether a bonus is points for a vote or an anniversary, which the player is told of.</summary>
    public static bool IsPoints(ItemEventInfoObject good) =>
        (Sys.ItemType)good.type is Sys.ItemType.VotePoint or Sys.ItemType.TrackPoint;

    /// <summary>The title of the dialog that tells of such points, and their name.</summary>
    public static (string Title, string Name) WordsFor(ItemEventInfoObject points) => points.type == (int)Sys.ItemType.VotePoint
        ? (ScoutTexts.Of(Sc.Sc_Dialog_Title07), ScoutTexts.Of(Cmn.YellPt_01))
        : (ScoutTexts.Of(Sc.Sc_Dialog_Title08), ScoutTexts.Of(Cmn.TrackPt_01));

    private static void HandOff(int scoutId, Consume consumeType) =>
        AppSceneScoutMain.SceneNext(scoutId, consumeType, AppSceneScoutMain.kSceneNextType.ScoutPlay);

    private void OfferGems()
    {
        _buy = _buy.OrNone() ?? UIDialogManager.CreateBuy(Bought, App.UI.Front, Tag);
        _buy.In();

        void Bought()
        {
            _diamondRefresh?.Invoke();
            StaticMenu.Instance?.Refresh();
        }
    }
}
