namespace K7.Rules;

/// <summary>
/// When a bookmark may open an episode of an event: one after the other, and not while the event is played again.
/// </summary>
/// <param name="open">The episodes that the player has.</param>
public sealed class EventStoryOrder(MasterObject master, UStoryEventEpisodeObject[]? open, int eventId)
{
    private const int Spring = 1, Winter = 4, Common = 10; // tabs

    /// <summary>All shared episodes but the last, which is the epilogue.</summary>
    public bool IsPrologueOpen => EpisodesOf(Common).SkipLast(1).All(IsOpen);

    public bool IsAnySeasonOpen => Enumerable.Range(Spring, Winter).Any(IsAllOpen);

    /// <summary>A tab without a story counts as open.</summary>
    public bool IsAllOpen(int tab) => EpisodesOf(tab).All(IsOpen);

    public bool IsEpilogue(int episodeId) => EpisodesOf(Common).LastOrDefault()?.event_story_episode_id == episodeId;

    public bool IsInTurn(int storyId, int episodeId) =>
        (Array.Find(master.m_story_event ?? [], story => story.event_story_id == storyId)?.tab_type, episodeId) switch
        {
            (null or Common, 1) => true,
            (Common, _) when IsEpilogue(episodeId) => IsAnySeasonOpen,
            (_, 1) => IsPrologueOpen,
            _ => IsOpen(storyId, episodeId - 1),
        };

    /// <summary>Whether the revival that the player has chosen is this event's, and still runs.</summary>
    public bool IsRevivedBy(UEventRevivalSelectObject? choice) =>
        (master.m_event ?? []).Any(row => row.event_id == choice?.event_id && row.event_ed_flag == 0)
        && (master.m_event_revival ?? []).Any(row => row.event_id == choice?.event_id && row.original_event_id == eventId);

    private IEnumerable<MStoryEventEpisodeObject> EpisodesOf(int tab)
    {
        var story = Array.Find(master.m_story_event ?? [], story => story.original_event_id == eventId && story.tab_type == tab);
        return (master.m_story_event_episode ?? []).Where(episode => episode.event_story_id == story?.event_story_id);
    }

    private bool IsOpen(MStoryEventEpisodeObject episode) => IsOpen(episode.event_story_id, episode.event_story_episode_id);

    private bool IsOpen(int storyId, int episodeId) =>
        (open ?? []).Any(row => row.event_story_id == storyId && row.event_story_episode_id == episodeId);
}
