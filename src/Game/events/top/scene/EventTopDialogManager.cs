/*
 * Opens the event page's dialogs: rewards still to win, all rewards won, the reward list, the
 * camp's card, and the choice of starting levels in a revival. Callers reach it through Instance,
 * and a dialog once made is kept in a field and reused until the manager is dropped. The variants
 * for kinds of event differ in their texts and share one dialog through NextRewardDialog or
 * InAllGot. In a revival, the level selection leads to one of two confirmations: No returns to the
 * selection, and Yes sends the levels through EventTopAPIManager, whose callback closes the
 * confirmation.
 */
using static K7.Api.Revival.Performancelevel.Request.PerformanceLevelList;
using static K7.Game.EventWords;
using static K7.Game.FixedStringAppStringEvent.ID;
using CommonId = K7.Game.FixedStringAppStringCmn.ID;
using DialogId = K7.Game.FixedStringAppStringDialog.ID;

namespace K7.Game;

/// <summary>
/// The dialogs of one visit to an event's first screen. Each is made when it is first wanted, with the title and the actions of
/// that call, and opened again after that.
/// </summary>
public sealed class EventTopDialogManager
{
    /// <summary>
    /// The prefab has to carry an EventTopRevivalCtrlLvSelect on the dialog's ui object, because
    /// Content() fetches it there without a check for null. PathLvConfirm needs an
    /// EventTopRevivalCtrlLvConfirm in the same way.
    /// </summary>
    public const string PathLvSelect = "Prefab/UI/Event/DialogContW_DigestLvSelect.prefab";
    public const string PathLvConfirm = "Prefab/UI/Event/DialogContL_DigestLvConfirm.prefab";

    /// <summary>
    /// The same tag as the page's own, so the ReleaseTags call in
    /// SubSceneEventTopBase.OnUnloadResource covers what is made here.
    /// </summary>
    private const string Tag = AppSceneEventTop.kTagName;
    private const App.UI Front = App.UI.Front;

    private static readonly PerGame<EventTopDialogManager?> m_instance = new();

    private UIDialogRewardList? m_rewardListDialog;
    private UIDialogEventPtReward? m_nextRewardDialog;
    private UIDialogSimple? m_allRewardGotDialog;
    private UIDialogRewardStatus? m_campRewardCardDialog;
    private UIDialog? m_digestLvSelectDialog;
    private UIDialog? m_digestLvConfirmDialog;
    private UIDialog? m_digestLvConfirmNoDialog;
    private UIDialog? m_revivalEvSelectDialog;

    /// <summary>
    /// Makes a manager when there is none, so a read after DeleteInstance gives a new one whose
    /// dialog fields are all null.
    /// </summary>
    public static EventTopDialogManager Instance => m_instance.Value ??= new();

    /// <summary>
    /// Drops only the reference. No dialog is closed here.
    /// </summary>
    public static void DeleteInstance() => m_instance.Value = null;

    public void OnDestroy()
    {
        // The comparison keeps a late call on an old manager from clearing a newer one.
        if (m_instance.Value == this)
            m_instance.Value = null;
    }

    // The next reward -------------------------------------------------------------------------------------------------

    public void InNextRewardDialog(int nextRewardPoint, ItemEventInfoObject itemInfo) =>
        NextRewardDialog(Text(Ev_Dialog_Title01)).In(Text(Ev_Dialog_Text01, Number(nextRewardPoint)), itemInfo);

    /// <summary>
    /// The title has a text of its own set into it, and the unit's name is looked up together with
    /// the amount, not by its id alone.
    /// </summary>
    public void InNextRewardDialogSeason(int nextRewardPoint, int unitNameId, ItemEventInfoObject itemInfo) =>
        NextRewardDialog(Text(Ev_Dialog_Title03, Text(Ev_GetNum)))
            .In(Text(Ev_Dialog_Text03, Number(nextRewardPoint), SysString.GetEventUnitName(unitNameId, nextRewardPoint)),
                itemInfo);

    public void InNextRewardDialogPetit(int nextRewardPoint, ItemEventInfoObject itemInfo) =>
        NextRewardDialog(Text(Ev_Dialog_Title14)).In(Text(Ev_Dialog_Text14, Number(nextRewardPoint)), itemInfo);

    public void InNextRewardDialogCamp(int eventId, int nextRewardPoint, ItemEventInfoObject itemInfo) =>
        NextRewardDialog(Text(Ev_Dialog_Title01)).In(eventId, Text(Ev_Dialog_Text01, Number(nextRewardPoint)), itemInfo);

    public void InNextRewardDialogOuting(int nextRewardPoint, int eventId, Sys.OutingSpot spot, ItemEventInfoObject itemInfo) =>
        NextRewardDialog(Text(Ev_Dialog_Title01)).In(Text(Ev_Dialog_Text01, Number(nextRewardPoint)), eventId, spot, itemInfo);

