using K7.Server.World;

namespace K7.Server.Rules;

/// <summary>Which episodes are open to a player.</summary>
internal static class Stories
{
    // Up to this rank the player rank alone opens acts; from here on episodes also ask for story experience.
    private const int ExperienceRank = 55;

    /// <summary>
    /// The main story's first episode that isn't open yet, or null at its end. The rows stand in reading order, in the master
    /// table and with the player.
    /// </summary>
    public static MStoryEpisodeObject? Next(Call call)
    {
        MStoryEpisodeObject[] all = call.Master.m_story_episode ?? [];
        int next = call.User.u_story_episode is [.., { } last]
            ? Array.FindIndex(all, row => row.act_id == last.act_id && row.episode_id == last.episode_id) + 1 : 0;
        return next < all.Length ? all[next] : null;
    }

    /// <summary>Opens the next episode, if the last open one is read and the player has come far enough.</summary>
    public static bool OpenNext(Call call)
    {
        if (call.User.u_story_episode is [.., { read_flag: 0 }] || Next(call) is not { } next || !IsReached(call, next))
            return false;
        Open(call, next.act_id, next.episode_id);
        return true;
    }

    public static void Open(Call call, int actId, int episodeId)
    {
        UStoryEpisodeObject[] open = call.User.u_story_episode ?? [];
        if (open.Any(row => row.act_id == actId && row.episode_id == episodeId)) return;
        call.User.u_story_episode = [.. open, new UStoryEpisodeObject { act_id = actId, episode_id = episodeId }];
    }

    public static UStoryEventEpisodeObject OpenEventEpisode(Call call, int storyId, int episodeId) => Rows.Open(
        ref call.User.u_story_event_episode, row => (row.event_story_id, row.event_story_episode_id),
        new UStoryEventEpisodeObject { event_story_id = storyId, event_story_episode_id = episodeId });

    public static MStoryProgramLessonEpisodeObject? LessonEpisode(Call call, int programId, int lessonId, int episodeId) =>
        Array.Find(
        call.Master.m_story_program_lesson_episode ?? [],
        row => row.program_id == programId && row.lesson_id == lessonId && row.lesson_episode_id == episodeId);

    public static void OpenLessonEpisode(Call call, MStoryProgramLessonEpisodeObject episode) => Rows.Open(
        ref call.User.u_story_program_lesson_episode, row => (row.program_id, row.lesson_id, row.lesson_episode_id),
        new UStoryProgramLessonEpisodeObject
        {
            program_id = episode.program_id,
            lesson_id = episode.lesson_id,
            lesson_episode_id = episode.lesson_episode_id,
        });

    /// <summary>Opens what a card and the player's intimacy with it open.</summary>
    public static void OpenBackstage(Call call, MCardObject card)
    {
        UserObject user = call.User;
        int intimacy = Array.Find(user.u_card_intimacy ?? [], row => row.bloom_group_id == card.bloom_group_id)?.intimacy ?? 0;
        foreach (MStoryBackstageEpisodeObject episode in call.Master.m_story_backstage_episode ?? [])
        {
            if (episode.card_id == card.card_id && episode.backstage_open_intimacy <= intimacy)
            {
                Rows.Open(ref user.u_story_backstage_episode, row => (row.backstage_id, row.backstage_episode_id),
                    new() { backstage_id = episode.backstage_id, backstage_episode_id = episode.backstage_episode_id });
            }
        }
        foreach (MStoryCrossBackstageObject story in call.Master.m_story_cross_backstage ?? [])
        {
            if (story.cross_card_id1 != card.card_id && story.cross_card_id2 != card.card_id) continue;
            UStoryCrossBackstageObject row = Rows.Open(ref user.u_story_cross_backstage, row => row.cross_backstage_id,
                new() { cross_backstage_id = story.cross_backstage_id });
            if (story.cross_card_id1 == card.card_id) row.cross_card1_get_flag = 1;
            if (story.cross_card_id2 == card.card_id) row.cross_card2_get_flag = 1;
        }
    }

    /// <summary>Whether the next episode waits for story experience.</summary>
    public static bool AsksForExperience(Call call) =>
        call.Status.player_rank >= ExperienceRank && Next(call)?.story_open_value > call.Status.story_exp;

    private static bool IsReached(Call call, MStoryEpisodeObject episode)
    {
        int rank = Array.Find(call.Master.m_story_open ?? [], row => row.act_id == episode.act_id)?.story_open_rank ?? 0;
        return call.Status.player_rank >= rank
            && (call.Status.player_rank < ExperienceRank || call.Status.story_exp >= episode.story_open_value);
    }
}
