namespace K7.Game;

/// <summary>Base of the main panels that add nothing to the usual controls but the next reward.</summary>
public abstract class EventTopLadderBoard : EventTopBoard
{
    [Part("Ctrl_Next")] private EventTopCtrlNextReward m_ctrlNextReward = null!;

    public void Init(MEventObject mEvent, EventTopSubTutorial subTutorial)
    {
        InitBoard(mEvent, subTutorial);
        if (mEvent.IsOpen)
            m_ctrlNextReward.Init(mEvent.event_id, mEvent.loop_interval_point ?? 0);
    }
}
