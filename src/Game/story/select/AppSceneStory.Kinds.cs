namespace K7.Game;

/// <summary>The kinds of stories, which lists and player both know.</summary>
public sealed partial class AppSceneStory
{
    public enum StoryType
    {
        None,
        Main,
        Back,
        Event,
        Mini,
        Cross,
        Camp,
        CampSample,
    }
}
