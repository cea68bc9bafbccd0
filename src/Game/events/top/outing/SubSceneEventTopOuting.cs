namespace K7.Game;

/// <summary>The first screen of an outing.</summary>
public sealed class SubSceneEventTopOuting(MEventObject mEvent) : SubSceneEventTopBase(mEvent, "Event_Outing")
{
    protected override void InitPage() => CreatePage<EventTopOutingMain>().Init(m_mEvent, m_subTutorial);
}
