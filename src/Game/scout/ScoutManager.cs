using Cmn = K7.Game.FixedStringAppStringCmn.ID;
using Consume = K7.Game.Sys.ScoutConsumeType;
using Screen = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

/// <summary>What the player can pay with on the tryouts' top screen, and the exchange of medals for a chosen card.</summary>
public sealed partial class ScoutManager : Component
{
    /// <summary>The first of the four birthday medals.</summary>
    public const int SpringMedalId = 51;

    private const string Tag = AppSceneScout.TagName;

    private static readonly PerGame<ScoutManager?> s_instance = new();

    // Counted when the screen opens.
    public int premiumMedal, choiceMedal, revaivalMedalSSR, revaivalMedalSR, revaivalMedalR;
    public int springBdRevaivalMedal, summerBdRevaivalMedal, autumnBdRevaivalMedal, winterBdRevaivalMedal;

    private readonly KeptDialog<UIDialogSimple> _notEnough = ScoutDialogManager.NotEnoughDialog();
    private UIDialogBuyAndSellSet? _buySellDialog;

    public enum ResultBtnType
    {
        okOnly = 1,
        all,
    }

    public static ScoutManager instance => s_instance.Value!;

    public static int DiamondPurchase => SysUser.Instance.u_status!.diamond_purchase;

    public static int DiamondFree => SysUser.Instance.u_status!.diamond_free;

    public static int FriendPoint => SysUser.Instance.u_status!.friend_point;

    /// <summary>Where the panels show the paid gems.</summary>
    public List<Label> purchaseDiaLabels { get; } = [];

    /// <summary>How many the player has of the item that a scout takes.</summary>
    public static int Held(MScoutObject scout) => scout.ticket_item_id1 is { } itemId ? SysUser.GetItemNum(itemId) : 0;

    public static void ScoutResultCommunication(int id_, int type_, int btnType_, int cardId_, int itemId_) =>
        SysRequestScout.Change(id_, cardId_, itemId_, ScoutAPIManager.Route(
            () => AppSceneManager.Next(Screen.Scout_Game,
                new(AppSceneScoutMain.m_kKeyScoutId, id_), new(AppSceneScoutMain.m_kKeyScoutConsumeType, type_),
                new("scoutBtnType", btnType_),
                new(AppSceneScoutMain.m_kKeyItemEventInfo, SysRequest.Store.ScoutChange?.body?.scout)),
            () => instance._notEnough.In()));

    public void OnStart()
    {
        premiumMedal = SysUser.GetItemNum(11);
        choiceMedal = SysUser.GetItemNum(12);
        revaivalMedalR = SysUser.GetItemNum(38);
        revaivalMedalSR = SysUser.GetItemNum(39);
        revaivalMedalSSR = SysUser.GetItemNum(40);
        springBdRevaivalMedal = SysUser.GetItemNum(SpringMedalId);
        summerBdRevaivalMedal = SysUser.GetItemNum(SpringMedalId + 1);
        autumnBdRevaivalMedal = SysUser.GetItemNum(SpringMedalId + 2);
        winterBdRevaivalMedal = SysUser.GetItemNum(SpringMedalId + 3);
    }

    public void purchaseDiaLabelUpdate() => purchaseDiaLabels.ForEach(label => label.Write(ScoutTexts.Number(DiamondPurchase)));

    public int BirthdayMedals(int? itemId) => (itemId - SpringMedalId) switch
    {
        0 => springBdRevaivalMedal,
        1 => summerBdRevaivalMedal,
        2 => autumnBdRevaivalMedal,
        3 => winterBdRevaivalMedal,
        _ => 0,
    };

    /// <summary>Asks whether medals shall be given for the card.</summary>
    public void ScoutDialog(
        string title_, string text_, int scoutId_, Sys.ScoutType scoutType_, Consume consumeType_, ResultBtnType scoutBtnType_,
        int choiceScoutCardId_)
    {
        var scout = SysMaster.GetScoutObject(scoutId_)!;
        var rarity = SysMaster.GetCardObject(choiceScoutCardId_)?.rarity ?? 0;
        var (held, cost, itemId) = (scoutType_, (Sys.Rarity)rarity) switch
        {
            (Sys.ScoutType.Revival, Sys.Rarity.R) => (revaivalMedalR, scout.ticket_consume_num1, scout.ticket_item_id1),
            (Sys.ScoutType.Revival, Sys.Rarity.SR) => (revaivalMedalSR, scout.ticket_consume_num2, scout.ticket_item_id2),
            (Sys.ScoutType.Revival, Sys.Rarity.SSR) => (revaivalMedalSSR, scout.ticket_consume_num3, scout.ticket_item_id3),
            (Sys.ScoutType.Revival, _) => (0, 0, 0),
            (Sys.ScoutType.RevivalBD, _) =>
                (BirthdayMedals(scout.ticket_item_id1), scout.ticket_consume_num1, scout.ticket_item_id1),
            _ => (Held(scout), scout.ticket_consume_num1, scout.ticket_item_id1),
        };
        var left = held - (cost ?? 0);
        UIDialog dialog = null!;
        dialog = UIDialogManager.Create(
            UIDialog.Window.Middle, UIDialog.Icon.Caution, title_,
            scoutType_ == Sys.ScoutType.Choice
                ? AppSceneScout.Folder + "DialogContM_ConfirmMedal"
                : AppSceneScout.PathReveivalConfirm,
            UIDialog.Button.S_Ne_Po, SysString.Cancel, _ => dialog.Out(_ => dialog.Object.Destroy()),
            left < 0 ? ScoutTexts.Of(Cmn.BuyDiamond) : SysString.OK, _ => Confirm(), App.UI.Fore, Tag);

        var content = dialog.ui!.GetComponent<DialogContMConfirmMedal>()!;
        content.Show(text_, held, left);
        if (content is not DialogContMConfirmMedal2 revival)
            content.ctrlLabelSMedal.Write(ScoutTexts.ItemName(itemId));
        else if (scoutType_ == Sys.ScoutType.Revival)
            revival.ShowRarity(rarity);
        else
            revival.ShowSeason(itemId);
        dialog.In();

        void Confirm()
        {
            if (left >= 0)
                ScoutResultCommunication(scoutId_, (int)consumeType_, (int)scoutBtnType_, choiceScoutCardId_, itemId ?? 0);
            else
                dialog.Out(_ => OfferSets(dialog.Object));
        }
    }

    protected override void Wake()
    {
        if (!Alive(s_instance.Value))
            s_instance.Value = this;
    }

    private void OfferSets(SceneObject confirmation)
    {
        if (Alive(_buySellDialog))
            _buySellDialog.In();
        else
            SysRequestShopSet.getShopList(() =>
                (_buySellDialog = UIDialogManager.CreateBuySell(Bought, null, App.UI.Front, Tag)).In());
        confirmation.Destroy();

        void Bought()
        {
            StaticMenu.Instance?.Refresh();
            purchaseDiaLabelUpdate();
        }
    }
}
