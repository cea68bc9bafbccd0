/*
 * Shows the result of a draw and offers the next step. coResult builds the result dialog and a
 * hidden question for another draw; inResultDialog first plays the belt if a card is promised,
 * then brings the dialog in. From there Leave returns to the scout's panel, while DrawAgain sends
 * a new request through apiRequest and wakes the scene again with its answer. Scene carries the
 * scout, the way of paying and the results between these steps, so ScoutConsumeType has to be set
 * before the request.
 */
using System.Collections;
using Cmn = K7.Game.FixedStringAppStringCmn.ID;
using Consume = K7.Game.Sys.ScoutConsumeType;
using Sc = K7.Game.FixedStringAppStringScout.ID;
using Screen = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

// After the finale: who came, and the way on, which may be another draw.
public sealed partial class ScoutMainManager
{
    /// <summary>
    /// One belt per rarity, made when first needed and reused with another card's texture.
    /// </summary>
    private readonly Dictionary<Sys.Rarity, ScoutMainDecisionBeltMain> m_decisionBelts = [];
    private UIDialog m_appDialogResult = null!;
    private UIDialog m_appDialogScoutRetry = null!;

    private MScoutObject? Scout => SysMaster.GetScoutObject(Scene.ScoutId);

    /// <summary>
    /// Paid-gem and free draws end with OK alone, even on a scout that could be drawn again for
    /// gems.
    /// </summary>
    private bool CanDrawAgain => Scene.ScoutType switch
    {
        Sys.ScoutType.Friend => true,
        Sys.ScoutType.Premium or Sys.ScoutType.Decision or Sys.ScoutType.Event =>
            Scene.ScoutConsumeType is Consume.DiamondSingle or Consume.DiamondContinuous,
        _ => false,
    };

    private static int m_userFriendPoint => ScoutManager.FriendPoint;

    private static long m_userDiamond => SysUser.DiamondCount;

    private static Api.Scout.Play.Response.Root? m_scoutPlay => SysRequest.Store.ScoutPlay;

    /// <summary>
    /// ScoutItemNormal's tutorial draw stores this step before it comes here.
    /// </summary>
    private static bool IsTutorial => SysRequestTutorial.GetMainTutorialID() == (int)TutorialMainDef.ID.Scout_Navi_Before;

    public static string getRewardItem(ItemEventInfoObject itemEventInfoObject) => SysString.GetRewardItem(
        itemEventInfoObject.type, itemEventInfoObject.option_id, SysString.CardNameType.Default, SysString.TitleNameType.TwoLine);

    public static string getRewardUnit(ItemEventInfoObject itemEventInfoObject) =>
        SysString.GetRewardUnit(itemEventInfoObject.type, itemEventInfoObject.option_id);

    public static string getLetterLabel(int? consumeNum, int consumeCount, ItemEventInfoObject itemEventInfoObject) =>
        ScoutTexts.Of(Sc.Sc_Dialog_Text13, SysString.Diamond, consumeNum, SysString.UnitPiece, consumeCount,
            getRewardItem(itemEventInfoObject), itemEventInfoObject.num, getRewardUnit(itemEventInfoObject));

