/*
 * Fills the panel that revivals share and leaves the differences to subclasses, which must name
 * the points and may override the steps for points, next reward and story. The mode, board, points
 * and caution are set for every event. An event that is over stops there; an open one gets its
 * next reward, and then either the choice of another revival, if cleared, or the story and the
 * acting button.
 */
namespace K7.Game;

/// <summary>Base of the main panels of revivals. Once one is cleared, it leads to the choice of another.</summary>
public abstract class EventTopRevivalBoard : EventTopBoard
{
    [Part("Ctrl_Mode")] private EventTopCtrlOpenOrCloseOrClear m_ctrlMode = null!;
    [Part("Ctrl_Next")] private EventTopRevivalCtrlNextReward m_ctrlNextReward = null!;
    [Part("Ctrl_Caution")] private CommonLabelObject m_ctrlCaution = null!;
    [Part("Btn_EvStory")] private EventTopRevivalCtrlEvStory m_ctrlEvStory = null!;
    [Part("Btn_EvActing")] private EventTopCtrlEvActing m_ctrlEvActing = null!;
    [Part("Btn_EvSelect")] private EventTopRevivalButtonEvSelect m_ctrlEvSelect = null!;

    public void Init(
        MEventObject mEvent, MEventRevivalObject? mRevival, UEventRevivalSelectObject uRevival, EventTopSubTutorial subTutorial)
    {
        // Cleared is the player's own state and is separate from whether the event is open, so the
        // mode needs both.
        var isClear = uRevival.clear_flag == 1;
        m_ctrlMode.Init(mEvent.IsOpen, isClear);
        InitBoard(mEvent, subTutorial);
        InitPoints(mEvent);
        m_ctrlCaution.SetFixedString(PointName(mEvent));
        if (!mEvent.IsOpen)
            return;
        // Without a revival row the original event's id is passed as 0.
        InitNextReward(mEvent, mRevival?.original_event_id ?? 0);
        if (isClear)
        {
            m_ctrlEvSelect.Init(mEvent.event_id);
            return;
        }
        InitStory(mEvent);
        m_ctrlEvActing.Init(mEvent.program_id ?? 0, mEvent.EndOfPlay);
    }

    /// <summary>What the points are called here.</summary>
    public abstract string PointName(MEventObject mEvent);

    /// <summary>
    /// Does nothing unless overridden. It also runs for events that are over, unlike the two steps
    /// below.
    /// </summary>
    protected virtual void InitPoints(MEventObject mEvent)
    {
    }

    protected virtual void InitNextReward(MEventObject mEvent, int originalEventId) =>
        m_ctrlNextReward.Init(mEvent.event_id, originalEventId);

    /// <summary>
    /// Skipped once the revival is cleared, so an override can't count on being called for every
    /// open event.
    /// </summary>
    protected virtual void InitStory(MEventObject mEvent) => m_ctrlEvStory.Init(mEvent.event_id, mEvent.event_story_id ?? 0);
}