    // When there is none ----------------------------------------------------------------------------------------------

    public void InAllRewardGotDialog(int eventMaxPoint, int loopInterval) => InAllGot(
        Ev_Dialog_Title01,
        Text(Ev_Dialog_Blank02, Number(eventMaxPoint), SysString.UnitPt, Number(loopInterval), SysString.UnitPt));

    public void InAllRewardGotDialogSeason(int eventMaxPoint, int loopInterval, int unitNameId)
    {
        // One lookup serves both numbers: the unit follows the maximum and again the loop
        // interval.
        var unit = SysString.GetEventUnitName(unitNameId);
        InAllGot(Ev_Dialog_Title01, Text(Ev_Dialog_Blank02, Number(eventMaxPoint), unit, Number(loopInterval), unit));
    }

    public void InAllRewardGotDialogPetit(int eventMaxPoint, int loopInterval) =>
        InAllGot(Ev_Dialog_Title14, Text(Ev_Dialog_Text15, Number(eventMaxPoint), Number(loopInterval)));

    public void InAllRewardGotDialogOuting(int eventMaxPoint, int loopInterval) =>
        InAllGot(Ev_Dialog_Title01, Text(Ev_Dialog_Text17));

    public void InAllRewardGotDialogRevival() => InAllGot(Ev_Dialog_Title01, Text(Ev_Dialog_Text26));

    // All rewards, and the camp's card --------------------------------------------------------------------------------

    public void InRewardListDialog(int eventId) => RewardList(eventId).In(
        UIDialogRewardListMain.kTabType.Point,
        SysRequest.Store.MypageEventmypage?.body?.ranking_border_info is [_, ..] borders ? borders : null);

    public void InRewardListDialogRevival(int eventId) => RewardList(eventId).InRevivalEvent(eventId);

    /// <summary>
    /// The dialog is made without an event id. The id is handed over at each opening, so the kept
    /// dialog can serve another event.
    /// </summary>
    public void InCampRewardCardDialog(int eventId) =>
        (m_campRewardCardDialog ??= UIDialogManagerEvent.CreateDialogRewardStatus(Front, Tag)).In(eventId, null);

    // Revivals --------------------------------------------------------------------------------------------------------

    /// <param name="finishDel">Runs once the dialog stands.</param>
    public void InDigestLvSelectDialog(int event_revival_id, int eventId, int programId, Action? finishDel)
    {
        if (m_digestLvSelectDialog is null)
        {
            // The first button goes on without a choice of levels, to InDigestLvConfirmNoDialog,
            // and the second with the chosen ones, to InDigestLvConfirmDialog. Both keep the ids
            // of the call that made the dialog.
            m_digestLvSelectDialog = UIDialogManager.Create(
                UIDialog.Window.Wide, UIDialog.Icon.None, Text(Ev_Dialog_Title21), PathLvSelect, UIDialog.Button.L_Ne_Po,
                SysString.GetDialog(DialogId.Di_NoChoice), _ => GoOn(InDigestLvConfirmNoDialog),
                SysString.GetDialog(DialogId.Di_StartLv), _ => GoOn(InDigestLvConfirmDialog), Front, Tag);
            // Runs only when the dialog is made, so a player who returns from a confirmation with
            // No comes back to the same content without a new Init.
            Content().Init(eventId, programId);
        }
        // Unlike the button actions, finishDel is taken from each call. The way back from a
        // confirmation passes null, and then nothing runs.
        m_digestLvSelectDialog.In(_ => finishDel?.Invoke());

        EventTopRevivalCtrlLvSelect Content() => m_digestLvSelectDialog!.ui!.GetComponent<EventTopRevivalCtrlLvSelect>()!;

        // The confirmation opens from the callback of Out, not at the press itself. The level list
        // is also read there, so it holds what the content has at that moment.
        void GoOn(Action<int, int, int, PerformanceLevelListObject[]> confirm) =>
            m_digestLvSelectDialog!.Out(_ => confirm(event_revival_id, eventId, programId, Content().StartLevelList));
    }

