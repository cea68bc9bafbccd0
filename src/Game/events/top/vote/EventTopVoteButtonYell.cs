namespace K7.Game;

/// <summary>Leads to the candidates.</summary>
public sealed class EventTopVoteButtonYell : CommonButton
{
    public void Init(int eventId) =>
        SetDelegate(_ => AppSceneEventTop.Leave(() => AppSceneManager.Next(AppScreen.ScreenType.Mypage_EventVoteChrSelect, [new("event_id", eventId)])));
}
