using K7.Packer.World;

namespace K7.Packer.Story;

/// <summary>An episode that the world lists, and that therefore needs a script.</summary>
/// <param name="Key">The name of its files, such as "main_001_002".</param>
/// <param name="Heading">What its list calls it: "Episode 2" or "Epilogue"; empty where episodes have only a title.</param>
public sealed record ListedEpisode(string Key, string Heading, string Title)
{
    public static IEnumerable<ListedEpisode> All(WorldContent world)
    {
        var master = world.Master;
        var texts = world.Texts.Categories.ToDictionary(category => category.Name, category => category.Entries);
        return
        [
            .. master.m_story_episode!.Select(row =>
                Of($"main_{row.act_id:000}_{row.episode_id:000}", "D_StoryMain", row.episode_name_id)),
            .. master.m_story_event_episode!.Select(row => Of(
                $"event_{row.event_story_id:000}_{row.event_story_episode_id:000}", "D_StoryEvent",
                    row.event_story_episode_name_id)),
            .. master.m_story_backstage_episode!.Select(row =>
                Of($"back_{row.backstage_id:000}_{row.backstage_episode_id:000}", "D_StoryBack", row.backstage_episode_name_id)),
            .. master.m_story_program_lesson_episode!.Select(row => Of(
                $"StoryMini{row.program_id:000}_{row.lesson_id:000}_{row.lesson_episode_id:000}", "D_StoryMini",
                row.lesson_episode_name_id)),
            .. master.m_story_cross_backstage!.Select(row =>
                Of($"cross_{row.cross_backstage_id:000}", "D_StoryCross", row.cross_backstage_name_id)),
            .. master.m_story_camp_backstage!.Select(row =>
                Of($"camp_{row.camp_backstage_id:000}", "D_StoryCross", row.camp_backstage_name_id)),
            .. master.m_story_camp_backstage!.Where(row => row.sample_flag == 1).Select(row =>
                Of($"camp_{row.camp_backstage_id:000}s", "D_StoryCross", row.camp_backstage_name_id)),
        ];

        // The lines above a title say which chapter and episode it is.
        ListedEpisode Of(string key, string category, int id)
        {
            string[] lines = ["", .. texts[category].Find(entry => entry.Id == id)?.Text.Split('\n') ?? [""]];
            return new(key, lines[^2], lines[^1]);
        }
    }
}
