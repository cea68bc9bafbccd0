namespace K7.Game;

// The pages, and what they are told of the stories.
public sealed partial class AppSceneStory
{
    /// <summary>A page "01" lists groups, its "02" the episodes of one. Camp is shown as Cross.</summary>
    public enum StoryPageType
    {
        none,
        Main01,
        Back01,
        Event01,
        Mini01,
        Cross,
        Main02,
        Back02,
        Event02,
        Mini02,
        Camp,
    }

    /// <summary>What can be read, or not yet.</summary>
    public abstract record Episode
    {
        public bool openFlag { get; set; }

        public bool readFlag { get; set; }

        /// <summary>Whether a filter left it out when its list was last filled.</summary>
        public bool hideFlag { get; set; }

        public bool IsNew => openFlag && !readFlag;
    }

    public sealed record TeamInfo(int teamType, List<int> charaList)
    {
        public string teamName { get; set; } = "";
    }

    public sealed record StoryActInfo(int actId, int sectionid);

    public sealed record MainStoryInfo(int sectionId, int actId, int episodeId, int episodeNameId, long storyOpenRank) : Episode
    {
        /// <summary>The experience between the episode before and this one.</summary>
        public long storyOpenExp { get; set; }

        /// <summary>How much of it the player has.</summary>
        public long storyExp { get; set; }
    }

    public sealed record BackStageEpisodeInfo(
        int charaId, int backstageId, int backstageEpisodeId, int backstageEpisodeNameId, int cardId, int openIntimacy,
        DateTime opDate) : Episode;

    public sealed record LessonEpisodeInfo(
        int charaId, int programId, int lessonId, int lessonEpisodeId, int lessonEpisodeNameId, DateTime opDate,
        int bookMarkItemId, int bookMarkConsumeNum) : Episode;

    public sealed record EventStoryInfo(
        int eventId, int eventStoryId, int eventStoryNameId, int? tabType, bool bookmarkOpenFlag, DateTime opDate);

    public sealed record EventStoryEpisodeInfo(
        int eventId, int eventStoryId, int eventEpisodeId, int? tabType, int eventEpisodeNameId, int bookmarkItemId,
        int bookmarkConsumeNum) : Episode;

    /// <summary>The one episode that the tutorial leads to, how it points there, and how it lets go.</summary>
    public sealed record StoryTutorial(bool tutorialFlag, int episodeId, Action inAction, Action outAction);
}
