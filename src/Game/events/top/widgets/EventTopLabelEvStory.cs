namespace K7.Game;

/// <summary>How far it is to the next episode.</summary>
public class EventTopLabelEvStory : CommonLabelObject
{
    public void Init(int eventId, int storyId) => SetLabel(NextEpisode.Hint(NextEpisode.Of(eventId, storyId)));
}
