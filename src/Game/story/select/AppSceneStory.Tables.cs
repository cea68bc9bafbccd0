/*
 * Joins the master tables, which hold all there is, with the player's own rows, which tell what is
 * open and read, into dictionaries of episodes by act, member or event. FromInit fills them in a
 * fixed order, and UpdateMainStoryList and UpdateStoryList can be called again to build theirs
 * anew. ListBackstage and ListLessons also turn storyInitialId from a story's id into a member's,
 * so the first page must be chosen before they run. Team names come later, from NameTeams, when
 * the strings are loaded.
 */
namespace K7.Game;

// All episodes there are, with what the player may read and has read. Groups keep the order of the master tables.
public sealed partial class AppSceneStory
{
    /// <summary>By team type.</summary>
    public Dictionary<int, TeamInfo> teamInfo { get; private set; } = [];

    /// <summary>
    /// By act, with the section it belongs to.
    /// </summary>
    public Dictionary<int, StoryActInfo> mStoryActIdList { get; private set; } = [];

    /// <summary>By act.</summary>
    public Dictionary<int, List<MainStoryInfo>> mMainStoryInfo { get; private set; } = [];

    /// <summary>The acts that can be looked into.</summary>
    public List<int> UserMainStoryActIdList { get; private set; } = [];

    /// <summary>By member.</summary>
    public Dictionary<int, List<BackStageEpisodeInfo>> mBackStageEpisodeInfo { get; private set; } = [];

    /// <summary>By member.</summary>
    public Dictionary<int, List<LessonEpisodeInfo>> mLessonEpisodeInfo { get; private set; } = [];

    /// <summary>By event.</summary>
    public Dictionary<int, List<EventStoryInfo>> mEventStorInfoList { get; private set; } = [];

    /// <summary>By event.</summary>
    public Dictionary<int, List<EventStoryEpisodeInfo>> mEventStoryEpisodeInfo { get; private set; } = [];

    public StoryData Data { get; } = new();

    /// <summary>
    /// Looks through the stories of all events and gives null for an unknown id. UpdateStoryList
    /// relies on it while it lists the episodes.
    /// </summary>
    public EventStoryInfo? GetEventStoryInfo(int eventStoryId) =>
        mEventStorInfoList.Values.SelectMany(stories => stories).FirstOrDefault(story => story.eventStoryId == eventStoryId);

    /// <summary>The story of an event under a tab, or 0.</summary>
    public int GetEventStoryId(int eventId, Sys.kEventStoryTabType tabType) =>
        mEventStoryEpisodeInfo.GetValueOrDefault(eventId)?.Find(episode => episode.tabType == (int)tabType)?.eventStoryId ?? 0;

    /// <summary>Who stands behind a button of a group's row: in the four teams a member, in the ensemble a whole team.</summary>
    public List<int> MembersOf(int groupId, int id) =>
        groupId < ensembleId ? [id] : teamInfo.GetValueOrDefault(id)?.charaList ?? [];

    /// <summary>
    /// Builds the acts and their episodes, then adds the acts that have just come within reach. An
    /// episode is open when the player has a row for it, whatever its read flag says.
    /// </summary>
    public void UpdateMainStoryList()
    {
        // The acts in which the player has at least one episode. More may be added at the end of
        // the method.
        UserMainStoryActIdList = [.. (SysUser.Instance.u_story_episode ?? []).Select(row => row.act_id).Distinct()];
        // The first row of an act counts. Without DistinctBy a second one would make ToDictionary
        // throw.
        mStoryActIdList = (SysMaster.Instance.m_story_act ?? []).DistinctBy(row => row.act_id)
            .ToDictionary(row => row.act_id, row => new StoryActInfo(row.act_id, row.section_id));

        var episodes = new List<MainStoryInfo>();
        foreach (var row in SysMaster.Instance.m_story_episode ?? [])
        {
            // An act that is not in the master table gets section 0 and, like section 1, no count
            // of experience.
            var section = SysMaster.GetStoryActObject(row.act_id)?.section_id ?? 0;
            var episode = new MainStoryInfo(section, row.act_id, row.episode_id, row.episode_name_id, row.story_open_value);
            if (SysUser.GetStoryEpisodeObject(row.act_id, row.episode_id) is { } own)
                (episode.openFlag, episode.readFlag) = (true, own.read_flag == 1);
            else if (section > 1)
            {
                // The open values are running totals, so the episode before gives the starting
                // point, or 0 if it is not from a section above 1. With 100 before, 250 here and
                // 180 owned, the player has 80 of 150. This needs the master rows in story order.
                // The player's part is not held within the range: with 60 owned it is -40.
                var start = episodes is [.., { sectionId: > 1 } before] ? before.storyOpenRank : 0;
                episode.storyOpenExp = row.story_open_value - start;
                episode.storyExp = (SysUser.Instance.u_status?.story_exp ?? 0) - start;
            }
            episodes.Add(episode);
        }
        mMainStoryInfo = Grouped(episodes, episode => episode.actId);

        // Pairs each act's episodes with the act that follows: for acts 1, 2 and 3 these are
        // (episodes of 1, act 2) and (episodes of 2, act 3). An act can be looked into once the
        // last episode of the act before is open, even if it is not read yet.
        foreach (var (before, act) in mMainStoryInfo.Values.Zip(mMainStoryInfo.Keys.Skip(1)))
            if (before[^1].openFlag && !UserMainStoryActIdList.Contains(act))
                UserMainStoryActIdList.Add(act);
    }

