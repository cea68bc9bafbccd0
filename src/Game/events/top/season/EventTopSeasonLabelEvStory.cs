namespace K7.Game;

/// <summary>How many keepsakes it is to the next episode.</summary>
public class EventTopSeasonLabelEvStory : CommonLabelObject
{
    public void Init(int eventId, int storyId, int unitNameId) =>
        SetLabel(NextEpisode.Hint(NextEpisode.Of(eventId, storyId), unitNameId));
}
