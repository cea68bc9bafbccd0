namespace K7.Game;

/// <summary>How far it is to the next episode that the player doesn't have from before.</summary>
public sealed class EventTopRevivalLabelEvStory : EventTopLabelEvStory
{
    public override void Init(int eventId, int storyId) =>
        SetLabel(NextEpisode.Hint(NextEpisode.Of(eventId, storyId, skipsOwned: true)));
}
