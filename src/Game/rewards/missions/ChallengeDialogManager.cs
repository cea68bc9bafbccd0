/*
 * Owns the dialog about one mission, the one for a limited time that is over, and the receipt
 * after a claim. Static methods find the current instance, so callers need no reference, and
 * without the screen those calls show nothing. The info dialog is reused, so the mission it stands
 * for is kept in Type and TaskId, and the receipt's follow-up in m_afterReceipt. inClearDialog
 * uses none of this and builds a new dialog on each call.
 */
using static K7.Game.FixedStringAppStringChallenge.ID;
using ChallengeType = K7.Game.AppSceneChallenge.ChallengeType;

namespace K7.Game;

/// <summary>The dialogs of the missions' screen, and the notice of a cleared mission, which needs no screen.</summary>
public sealed class ChallengeDialogManager : MonoSingleton<ChallengeDialogManager>
{
    private static readonly PerGame<ChallengeType> s_type = new();
    private static readonly PerGame<int> s_taskId = new();

    private const string Tag = AppSceneChallenge.TagName;
    private const string PathNotice = "Prefab/UI/Dialog/DialogContM_Reward_Msg";

    private readonly KeptDialog<UIDialog> m_infoDialog;
    private readonly KeptDialog<UIDialogSimple> m_dialogCloseLimit;
    /// <summary>
    /// The receipt is built once and reads this only when it closes, so each showing can have its
    /// own follow-up. It must be set before the receipt is shown; null means none.
    /// </summary>
    private Action? m_afterReceipt;

    public ChallengeDialogManager()
    {
        // The buttons read Type and TaskId when pressed, so the kept dialog leads to the mission
        // asked about last. The jump waits until the dialog and then the screen have gone out.
        m_infoDialog = new(() => UIDialogManager.Create(
            UIDialog.Window.Middle, UIDialog.Icon.None, SysString.GetChallenge(Ch_Dialog_Title02), AppSceneChallenge.PathInfo,
            UIDialog.Button.S_Mi_Po, SysString.Close, _ => m_infoDialog!.Out(), SysString.GetChallenge(Ch_Btn_Challenge),
            _ => m_infoDialog!.Out(() => AppSceneChallenge.EndScreen(() => ChallengeUtil.Jump(Type, TaskId))),
            App.UI.Front, Tag));
        m_dialogCloseLimit = new(() => UIDialogManager.CreateSimple_Close(
            UIDialog.Icon.Caution, SysString.GetChallenge(Ch_Dialog_Title03), SysString.GetChallenge(Ch_Dialog_Text05),
            _ => m_dialogCloseLimit!.Out(), App.UI.Front, Tag));
    }

    // The mission that was last asked about.
    public static ChallengeType Type { get => s_type.Value; set => s_type.Value = value; }
    public static int TaskId { get => s_taskId.Value; set => s_taskId.Value = value; }

    /// <summary>
    /// Built on first use. Its second action leaves for the present list once the screen has ended.
    /// </summary>
    private RewardReceipt Receipt => field ??= new(
        SysString.GetChallenge(Ch_Dialog_Title01), Tag, () => m_afterReceipt?.Invoke(),
        () => AppSceneChallenge.EndScreen(() => AppSceneManager.Next(AppScreen.ScreenType.Mypage_Pressent_List)));

    /// <param name="finishDel">Isn't used.</param>
    public static void DialogInfoCreateIn(ChallengeType type, int task_id, Action? finishDel)
    {
        if (Instance is not { } manager)
            return;
        (Type, TaskId) = (type, task_id);
        // Filled before it comes in, or it would show the mission asked about before.
        manager.m_infoDialog.Dialog.ui!.GetComponent<ChallengeDialogInfo>()!.Setup(type, task_id);
        manager.m_infoDialog.In();
        // The button is hidden if the mission has no link, asks for all the others, or is the
        // weekly login. Kind is checked because 1 is another task on other tabs. If no mission is
        // found, the button stays.
        initTab(ChallengeMission.Find(type, task_id) is { Link: null } or { AsksForAll: true }
            or { Kind: ChallengeType.Weekly, TaskType: (int)AppSceneChallenge.WeeklyType.Login });
    }

    /// <summary>Hides "Let's Go" for a mission that leads nowhere.</summary>
    public static void initTab(bool isCrear) =>
        Instance?.m_infoDialog.Dialog.button.Hide(CommonDialogButton.Position.Right, isCrear);

    public static void InCloseLimit() => Instance?.m_dialogCloseLimit.In();

    public static void inRewardDialog(ChallengeType type, int task_id) => inRewardDialog(type, [task_id]);

    public static void inRewardDialog(ChallengeType type, List<int> receiveIDList)
    {
        var rewards = ChallengeUtil.getRewardList(type, receiveIDList);
        AppSceneChallenge.Refresh(type);
        // Only a single reward is named in the text. Any other count, none included, takes the
        // summary, which is also told whether track points are among them.
        if (rewards is [var one])
            DialogReceiveOneCreateIn(
                RewardWords.Fill(SysString.GetChallenge(Ch_Dialog_Text01), one.type, one.num, one.option_id), null);
        else
            DialogReceiveManyCreateIn(
                SysString.GetRewardMany([.. rewards]), null,
                rewards.Exists(reward => reward.type == (int)Sys.ItemType.TrackPoint));
        if (rewards.Count > 0)
            Instance?.Receipt.ShowGoods(rewards);
    }

    public static void DialogReceiveOneCreateIn(string text, Action? finishDel)
    {
        Instance?.m_afterReceipt = finishDel;
        Instance?.Receipt.ShowOne(text);
    }

    public static void DialogReceiveManyCreateIn(string? text, Action? finishDel, bool isSupportPointExists)
    {
        Instance?.m_afterReceipt = finishDel;
        Instance?.Receipt.ShowMany(text, isSupportPointExists);
    }

    /// <summary>Either button first tells the server that the notice was seen.</summary>
    public static void inClearDialog(
        Action? finishDel, string? rightButton, Action? rightDel, ItemEventInfoObject[] itemEventInfoObjects, string dialogStr,
        App.UI ui, string tagName)
    {
        var (window, icon) = (UIDialog.Window.Middle, UIDialog.Icon.Reward);
        var title = SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_ChTitle01);
        // Declared before it is created because the buttons' actions capture it; by the time one
        // is pressed it has been assigned.
        UIDialog dialog = null!;
        dialog = rightButton is null
            ? UIDialogManager.Create(
                window, icon, title, PathNotice, UIDialog.Button.S_Mi, SysString.Close, Seen(finishDel), ui, tagName)
            : UIDialogManager.Create(
                window, icon, title, PathNotice, UIDialog.Button.S_Mi_Po, SysString.Close, Seen(finishDel), rightButton,
                Seen(rightDel), ui, tagName);

        var content = dialog.ui!.GetComponent<UIDialogRewardItem>()!;
        var rewards = Array.ConvertAll(itemEventInfoObjects, ChallengeUtil.RewardOf);
        // Exactly two rewards are shown side by side; with any other count above zero the first is
        // shown.
        if (rewards is [var first, var second])
            content.Init(first, second, dialogStr, tagName);
        else if (rewards.Length > 0)
            content.Init(rewards[0], dialogStr, tagName);
        dialog.In();

        // Wraps a button's action in a fixed order: the request, then the dialog going out, then
        // next, which may be null.
        GameObjectDelegate Seen(Action? next) => _ => ChallengeUtil.RequestAnnounceDown(() => dialog.Out(_ => next?.Invoke()));
    }
}
