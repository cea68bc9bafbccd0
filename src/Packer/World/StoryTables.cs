/*
 * Fills the tables of the main story, event stories, card stories and album pictures from the
 * source. Fill goes through the chapters itself, collecting acts, episodes and opening ranks in
 * lists, then calls FillTales and FillCardStories and ends with the pictures. Titles go into
 * world.Texts under numbers worked out from the story's number, so stories that share a text table
 * must keep to their own slots. An episode without any content stops the run with an error,
 * through NeedPlot.
 */
namespace K7.Packer.World;

/// <summary>The main story, the stories of events and of cards, and the pictures that reading brings.</summary>
internal static class StoryTables
{
    public static void Fill(WorldDraft world)
    {
        var (acts, episodes, opens) = (new List<MStoryActObject>(), new List<MStoryEpisodeObject>(),
            new List<MStoryOpenObject>());
        // Stands outside the loop because the experience needed grows from chapter to chapter and
        // doesn't start again at each one.
        var experience = 0L;
        foreach (var chapter in world.Source.All("chapter"))
        {
            acts.Add(new MStoryActObject { act_id = chapter.Number, section_id = chapter.Get("section").Number });
            Thing[] parts = [.. chapter.All("episode")];
            // A chapter opens as a whole or, with a rank for each, episode by episode.
            var ranks = chapter.Get("rank");
            // One rank opens the whole chapter and gets a row of its own. With a rank for each
            // episode there is no such row, and any other count is an error, so the lookup by
            // place further down can't run past the end.
            if (ranks.Words.Length == 1)
                opens.Add(new() { story_open_id = chapter.Number, act_id = chapter.Number, story_open_rank = ranks.Number });
            else if (ranks.Words.Length != parts.Length)
                throw ranks.Error($"There are {parts.Length} episodes, so \"rank\" has one number or {parts.Length}.");
            foreach (var (place, episode) in parts.Index())
            {
                // The game shows the three lines in three places.
                var name = $"{chapter.Get("heading").Text}\nEpisode {episode.Number}\n{episode.Name}";
                NeedPlot(episode);
                // Episodes of section 1 open by rank, those of other sections by the experience
                // gathered so far. "every" is read only for the latter.
                var byRank = chapter.Get("section").Number == 1;
                var every = byRank ? null : chapter.Get("every");
                // The last number of "every" repeats for the remaining episodes. With "100 200"
                // and four episodes the steps are 100, 200, 200, 200, so the totals are 100, 300,
                // 500 and 700, and the next chapter goes on from 700. In section 1 nothing is
                // added.
                experience += every?.NumberAt(Math.Min(place, every.Words.Length - 1)) ?? 0;
                // Episode 12 of chapter 3 has text number 312, so episode numbers must stay below
                // 100. A single rank is repeated as the opening value of each episode in the
                // chapter.
                episodes.Add(new MStoryEpisodeObject
                {
                    act_id = chapter.Number,
                    episode_id = episode.Number,
                    episode_name_id = world.Texts.Add("D_StoryMain", chapter.Number * 100 + episode.Number, name, episode),
                    story_open_value = byRank ? ranks.NumberAt(Math.Min(place, ranks.Words.Length - 1)) : experience,
                });
            }
        }
        world.Master.m_story_act = [.. acts];
        world.Master.m_story_episode = [.. episodes];
        world.Master.m_story_open = [.. opens];
        FillTales(world);
        FillCardStories(world);
        // "opens" holds two numbers, the act and then the episode whose reading brings the
        // picture. Without it both stay null.
        world.Master.m_illust_album = [.. world.Source.All("picture").Select(picture => new MIllustAlbumObject
        {
            illust_album_id = picture.Number, tab_id = picture.Get("tab").Number,
            illust_title_id = world.Texts.Add("D_StoryIllust", picture.Number, picture.Get("name").Text, picture),
            act_id = picture.Find("opens")?.Number, episode_id = picture.Find("opens")?.NumberAt(1),
        })];
    }

    /// <summary>The date by which lists sort and filter a story.</summary>
    public static string Told(Thing story) => story.Find("told") is not { } told ? WorldDraft.Begin
        : DateOnly.TryParseExact(told.Text, "yyyy-MM-dd", out _) ? $"{told.Text} 00:00:00"
        : throw told.Error("A date reads 2020-07-13.");

