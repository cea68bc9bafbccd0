/*
 * Decides, while the act is still being set up, which results and notices follow the verdict and
 * where the player goes afterwards. resultFrow tests each condition once and queues the steps that
 * are due; Act starts the queue when the verdict and any talk are over. A step gets a callback for
 * the next one and has to pass it on or call it, or the queue stands still. The last step asks for
 * a touch and leads to nextScreen, which follows the choice stored in m_nextSceneType.
 */
using DialogId = K7.Game.FixedStringAppStringDialog.ID;

namespace K7.Game;

// After the verdict: the results and notices that are due, one at a time, and the way on.
public sealed partial class OutingMainManager
{
    private const double Wait02 = 0.2, Wait05 = 0.5;

    private readonly DialogChain m_nextStates = new();
    private NextSceneType m_nextSceneType;

    public enum NextSceneType { None, OutingMap, DigestUnitSel, LessonMain }

    private static DigestData.EventInfo Event => DigestDataInfo.EventInfo;

    private static DigestData.Digest.Outing.OutingInfoDigest Emergency => DigestDataInfo.Digest.OutingInfo.outingInfoDigest;

    private static ActAftermath Aftermath => Scene.Aftermath;

    private static string Text(DialogId id, params object[] values) => SysString.Format(SysString.GetDialog(id), values);

    private void resultFrow()
    {
        // Read once for the whole queue, so the points must be final by now. The second value is
        // the number after this spot's: spot 1 gives 2.
        var (isClear, opened) = (m_data.IsClear, (int)m_data.spot + 1);
        Plan(isClear, Wait05, Scene.IsEventEnd ? m_outingCtrlManager.ResultEvEnd.In : m_outingCtrlManager.Result.In);
        Plan(Scene.ItemOverFlag, Wait05, Aftermath.TellOverflow);
        Plan(isClear && Event.eventReward?.item_event_info is not null, Wait02, GiveEventRewards);
        Plan(m_data.isNewSpot, Wait02, next => Aftermath.Tell(
            Text(DialogId.Di_Dialog_Act_Title01), Text(DialogId.Di_Dialog_Act_Text01, opened), Win.Place(opened), next));
        // Has no pause of its own, unlike its neighbours, and follows directly on whatever was
        // queued before it.
        m_nextStates.AddIf(m_data.isAddACTLevel, next =>
            Aftermath.Tell(Text(DialogId.Di_Dialog_Act_Title02), Text(DialogId.Di_Dialog_Act_Text02), Win.Place(opened), next));
        Plan(isClear && Scene.getFirstItemList.Count > 0, Wait02, next =>
            Aftermath.GiveFirstClear(Scene.getFirstItemList[0], Scene.Lead, next));
        Plan(DigestDataGuestInfo.guestType == Sys.DigestGuestType.Guest, Wait02, next =>
            Aftermath.friendRequest(DigestDataGuestInfo, next));
        Plan(Emergency.emergencyOpenFlag, Wait05, AnnounceEmergency);
        // This step is due in any case and drops its callback, as nothing comes after the way out.
        Plan(true, Wait02, _ => Scene.AskForTouch(nextScreen));
        m_nextSceneType = nextSceneDecision();
    }

    /// <summary>
    /// Pause and step are queued together or not at all, so a notice that isn't due costs no
    /// waiting time.
    /// </summary>
    private void Plan(bool isDue, double pause, Action<Action> step)
    {
        if (isDue)
            m_nextStates.AddWait(this, pause).Add(step);
    }

    /// <summary>
    /// The null-forgiving marks rest on resultFrow, which queues this only if the event reward and
    /// its item info exist.
    /// </summary>
    private void GiveEventRewards(Action next) => Aftermath.GiveEventRewards(
        SysString.GetEvent(FixedStringAppStringEvent.ID.Ev_Dialog_Title17), Event.eventReward!.item_event_info!,
        (dialog, reward) => dialog.In(
            Text(DialogId.Di_Dialog_EventText06, ActAftermath.PointsOf(reward), SysString.GetEventUnitName(Event.unit_name_id)),
            Event.eventId, m_data.spot, reward),
        next);

    private void AnnounceEmergency(Action next)
    {
        m_outingCtrlManager.CutIn.CutIn.In(next);
        Scene.appCueSheetDigest?.playSe("se_Digest11");
    }

    /// <summary>
    /// The first match wins: an emergency, then a failed act that is still on show, then a waiting
    /// lesson, then the map. Since &amp;&amp; binds tighter than ||, an emergency counts after a
    /// clear as well.
    /// </summary>
    private NextSceneType nextSceneDecision() =>
        Emergency.emergencyOpenFlag || !m_data.IsClear && OwnAct is { } own
            && SysUser.IsStillOnShow(own.showing_flag, own.outing_limited_date) ? NextSceneType.DigestUnitSel
        : ActAftermath.IsLessonWaiting(DigestDataInfo.BasicInfo.programId) ? NextSceneType.LessonMain
        : NextSceneType.OutingMap;

    private void nextScreen()
    {
        var act = DigestDataInfo.BasicInfo;
        switch (m_nextSceneType)
        {
            case NextSceneType.DigestUnitSel when Emergency.emergencyOpenFlag:
                AppSceneDigest.Next(Emergency.emergencyProgramId, Emergency.emergencyOutingId, Emergency.emergencySpotId);
                break;
            case NextSceneType.DigestUnitSel:
                AppSceneDigest.Next(act.programId, act.id, (int)m_data.spot);
                break;
            // The guard itself makes the call. If it answers false, the switch falls to the
            // default and the map opens instead.
            case NextSceneType.LessonMain when ActAftermath.ReturnToLesson(act.programId):
                break;
            default:
                AppSceneOutingMap.Next(Event.eventId, (int)m_data.spot);
                break;
        }
    }
}
