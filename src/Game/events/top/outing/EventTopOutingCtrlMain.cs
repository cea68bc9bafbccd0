/*
 * Sets up the panel of an outing from the event and the player's saved progress. An event that is
 * over gets only the board and the free map button. For an open one, Init finds the spot being won
 * over, shows either its next reward or the all-cleared panel, and then offers the waiting act or
 * the map. The act's countdown can switch the panel over to the map later.
 */
namespace K7.Game;

/// <summary>The main panel of an outing. It leads to the act that is on, and otherwise to the map.</summary>
public sealed class EventTopOutingCtrlMain : EventTopBoard
{
    [Part("Ctrl_Next")] private EventTopOutingCtrlHasNextReward m_ctrlHasNextReward = null!;
    /// <summary>
    /// Shares its part with the field above; each switches its own child, Ctrl_01 or Ctrl_02, so
    /// just one of the two may be shown.
    /// </summary>
    [Part("Ctrl_Next")] private EventTopOutingCtrlHasNoNextReward m_ctrlHasNoNextReward = null!;
    [Part("Btn_EvStory")] private EventTopOutingCtrlEvStory m_ctrlEvStory = null!;
    [Part("Btn_OutingAct")] private EventTopOutingCtrlOutingAct m_ctrlOutingAct = null!;
    [Part("Btn_OutingMap")] private EventTopOutingCtrlOutingMap m_ctrlOutingMap = null!;
    [Part("Btn_OutingMapFree")] private EventTopOutingButtonOutingMapFree m_btnOutingMapFree = null!;
    [Part("Ctrl_Mode01")] private LoopAnimationManager m_ctrlLoopAnimMgr = null!;

    public void Init(MEventObject mEvent, EventTopSubTutorial subTutorial)
    {
        var (eventId, programId) = (mEvent.event_id, mEvent.program_id ?? 0);
        InitBoard(mEvent, subTutorial);
        if (!mEvent.IsOpen)
        {
            m_btnOutingMapFree.Init(eventId);
            return;
        }
        var spot = getCurrentRewardSpot(eventId);
        m_ctrlHasNextReward.Show(spot is not null);
        m_ctrlHasNoNextReward.Show(spot is null);
        if (spot is null)
            m_ctrlHasNoNextReward.Init(eventId, mEvent.loop_interval_point ?? 0);
        else
            m_ctrlHasNextReward.Init(eventId, programId, spot.Value);
        m_ctrlEvStory.Init(eventId, mEvent.event_story_id ?? 0, m_ctrlLoopAnimMgr);

        if (SysUser.GetEventOutingProgramObject(programId) is not { } act)
        {
            LeadToMap();
            return;
        }
        m_ctrlOutingMap.SetActive(false);
        // LeadToMap is also passed as the end of the countdown, so the map takes the act's place
        // when the time is up.
        m_ctrlOutingAct.Init(programId, SysRequest.StringToDate(act.outing_limited_date), m_ctrlLoopAnimMgr, LeadToMap);

        void LeadToMap()
        {
            m_ctrlOutingAct.SetActive(false);
            m_ctrlOutingMap.SetActive(true);
            // Once all spots are cleared, spot is null and Fourth stands in, so the progress label
            // reads as full.
            m_ctrlOutingMap.Init(programId, eventId, spot ?? Sys.OutingSpot.Fourth, m_ctrlLoopAnimMgr);
        }
    }

    /// <summary>The spot after the last one that is cleared; nothing when that is the last of all.</summary>
    private static Sys.OutingSpot? getCurrentRewardSpot(int eventId)
    {
        // Takes the last cleared row in list order, so the result relies on the rows being in the
        // order of the spots.
        var cleared = SysUser.GetEventOutingSpotList(eventId).FindLast(row => row.clear_flag == 1)?.spot_id ?? 0;
        // With nothing cleared this gives 0 + 1, the spot with id 1; with spot 2 cleared it gives
        // 3. From Fourth on it gives null, which callers read as all cleared.
        return cleared >= (int)Sys.OutingSpot.Fourth ? null : (Sys.OutingSpot)(cleared + 1);
    }
}
