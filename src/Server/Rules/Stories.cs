namespace K7.Server.Rules;

/// <summary>Which episodes are open to a player.</summary>
internal static class Stories
{
    /// <summary>
    /// The main story's first section opens by rank. From this one on, experience counts towards the later ones.
    /// </summary>
    public const int ExperienceRank = 55;

    /// <summary>The lesson's story that its third mission opens.</summary>
    public const int MissionEpisode = 10;

    /// <summary>The main story's first episode that isn't open yet, or null at its end.</summary>
    public static MStoryEpisodeObject? Next(Call call) =>
        Array.Find(call.Master.m_story_episode ?? [], row => !IsOpen(call, row));

    /// <summary>
    /// Opens all episodes of the main story that the player has come far enough for. Tells whether there were any.
    /// </summary>
    public static bool OpenReached(Call call)
    {
        var reached =
            Array.FindAll(call.Master.m_story_episode ?? [], row => !IsOpen(call, row) && IsReached(call, row));
        foreach (var episode in reached)
            Open(call, episode.act_id, episode.episode_id);
        return reached.Length > 0;
    }

    /// <summary>Opens all that is the player's due: at the beginning, and when the world has grown.</summary>
    public static void CatchUp(Call call)
    {
        OpenReached(call);
        foreach (var card in Cards.EverOwned(call))
            OpenBackstage(call, card);
        foreach (var episode in call.Master.m_story_event_episode ?? [])
        {
            if (episode.story_open_event_point == 0)
                OpenEventEpisode(call, episode.event_story_id, episode.event_story_episode_id);
        }
    }

    public static void Open(Call call, int actId, int episodeId) => Rows.Open(
        ref call.User.u_story_episode, row => (row.act_id, row.episode_id), new() { act_id = actId, episode_id = episodeId });

    public static bool OpensByRank(Call call, MStoryEpisodeObject episode) =>
        Array.Find(call.Master.m_story_act ?? [], row => row.act_id == episode.act_id) is not { section_id: > 1 };

    public static UStoryEventEpisodeObject OpenEventEpisode(Call call, int storyId, int episodeId) => Rows.Open(
        ref call.User.u_story_event_episode, row => (row.event_story_id, row.event_story_episode_id),
        new UStoryEventEpisodeObject { event_story_id = storyId, event_story_episode_id = episodeId });

    public static MStoryProgramLessonEpisodeObject? LessonEpisode(Call call, int programId, int lessonId, int episodeId) =>
        Array.Find(
        call.Master.m_story_program_lesson_episode ?? [],
        row => row.program_id == programId && row.lesson_id == lessonId && row.lesson_episode_id == episodeId);

    /// <summary>Tells whether it is new to the player.</summary>
    public static bool OpenLessonEpisode(Call call, MStoryProgramLessonEpisodeObject episode)
    {
        var row = new UStoryProgramLessonEpisodeObject
        {
            program_id = episode.program_id,
            lesson_id = episode.lesson_id,
            lesson_episode_id = episode.lesson_episode_id,
        };
        return row == Rows.Open(ref call.User.u_story_program_lesson_episode,
            row => (row.program_id, row.lesson_id, row.lesson_episode_id), row);
    }

    /// <summary>Opens what a card and the player's intimacy with it open.</summary>
    public static void OpenBackstage(Call call, MCardObject card)
    {
        var user = call.User;
        var intimacy = Array.Find(user.u_card_intimacy ?? [], row => row.bloom_group_id == card.bloom_group_id)?.intimacy ?? 0;
        foreach (var episode in call.Master.m_story_backstage_episode ?? [])
        {
            if (episode.card_id == card.card_id && episode.backstage_open_intimacy <= intimacy)
            {
                Rows.Open(ref user.u_story_backstage_episode, row => (row.backstage_id, row.backstage_episode_id),
                    new() { backstage_id = episode.backstage_id, backstage_episode_id = episode.backstage_episode_id });
            }
        }
        foreach (var story in call.Master.m_story_cross_backstage ?? [])
        {
            if (story.cross_card_id1 != card.card_id && story.cross_card_id2 != card.card_id)
                continue;
            UStoryCrossBackstageObject row = Rows.Open(ref user.u_story_cross_backstage, row => row.cross_backstage_id,
                new() { cross_backstage_id = story.cross_backstage_id });
            if (story.cross_card_id1 == card.card_id)
                row.cross_card1_get_flag = 1;
            if (story.cross_card_id2 == card.card_id)
                row.cross_card2_get_flag = 1;
        }
        foreach (var story in call.Master.m_story_camp_backstage ?? [])
        {
            if (story.card_id == card.card_id)
                Rows.Open(ref user.u_story_camp_backstage, row => row.camp_backstage_id,
                    new() { camp_backstage_id = story.camp_backstage_id });
        }
    }

    /// <summary>Whether the next episode waits for story experience.</summary>
    public static bool AsksForExperience(Call call) =>
        call.Status.player_rank >= ExperienceRank && Next(call)?.story_open_value > call.Status.story_exp;

    private static bool IsOpen(Call call, MStoryEpisodeObject episode) =>
        (call.User.u_story_episode ?? []).Any(row => row.act_id == episode.act_id && row.episode_id == episode.episode_id);

    private static bool IsReached(Call call, MStoryEpisodeObject episode) => OpensByRank(call, episode)
        ? call.Status.player_rank
            >= (Array.Find(call.Master.m_story_open ?? [], row => row.act_id == episode.act_id)?.story_open_rank
                ?? episode.story_open_value)
        : call.Status.story_exp >= episode.story_open_value;
}
