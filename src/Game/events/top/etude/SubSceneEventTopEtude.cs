namespace K7.Game;

/// <summary>The first screen of an event of etudes.</summary>
public sealed class SubSceneEventTopEtude(MEventObject mEvent) : SubSceneEventTopBase(mEvent, "Event_Etude")
{
    protected override void InitPage() => CreatePage<EventTopEtudeMain>().Init(m_mEvent, m_subTutorial);
}
