namespace K7.Game;

/// <summary>The way to an outing's story, whose hint bobs in step with the others.</summary>
public sealed class EventTopOutingCtrlEvStory : EventTopCtrlEvStory
{
    [Part("Ctrl_PopInfo")] private LoopAnimation m_loopAnimation = null!;

    public void Init(int eventId, int storyId, LoopAnimationManager loops)
    {
        Init(eventId, storyId);
        m_loopAnimation.Init(loops);
    }
}
