namespace K7.Game;

/// <summary>Leads to the prize boxes.</summary>
public sealed class EventTopEtudeButtonDudiduv : CommonButton
{
    public void Init(int eventId) =>
        SetDelegate(_ => AppSceneEventTop.Leave(() => AppSceneEventGacha.SceneNext(eventId)));
}
