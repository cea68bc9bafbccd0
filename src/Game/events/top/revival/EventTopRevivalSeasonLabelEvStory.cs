namespace K7.Game;

/// <summary>How many keepsakes it is to the next episode that the player doesn't have from before.</summary>
public sealed class EventTopRevivalSeasonLabelEvStory : EventTopSeasonLabelEvStory
{
    public override void Init(int eventId, int storyId, int unitNameId) =>
        SetLabel(NextEpisode.Hint(NextEpisode.Of(eventId, storyId, skipsOwned: true), unitNameId));
}
