namespace K7.Game;

/// <summary>Leads to the prize boxes.</summary>
public sealed class EventTopEtudeButtonDudiduv : CommonButton
{
    public void Init(int eventId) => SetDelegate(_ => AppSceneEventTop.Leave(
        () => AppSceneManager.Next(AppScreen.ScreenType.Mypage_EventGacha, [new("event_id", eventId)])));
}
