namespace K7.Game;

/// <summary>Base of the pages that show the event's poster, its end date and a main panel.</summary>
public abstract class EventTopPosterPage<TMain> : EventTopPage where TMain : CommonAnimatorObject
{
    [Part] protected TMain m_ctrlMain = null!;
    [Part("Ctrl_EvImg")] private EventTopCtrlEvImg m_ctrlEvImg = null!;
    [Part("Ctrl_Info")] private EventTopCtrlInfo m_ctrlInfo = null!;

    /// <summary>Follows the setting up of the main panel.</summary>
    protected void InitFrame(MEventObject mEvent, EventTopSubTutorial subTutorial)
    {
        m_ctrlEvImg.Init(mEvent);
        m_ctrlInfo.Init(mEvent);
        Keep(subTutorial, m_ctrlMain, m_ctrlEvImg, m_ctrlInfo);
    }
}
