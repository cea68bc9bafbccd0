namespace K7.Game;

/// <summary>The first screen of a normal event.</summary>
public sealed class SubSceneEventTopNormal(MEventObject mEvent) : SubSceneEventTopBase(mEvent, "Event_Normal")
{
    protected override void InitPage() => CreatePage<EventTopNormalMain>().Init(m_mEvent, m_subTutorial);
}
