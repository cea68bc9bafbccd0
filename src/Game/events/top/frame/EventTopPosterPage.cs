namespace K7.Game;

/// <summary>Base of the pages that show the event's poster, its end date and a main panel.</summary>
public abstract class EventTopPosterPage<TMain> : EventTopPage where TMain : CommonAnimatorObject
{
    [Authored] protected TMain m_ctrlMain = null!;
    [Authored] private EventTopCtrlEvImg m_ctrlEvImg = null!;
    [Authored] private EventTopCtrlInfo m_ctrlInfo = null!;

    public override void Reset()
    {
        setHierarchy(ref m_ctrlMain!);
        setHierarchy(ref m_ctrlEvImg!, "Ctrl_EvImg", true);
        setHierarchy(ref m_ctrlInfo!, "Ctrl_Info", true);
    }

    /// <summary>Follows the setting up of the main panel.</summary>
    protected void InitFrame(MEventObject mEvent, EventTopSubTutorial subTutorial)
    {
        m_ctrlEvImg.Init(mEvent);
        m_ctrlInfo.Init(mEvent);
        Keep(subTutorial, m_ctrlMain, m_ctrlEvImg, m_ctrlInfo);
    }
}
