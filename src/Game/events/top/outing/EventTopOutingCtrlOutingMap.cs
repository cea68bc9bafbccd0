namespace K7.Game;

/// <summary>The way to the map, with how far the player has come on it.</summary>
public sealed class EventTopOutingCtrlOutingMap : MonoAutoHierarchy
{
    [Authored] private EventTopLabelCurrentAndMax m_label = null!;
    [Authored] private LoopAnimation m_loopAnimation = null!;
    [Authored] private EventTopOutingButtonOutingMap m_btn = null!;

    public override void Reset()
    {
        setHierarchy(ref m_label!, "Label_Num", true);
        setHierarchy(ref m_loopAnimation!, "Ctrl_PopInfo", true);
        setHierarchy(ref m_btn!, "Btn_OutingMap", true);
    }

    public void Init(int programId, int eventId, Sys.OutingSpot spot, LoopAnimationManager loops)
    {
        m_label.Init((int)spot, (int)Sys.OutingSpot.Fourth);
        m_loopAnimation.Init(loops);
        m_btn.Init(programId, eventId);
    }
}