    public static int BookmarkFlag(Thing story) => story.Find("no-bookmarks") is null ? 1 : 0;

    private static void FillTales(WorldDraft world)
    {
        var tales = world.Source.All("tale");
        // The title takes the number tale * 100 and the episodes the numbers after it: tale 4 has
        // its title at 400 and its first episode at 401. That leaves room for 99 episodes.
        world.Master.m_story_event = [.. tales.Select(tale => new MStoryEventObject
        {
            event_story_id = tale.Number,
            event_story_name_id = world.Texts.Add("D_StoryEvent", tale.Number * 100, tale.Get("name").Text, tale),
            bookmark_open_flag = BookmarkFlag(tale),
            original_event_id = world.Source.Find(tale, "event", tale.Get("event").Text).Number,
            tab_type = tale.Find("tab") is { } tab ? ProgramTables.TeamOf(tab) : null,
            op_date = Told(tale),
        })];
        // EpisodesOf runs only as this array is filled, so its texts are added, and its errors
        // raised, here.
        world.Master.m_story_event_episode = [.. tales.SelectMany(tale => EpisodesOf(world, tale))];
    }

    private static IEnumerable<MStoryEventEpisodeObject> EpisodesOf(WorldDraft world, Thing tale)
    {
        var episodes = tale.All("episode").ToArray();
        // Ids and headings follow the position in the source, so moving an episode or putting one
        // in between renumbers those after it.
        for (var i = 0; i < episodes.Length; i++)
        {
            NeedPlot(episodes[i]);
            // Only the tab "all" changes the headings: three episodes become "Prologue 1",
            // "Prologue 2" and "Epilogue", and a single one is just "Epilogue". A tale without a
            // tab has plain episode numbers.
            var heading = tale.Find("tab")?.Text != "all" ? $"Episode {i + 1}"
                : i == episodes.Length - 1 ? "Epilogue" : $"Prologue {i + 1}";
            // "points", where given, needs a number for each episode; without it they open at 0,
            // 1000, 2000 and so on. A tale that names no bookmark item uses the one called
            // "bookmark".
            yield return new()
            {
                event_story_id = tale.Number,
                event_story_episode_id = i + 1,
                event_story_episode_name_id =
                    world.Texts.Add("D_StoryEvent", tale.Number * 100 + i + 1, $"{heading}\n{episodes[i].Text}", episodes[i]),
                // The first one is free, the others open on the way.
                story_open_event_point = tale.Find("points")?.NumberAt(i) ?? i * 1000,
                bookmark_item_id = world.Source.Find(tale, "item", tale.Find("bookmark")?.Text ?? "bookmark").Number,
                bookmark_consume_num = 1,
            };
        }
    }

    private static void FillCardStories(WorldDraft world)
    {
        var (crossings, camps) = (world.Source.All("crossing"), world.Source.All("camp"));
        // The result is dropped on purpose: asking for "plot" is the check that the story has one.
        foreach (var story in crossings.Concat(camps))
            story.Get("plot");
        // Crossings and camps share one text table and may have the same number, so the last digit
        // tells them apart: crossing 4 uses text 40 and camp 4 uses 41.
        world.Master.m_story_cross_backstage = [.. crossings.Select(story => story.Get("with").List is [var first, var second]
            ? new MStoryCrossBackstageObject
            {
                cross_backstage_id = story.Number,
                cross_backstage_name_id = world.Texts.Add("D_StoryCross", story.Number * 10, story.Name, story),
                cross_card_id1 = world.CardId(story, first),
                cross_card_id2 = world.CardId(story, second),
                op_date = Told(story),
            }
            : throw story.Error("A crossing is with two cards."))];
        world.Master.m_story_camp_backstage = [.. camps.Select(story => new MStoryCampBackstageObject
        {
            camp_backstage_id = story.Number,
            camp_backstage_name_id = world.Texts.Add("D_StoryCross", story.Number * 10 + 1, story.Name, story),
            card_id = world.CardId(story, story.Get("with").Text),
            op_date = Told(story),
            sample_flag = story.Find("trial") is null ? 0 : 1,
        })];
    }

    /// <summary>What happens is for those who write the scenes; players read only the title.</summary>
    private static void NeedPlot(Thing episode)
    {
        // Looks for anything at all written under the episode, not for a certain field.
        if (episode.Everything.Count == 0)
            throw episode.Error("What happens in this episode?");
    }
}
