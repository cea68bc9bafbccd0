namespace K7.Game;

/// <summary>The way to the map, with how far the player has come on it.</summary>
public sealed class EventTopOutingCtrlOutingMap : MonoAutoHierarchy
{
    [Part("Label_Num")] private EventTopLabelCurrentAndMax m_label = null!;
    [Part("Ctrl_PopInfo")] private LoopAnimation m_loopAnimation = null!;
    [Part("Btn_OutingMap")] private EventTopOutingButtonOutingMap m_btn = null!;

    public void Init(int programId, int eventId, Sys.OutingSpot spot, LoopAnimationManager loops)
    {
        m_label.Init((int)spot, (int)Sys.OutingSpot.Fourth);
        m_loopAnimation.Init(loops);
        m_btn.Init(programId, eventId);
    }
}
