namespace K7.Game;

/// <summary>The first screen of a camp.</summary>
public sealed class SubSceneEventTopCamp(MEventObject mEvent) : SubSceneEventTopBase(mEvent, "Event_Camp")
{
    protected override void InitPage() => CreatePage<EventTopCampMain>().Init(m_mEvent, m_subTutorial);
}