    public void InDigestLvConfirmDialog(
        int event_revival_id, int eventId, int programId, PerformanceLevelListObject[] performance_level_list)
    {
        if (m_digestLvConfirmDialog is null)
        {
            // No closes this dialog and then reopens the selection. Yes leaves it open while the
            // levels are sent, and only the callback of SelectPerformanceLevel closes it.
            m_digestLvConfirmDialog = UIDialogManager.Create(
                UIDialog.Window.Large, UIDialog.Icon.None, Text(Ev_Dialog_Title22), PathLvConfirm, UIDialog.Button.S_Ne_Po,
                UIDialog.ButtonLabel.No,
                _ => m_digestLvConfirmDialog!.Out(_ => InDigestLvSelectDialog(event_revival_id, eventId, programId, null)),
                UIDialog.ButtonLabel.Yes,
                _ => EventTopAPIManager.SelectPerformanceLevel(
                    event_revival_id, eventId, Content().StartLevelList, () => m_digestLvConfirmDialog!.Out()),
                Front, Tag);
            Content().Init();
        }
        // Needed at each opening, not just the first: Yes takes its levels from the content when
        // pressed, not from this parameter, so the content has to receive the list of the current
        // call.
        Content().SetStartLevel(performance_level_list);
        // Concerns the right button, the one that sends the levels, and is repeated before each
        // opening because the dialog is reused.
        m_digestLvConfirmDialog.button.EnableLater(CommonDialogButton.Position.Right);
        m_digestLvConfirmDialog.In();

        EventTopRevivalCtrlLvConfirm Content() => m_digestLvConfirmDialog!.ui!.GetComponent<EventTopRevivalCtrlLvConfirm>()!;
    }

    public void InDigestLvConfirmNoDialog(
        int event_revival_id, int eventId, int programId, PerformanceLevelListObject[] performance_level_list)
    {
        // The lambdas may read the field with "!" because Ask only makes the dialog. The field is
        // set before In shows it and a button can be pressed.
        m_digestLvConfirmNoDialog ??= Ask(
            Ev_Dialog_Title22, Ev_Dialog_Text31, UIDialog.Button.S_Ne_Po,
            CommonId.Btn_No,
            () => m_digestLvConfirmNoDialog!.Out(_ => InDigestLvSelectDialog(event_revival_id, eventId, programId, null)),
            CommonId.Btn_Yes, StartAtTheBottom);
        m_digestLvConfirmNoDialog.In();

        void StartAtTheBottom()
        {
            // Writes into the caller's own objects, and only after Yes; No leaves them as they
            // were. Levels 3, 5 and 1 become 1, 1 and 1. With an empty list nothing changes, but
            // the request still goes out.
            foreach (var act in performance_level_list)
                act.performance_level = 1;
            EventTopAPIManager.SelectPerformanceLevel(
                event_revival_id, eventId, performance_level_list, () => m_digestLvConfirmNoDialog!.Out());
        }
    }

    public void InRevivalEvSelectDialog(Action? onEventChoiceDel)
    {
        // Both buttons close the dialog, but only the right one passes Out a callback, which runs
        // onEventChoiceDel if there is one.
        m_revivalEvSelectDialog ??= Ask(
            Ev_Dialog_Title20, Ev_Dialog_Text27, UIDialog.Button.L_Ne_Po,
            CommonId.Btn_Cancel, () => m_revivalEvSelectDialog!.Out(),
            CommonId.EventChoice, () => m_revivalEvSelectDialog!.Out(_ => onEventChoiceDel?.Invoke()));
        m_revivalEvSelectDialog.In();
    }

    private static string Number(int number) => SysString.CreateSeparatedString(number);

    /// <summary>
    /// Makes a two-button question without opening it; callers keep the result and call In. The two
    /// nulls between left and right leave the remaining button without label and action.
    /// </summary>
    private static UIDialogSimple Ask(
        FixedStringAppStringEvent.ID title, FixedStringAppStringEvent.ID text, UIDialog.Button bar, CommonId left, Action onLeft,
        CommonId right, Action onRight) => UIDialogManager.CreateSimple(
        UIDialog.Window.Middle, UIDialog.Icon.Caution, Text(title), Text(text), bar, SysString.GetCommon(left), _ => onLeft(),
        null, null, SysString.GetCommon(right), _ => onRight(), Front, Tag);

    private UIDialogEventPtReward NextRewardDialog(string title)
    {
        // The title counts only when the dialog is made. Text and reward come with the In that the
        // caller chooses, so they are new each time.
        m_nextRewardDialog ??= UIDialogManagerEvent.CreateGetRewardEventPt(title, null, Front, Tag);
        m_nextRewardDialog.IsPromise = true;
        return m_nextRewardDialog;
    }

    /// <summary>
    /// Only makes or hands back the list. The caller opens it, with In for the points tab or with
    /// InRevivalEvent.
    /// </summary>
    private UIDialogRewardList RewardList(int eventId) =>
        m_rewardListDialog ??= UIDialogManagerEvent.CreateGetEventRewardList(eventId, null, Front, Tag);

    private void InAllGot(FixedStringAppStringEvent.ID title, string text)
    {
        // Title and text are used only when the dialog is made; a later call opens it as it
        // stands.
        m_allRewardGotDialog ??= UIDialogManager.CreateSimple_Po(
            UIDialog.Icon.Reward, Text(title), text, UIDialog.ButtonLabel.Ok, _ => m_allRewardGotDialog!.Out(), Front, Tag);
        m_allRewardGotDialog.In();
    }
}
