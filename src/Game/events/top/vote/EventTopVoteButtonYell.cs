/*
 * Passes the scene change to AppSceneEventTop.Leave as a callback instead of starting it directly.
 */
namespace K7.Game;

/// <summary>Leads to the candidates.</summary>
public sealed class EventTopVoteButtonYell : CommonButton
{
    public void Init(int eventId) =>
        SetDelegate(_ => AppSceneEventTop.Leave(() => AppSceneEventVoteChrSelect.SceneNext(eventId)));
}
