namespace K7.Packer.World;

/// <summary>The main story, the stories of events, and the pictures that reading brings.</summary>
internal static class StoryTables
{
    public static void Fill(WorldDraft world)
    {
        var (acts, episodes, opens) = (new List<MStoryActObject>(), new List<MStoryEpisodeObject>(),
            new List<MStoryOpenObject>());
        foreach (var chapter in world.Source.All("chapter"))
        {
            acts.Add(new MStoryActObject { act_id = chapter.Number, section_id = chapter.Get("section").Number });
            opens.Add(new MStoryOpenObject
            {
                story_open_id = chapter.Number,
                act_id = chapter.Number,
                story_open_rank = chapter.Get("rank").Number
            });
            foreach (var episode in chapter.All("episode"))
            {
                // The game shows the three lines in three places.
                var name = $"{chapter.Get("heading").Text}\nEpisode {episode.Number}\n{episode.Name}";
                NeedPlot(episode);
                episodes.Add(new MStoryEpisodeObject
                {
                    act_id = chapter.Number,
                    episode_id = episode.Number,
                    episode_name_id = world.Texts.Add("D_StoryMain", chapter.Number * 100 + episode.Number, name, episode),
                });
            }
        }
        world.Master.m_story_act = [.. acts];
        world.Master.m_story_episode = [.. episodes];
        world.Master.m_story_open = [.. opens];
        FillTales(world);
        world.Master.m_illust_album = [.. world.Source.All("picture").Select(picture => new MIllustAlbumObject
        {
            illust_album_id = picture.Number, tab_id = picture.Get("tab").Number,
            illust_title_id = world.Texts.Add("D_StoryIllust", picture.Number, picture.Get("name").Text, picture),
            act_id = picture.Find("opens")?.Number, episode_id = picture.Find("opens")?.NumberAt(1),
        })];
    }

    private static void FillTales(WorldDraft world)
    {
        var tales = world.Source.All("tale");
        world.Master.m_story_event = [.. tales.Select(tale => new MStoryEventObject
        {
            event_story_id = tale.Number, event_story_name_id = world.Texts.Add("D_StoryEvent", tale.Number * 100,
                tale.Get("name").Text, tale),
            bookmark_open_flag = 1, original_event_id = world.Source.Find(tale, "event", tale.Get("event").Text).Number,
            tab_type = tale.Get("tab") is { Text: "all" } ? 10 : WorldDraft.TeamOf(tale, tale.Get("tab").Text),
            op_date = WorldDraft.Begin,
        })];
        foreach (var episode in tales.SelectMany(tale => tale.All("episode")))
            NeedPlot(episode);
        world.Master.m_story_event_episode = [.. tales
            .SelectMany(tale => tale.All("episode").Select((episode, i) => new MStoryEventEpisodeObject
        {
            event_story_id = tale.Number, event_story_episode_id = i + 1,
            event_story_episode_name_id = world.Texts.Add("D_StoryEvent", tale.Number * 100 + i + 1,
                $"Episode {i + 1}\n{episode.Text}", episode),
            // The first one is free, the others open on the way.
            story_open_event_point = i * 1000, bookmark_item_id = world.Source.Find(tale, "item", "bookmark").Number,
            bookmark_consume_num = 1,
        }))];
    }

    /// <summary>What happens is for those who write the scenes; players read only the title.</summary>
    private static void NeedPlot(Thing episode)
    {
        if (episode.Everything.Count == 0)
            throw episode.Error("What happens in this episode?");
    }
}
