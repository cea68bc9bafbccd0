namespace K7.Game;

/// <summary>Leads to the event's ranking.</summary>
public sealed class EventTopButtonRanking : CommonButton
{
    public void Init(int eventId) => SetDelegate(_ => AppSceneEventTop.Leave(() => AppSceneEventRanking.SceneNext(eventId)));
}