    private IEnumerator coResult()
    {
        const string Content = AppSceneScoutMain.UiFolder + "DialogContW_ScoutResult.prefab";
        Prompt.Collider!.Enabled = true;
        yield return Wait.Seconds(0.5);

        // Made ahead and kept off until DrawAgain fills it with text and price.
        m_appDialogScoutRetry = ScoutDialogManager.Confirmation(AppSceneScout.Folder + "DialogContM_ConfirmScout.prefab", Tag);
        m_appDialogScoutRetry.Object.SetActive(false);
        var title = ScoutTexts.Of(Sc.Sc_Dialog_Title05);
        m_appDialogResult = CanDrawAgain
            ? UIDialogManager.Create(UIDialog.Window.Wide, UIDialog.Icon.None, title, Content, UIDialog.Button.S_Mi_Mi_Po,
                ScoutTexts.Of(Sc.Sc_Select_One), _ => DrawAgain(Consume.DiamondSingle, Scout?.consume_once, 1),
                ScoutTexts.Of(Sc.Sc_Select_Ten), _ => DrawAgain(Consume.DiamondContinuous, Scout?.consume_continuously, 10),
                SysString.OK, _ => Leave(), App.UI.Front, Tag)
            : UIDialogManager.Create(UIDialog.Window.Wide, UIDialog.Icon.None, title, Content, UIDialog.Button.S_Mi,
                SysString.OK, _ => Leave(), App.UI.Front, Tag);
        inResultDialog();

        // The number of draws by which the bonus letter is looked up, 1 or 10; ways of paying that
        // aren't listed look up 0.
        var letterFor = Scene.ScoutConsumeType switch
        {
            Consume.DiamondPurchase when Scene.ScoutType == Sys.ScoutType.Compensation => 1,
            Consume.DiamondSingle or Consume.FreeSingle => 1,
            Consume.DiamondContinuous or Consume.FreeContinuous => 10,
            _ => 0,
        };
        var result = m_appDialogResult.ui!.GetComponent<ScoutResultMain>()!;
        result.Friends = Scene.ScoutType == Sys.ScoutType.Friend ? Scout : null;
        result.Setup(
            Scene.resultCardInfoList, Scene.ItemEventInfo?.over_flag == 1,
            SysMaster.GetScoutBonusLetterInfo(Scene.ScoutId, letterFor));
    }

    private void inResultDialog()
    {
        if (Scene.Disicion_card_id is { } promised)
            inDicisionBelt(promised, Show);
        else
            Show();

        void Show()
        {
            // Matches the choice of buttons in coResult: without the two draw buttons there is
            // nothing to switch on.
            if (CanDrawAgain)
            {
                OfferMore(CommonDialogButton.Position.Left, Scout?.consume_once);
                OfferMore(CommonDialogButton.Position.Center, Scout?.consume_continuously);
            }
            m_appDialogResult.In(_ =>
            {
                if (IsTutorial)
                    TutorialMainManager.Instance?.InCursor(TutorialMainDef.CursorType.ScoutResult);
            });
        }
    }

    /// <summary>Where gems fall short, the question behind the button leads to the shop. Nobody asks before friends come.</summary>
    private void OfferMore(CommonDialogButton.Position position, int? cost)
    {
        // With 150 points and a cost of 200 the button is off. An unknown cost makes the
        // comparison false and leaves it on.
        if (Scene.ScoutType == Sys.ScoutType.Friend && m_userFriendPoint < cost)
            m_appDialogResult.button.Enable(position, false);
        else
            m_appDialogResult.button.EnableLater(position);
    }

    private void inDicisionBelt(int card_id, Action onEnd)
    {
        var rarity = (Sys.Rarity)(SysMaster.GetCardObject(card_id)?.rarity ?? 0);
        // Only these three rarities get a belt; for others the result follows at once.
        if (rarity is not (Sys.Rarity.R or Sys.Rarity.SR or Sys.Rarity.SSR))
        {
            onEnd();
            return;
        }
        if (!m_decisionBelts.TryGetValue(rarity, out var belt))
            m_decisionBelts[rarity] = belt =
                AppUIManager.CreateInstancePanel(AppSceneScoutMain.BeltPath(rarity), Tag)
                    .GetComponent<ScoutMainDecisionBeltMain>()!;
        belt.SetTexture(card_id);
        // The belt comes in, then the prompt. A touch sends both out, and onEnd waits for the belt
        // alone.
        belt.In(() => inTouchScreen(() =>
        {
            outTouchScreen(null);
            belt.Out(onEnd);
        }));
    }

