/*
 * Sets up a revival's page and runs the steps of a first visit. Init keeps the player's revival
 * record, picks the title bar and fills the main panel. UpdateStart then runs Welcome, which reads
 * that record, so Init must come first. Two separate flags in the record decide whether the guide
 * and the choice of levels appear.
 */
using System.Collections;
using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>
/// Base of the pages of revivals. In place of the help, a first visit brings the guide and then the choice of the start levels.
/// </summary>
public abstract class EventTopRevivalPage : EventTopPosterPage<EventTopRevivalBoard>
{
    private UEventRevivalSelectObject m_uEventRevival = null!;

    public void Init(MEventObject mEvent, EventTopSubTutorial subTutorial)
    {
        m_uEventRevival = SysUser.Instance.u_event_revival_select!;
        // Being closed outranks being cleared, so a cleared revival that has ended shows the
        // closed title.
        if (!mEvent.IsOpen)
            SetTitleBar(Text(Ev_Title10), Text(Ev_Title03_FlowText02));
        else if (m_uEventRevival.clear_flag == 1)
            SetTitleBar(Text(Ev_Title10), Text(Ev_Title10_FlowText04), Text(Ev_Title10_FlowText05));
        else
            SetTitleBar(Text(Ev_Title10), Text(Ev_Title10_FlowText03, m_ctrlMain.PointName(mEvent)), Text(Ev_Title04_FlowText03));
        m_ctrlMain.Init(mEvent, SysMaster.GetEventRevivalObject(mEvent.event_id), m_uEventRevival, subTutorial);
        InitFrame(mEvent, subTutorial);
    }

    public void UpdateStart(MEventObject mEvent) => ComeIn(() => Run(Welcome(mEvent)));

    private IEnumerator Welcome(MEventObject mEvent)
    {
        var (revivalId, eventId) = (m_uEventRevival.event_revival_id, mEvent.event_id);
        // Without a guide manager this step is skipped even if the flag isn't set, and the level
        // choice still follows.
        if (m_uEventRevival.tutorial_flag != 1 && TutorialMainManager.Instance is { } guide)
        {
            yield return Wait.For(left => guide.InNavi(
                TutorialMainDef.ID.Event_Revival_1, left, new("イベント終了時刻", Comm.Utils.ToLocalString(mEvent.EndOfPlay, "M/d H:mm")),
                new("イベントPt名", m_ctrlMain.PointName(mEvent))));
            // Waits for the call to answer before the filter goes and the level dialog can open.
            yield return Wait.For(told => EventTopAPIManager.RevivalTutorial(revivalId, eventId, told));
            guide.OffFilter();
        }
        if (m_uEventRevival.start_level_flag != 1)
            EventTopDialogManager.Instance.InDigestLvSelectDialog(revivalId, eventId, mEvent.program_id ?? 0, null);
    }
}
