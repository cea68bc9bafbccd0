namespace K7.Game;

/// <summary>Leads to the exchange of tapes.</summary>
public sealed class EventTopAnniv2ndButtonVoice : CommonButton
{
    public void Init(int eventId) =>
        SetDelegate(_ => AppSceneEventTop.Leave(() => AppSceneEventAnnivTapeExchange.SceneNext(eventId)));
}