    /// <summary>Lists the events' stories and episodes anew.</summary>
    public void UpdateStoryList()
    {
        // The stories must be in place before the episodes, which look up their event through
        // GetEventStoryInfo.
        mEventStorInfoList = Grouped(
            from row in SysMaster.Instance.m_story_event ?? []
            select new EventStoryInfo(row.original_event_id, row.event_story_id, row.event_story_name_id, row.tab_type,
                row.bookmark_open_flag == 1, SysRequest.StringToDate(row.op_date)),
            story => story.eventId);
        // Event and tab are taken from the story, for the episode's row is only asked for its
        // story. Episodes whose story is not listed are left out.
        mEventStoryEpisodeInfo = Grouped(
            from row in SysMaster.Instance.m_story_event_episode ?? []
            let story = GetEventStoryInfo(row.event_story_id)
            where story is not null
            let own = SysUser.GetStoryEventEpisodeObject(row.event_story_id, row.event_story_episode_id)
            select new EventStoryEpisodeInfo(story.eventId, row.event_story_id, row.event_story_episode_id, story.tabType,
                row.event_story_episode_name_id, row.bookmark_item_id, row.bookmark_consume_num)
            {
                openFlag = own is not null,
                readFlag = own?.read_flag == 1,
            },
            episode => episode.eventId);
    }

    /// <summary>
    /// Team names are still empty after this, because the strings are loaded only in Init.
    /// </summary>
    private void ListTeams() => teamInfo = (SysMaster.Instance.m_chara ?? []).GroupBy(row => row.team_type, row => row.chara_id)
        .ToDictionary(team => team.Key, team => new TeamInfo(team.Key, [.. team]));

    private void NameTeams()
    {
        // The names are taken as consecutive ids: type 1 gives MemberSpring, and type 3 the id two
        // after it. Teams beyond ensembleId keep an empty name.
        foreach (var team in teamInfo.Values.Where(team => team.teamType is >= 1 and <= ensembleId))
            team.teamName = SysString.GetStory(FixedStringAppStringStory.ID.MemberSpring + (team.teamType - 1));
    }

    private void ListBackstage()
    {
        // A key that is there means open, and its value means read. If an episode has two rows the
        // later one counts.
        var read = new Dictionary<(int, int), bool>();
        foreach (var row in SysUser.Instance.u_story_backstage_episode ?? [])
            read[(row.backstage_id, row.backstage_episode_id)] = row.read_flag == 1;
        var stories = SysMaster.Instance.m_story_backstage ?? [];
        // The date is the story's and holds for all its episodes. A story without episodes does
        // not appear.
        mBackStageEpisodeInfo = Grouped(
            from story in stories
            join row in SysMaster.Instance.m_story_backstage_episode ?? [] on story.backstage_id equals row.backstage_id
            select new BackStageEpisodeInfo(story.chara_id, row.backstage_id, row.backstage_episode_id,
                row.backstage_episode_name_id, row.card_id, row.backstage_open_intimacy, SysRequest.StringToDate(story.op_date))
            {
                openFlag = read.ContainsKey((row.backstage_id, row.backstage_episode_id)),
                readFlag = read.GetValueOrDefault((row.backstage_id, row.backstage_episode_id)),
            },
            episode => episode.charaId);

        // The player comes back with a story's id, and the list is a member's.
        if (storyInitial == (int)StoryPageType.Back02)
            storyInitialId = stories.LastOrDefault(story => story.backstage_id == storyInitialId)?.chara_id ?? storyInitialId;
    }

    /// <summary>
    /// Lists the lessons by member. To come back to a lesson, it takes the remembered member, but
    /// only if that member's list has this program and lesson together. Otherwise storyInitialId
    /// stays as it was.
    /// </summary>
    private void ListLessons()
    {
        // All three ids make up the key, so an episode is open only if program, lesson and episode
        // agree.
        var open = (SysUser.Instance.u_story_program_lesson_episode ?? [])
            .Select(row => (row.program_id, row.lesson_id, row.lesson_episode_id)).ToHashSet();
        mLessonEpisodeInfo = Grouped(
            from row in SysMaster.Instance.m_story_program_lesson_episode ?? []
            select new LessonEpisodeInfo(row.chara_id, row.program_id, row.lesson_id, row.lesson_episode_id,
                row.lesson_episode_name_id, SysRequest.StringToDate(row.op_date), row.bookmark_item_id, row.bookmark_consume_num)
            {
                openFlag = open.Contains((row.program_id, row.lesson_id, row.lesson_episode_id)),
            },
            episode => episode.charaId);

        // Likewise with a lesson's id.
        if (storyInitial == (int)StoryPageType.Mini02 && mLessonEpisodeInfo.TryGetValue(GlobalStoryCharaId, out var episodes)
            && episodes.Exists(episode => episode.programId == storyProgramId && episode.lessonId == storyInitialId))
            storyInitialId = GlobalStoryCharaId;
    }

    /// <summary>
    /// Runs the query at once. Groups come in the order in which their keys first appear, rows keep
    /// their order, and no group is empty, so the last element of one can be taken without a check.
    /// </summary>
    private static Dictionary<int, List<T>> Grouped<T>(IEnumerable<T> rows, Func<T, int> keyOf) =>
        rows.GroupBy(keyOf).ToDictionary(group => group.Key, group => group.ToList());
}