    private void inTouchScreen(Action onClick)
    {
        // The collider stays off until the prompt is in and has its action, so an early touch does
        // nothing.
        Prompt.Collider!.Enabled = false;
        Prompt.In(_ =>
        {
            Prompt.SetDelegate(onClick);
            Prompt.Collider.Enabled = true;
        });
    }

    private void outTouchScreen(Action? onEnd)
    {
        AppBasicCueSheet.ClickPlay();
        // Taken off before the prompt leaves, so a second touch can't run the action again.
        Prompt.SetDelegate(null);
        Prompt.Out(_ => onEnd?.Invoke());
    }

    private void Leave()
    {
        if (IsTutorial)
        {
            // Nothing waits for this answer; the dialog closes meanwhile.
            SysRequestTutorial.SetMainTutorialID((int)TutorialMainDef.ID.Scout_Navi_Before, _ => { });
            TutorialMainManager.Instance?.OffFilter();
        }
        Close(m_appDialogResult, BackToPanel);
    }

    private void BackToPanel() =>
        AppSceneManager.Next(Screen.Scout_Premium, new KeyValuePair<string, object?>(AppSceneScout.KeyScoutId, Scene.ScoutId));

    /// <summary>Friends come without a question. Where gems fall short, the question leads to the shop.</summary>
    private void DrawAgain(Consume consumeType, int? cost, int count)
    {
        if (Scene.ScoutType == Sys.ScoutType.Friend)
        {
            // apiRequest reads it from the scene, so it has to be set first.
            Scene.ScoutConsumeType = consumeType;
            apiRequest(next => Close(m_appDialogResult, next));
            return;
        }
        // Without at least one bonus item the text names only the price and the count.
        var letter = SysMaster.GetScoutBonusLetterInfo(Scene.ScoutId, count);
        var text = letter.num < 1
            ? ScoutTexts.Of(Sc.Sc_Dialog_Text01, SysString.Diamond, cost, SysString.UnitPiece, count)
            : getLetterLabel(cost, count, letter);
        // An unknown cost compares as false, so it leads to the shop too.
        var canPay = m_userDiamond >= cost;
        if (canPay)
            Scene.ScoutConsumeType = consumeType;
        m_appDialogScoutRetry.ui!.GetComponent<DialogContMConfirmScout>()!.Show(text, m_userDiamond, cost, canPay);
        m_appDialogScoutRetry.button.SetLabel(CommonDialogButton.Position.Right,
            canPay ? SysString.OK : ScoutTexts.Of(Cmn.BuyDiamond));
        // The right button is set up anew at each question, since the same dialog serves both
        // outcomes: with 30 gems and a cost of 50 it goes to the shop, with 80 it draws.
        m_appDialogScoutRetry.button.SetDelegate(CommonDialogButton.Position.Right,
            canPay ? () => apiRequest(CloseBoth) : () => CloseBoth(() => AppSceneManager.Next(Screen.Menu_Shop_Top)));
        m_appDialogScoutRetry.In();

        // The question closes first, then the result; next runs only when both have gone out.
        void CloseBoth(Action next) => Close(m_appDialogScoutRetry, () => Close(m_appDialogResult, next));
    }

    /// <param name="action_">Is handed what presents the new draw.</param>
    private void apiRequest(Action<Action> action_) =>
        SysRequestScout.Play(Scene.ScoutId, (int)Scene.ScoutConsumeType, ScoutAPIManager.Route(
            () => action_(() =>
            {
                // Runs after the dialogs have closed; the new answer must be in Scene before
                // ReAwake runs.
                Scene.ItemEventInfo = m_scoutPlay?.body?.scout;
                Scene.ReAwake();
            }),
            () => UIDialogManager.CreateError(
                SysString.GetErrorNetWork(enStatusCode.NotEnoughItem), BackToPanel, App.UI.Overlay, Tag).In()));

    private static void Close(UIDialog dialog, Action next) => dialog.Out(_ =>
    {
        // The dialog is gone after this, so the field that held it is of no use until coResult
        // makes a new one.
        dialog.Object.Destroy();
        next();
    });
}
