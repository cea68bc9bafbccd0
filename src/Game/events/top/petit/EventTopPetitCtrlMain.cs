/*
 * Sets up the panel of a small event in two steps. Init does what is needed once, the board and
 * the banner, and calls Refresh for the state, the next reward and the way to the story. Refresh
 * can run again by itself when the player's points have changed.
 */
namespace K7.Game;

/// <summary>The main panel of a small event.</summary>
public sealed class EventTopPetitCtrlMain : EventTopBoard
{
    [Part("Btn_Banner")] private EventTopPetitCtrlBanner m_ctrlBanner = null!;
    [Part("Ctrl_Next")] private EventTopPetitCtrlNextReward m_ctrlNextReward = null!;
    [Part("Btn_EvStory")] private EventTopPetitCtrlMainStory m_ctrlMainStory = null!;

    public void Init(MEventObject mEvent, EventTopSubTutorial subTutorial, EventTopPetitCharaData? charaData)
    {
        InitBoard(mEvent, subTutorial);
        Refresh(mEvent);
        // The last row of the banner table is used; with no table or no rows the banner gets null
        // and hides itself.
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
