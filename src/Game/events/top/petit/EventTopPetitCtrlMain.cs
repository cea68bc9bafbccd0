namespace K7.Game;

/// <summary>The main panel of a small event.</summary>
public sealed class EventTopPetitCtrlMain : EventTopBoard
{
    [Authored] private EventTopPetitCtrlBanner m_ctrlBanner = null!;
    [Authored] private EventTopPetitCtrlNextReward m_ctrlNextReward = null!;
    [Authored] private EventTopPetitCtrlMainStory m_ctrlMainStory = null!;

    public override void Reset()
    {
        base.Reset();
        setHierarchy(ref m_ctrlBanner!, "Btn_Banner", true);
        setHierarchy(ref m_ctrlNextReward!, "Ctrl_Next", true);
        setHierarchy(ref m_ctrlMainStory!, "Btn_EvStory", true);
    }

    public void Init(MEventObject mEvent, EventTopSubTutorial subTutorial, EventTopPetitCharaData? charaData)
    {
        InitBoard(mEvent, subTutorial);
        Refresh(mEvent);
        if (mEvent.IsOpen)
            m_ctrlBanner.Init(SysMaster.Instance.m_event_banner?.LastOrDefault());
    }

    /// <summary>Shows what experience can have changed.</summary>
    public void Refresh(MEventObject mEvent)
    {
        ShowState(mEvent);
        if (!mEvent.IsOpen)
            return;
        m_ctrlNextReward.Init(mEvent.event_id, mEvent.loop_interval_point ?? 0);
        m_ctrlMainStory.Init();
    }
}
