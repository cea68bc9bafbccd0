/*
 * Turns the source's programs, lessons and shows into six master tables. Fill walks the programs
 * once; its helpers build the rows, throw on entries of the wrong shape and put names into
 * world.Texts. Rows are joined by program and lesson number, and the ids of many texts are worked
 * out from the same numbers, so renumbering an entry moves both. The master tables are assigned
 * only after the whole walk. Where a program has a show, world.Master.m_card must be filled
 * beforehand, since the cast is looked up there.
 */
namespace K7.Packer.World;

/// <summary>Programs: plays with their lessons and shows, and what happens after a lesson.</summary>
internal static class ProgramTables
{
    private const int Turns = 4; // of a lesson that doesn't say
    /// <summary>
    /// Stories counts on the last digit being 0, which none of the three ordinary episodes has.
    /// </summary>
    private const int ExtraEpisode = 10;
    private const int Parts = 6; // of a show

    /// <summary>
    /// The order gives the bits of week_bit. OneOf counts from 1, so saturday is 1 &lt;&lt; 0 = 1,
    /// tuesday 1 &lt;&lt; 4 = 16 and sunday 1 &lt;&lt; 6 = 64. "weekend" is written out as 65,
    /// sunday and saturday together, so moving either of them here would break that number.
    /// </summary>
    private static readonly string[] Weekdays = ["saturday", "friday", "thursday", "wednesday", "tuesday", "monday", "sunday"];

    public static void Fill(WorldDraft world)
    {
        var (programs, lessons, missions) = (new List<MProgramObject>(), new List<MProgramLessonObject>(),
            new List<MProgramLessonMissionObject>());
        var (stories, spots, shows) = (new List<MStoryProgramLessonEpisodeObject>(), new List<MProgramLessonSpotObject>(),
            new List<MProgramTheaterObject>());
        var seasons = Season.All(world.Source);
        foreach (var program in world.Source.All("program"))
        {
            // The season is null for a program that belongs to none; then "day" alone settles the
            // type below.
            var (id, season) = (program.Number, Array.Find(seasons, season => season.Program == program));
            var day = program.Find("day")?.Text;
            // A season's kind of program goes before the weekday: a program with both has the
            // season's type, and its day still fills week_bit. With neither, the type is Normal
            // and no bit is set.
            programs.Add(new MProgramObject
            {
                program_id = id,
                program_name_id = world.Texts.Add("D_Program", id, program.Get("name").Text, program),
                team_type = TeamOf(program.Get("team")),
                program_type = (int)(season?.Traits.Program ?? (day is null ? ProgramKind.Normal : ProgramKind.Week)),
                week_bit = day switch { null => 0, "weekend" => 65, _ => 1u << (WorldDraft.OneOf(program, day, Weekdays) - 1) },
                program_open_rank = program.NumberOf("rank", 1),
                show_flag = 1,
                bookmark_open_flag = StoryTables.BookmarkFlag(program),
                section_id = program.NumberOf("section", 1),
            });
            foreach (var lesson in program.All("lesson"))
            {
                lessons.Add(Lesson(world, program, lesson));
                missions.AddRange(Missions(world, program, lesson));
                // Stories checks the number of stories when called, but its texts are added only
                // while AddRange runs through the rows.
                stories.AddRange(Stories(world, program, lesson));
                spots.AddRange(lesson.All("spot").Select(spot => Spot(world, program, lesson, spot.Number)));
            }
            // The traits of the row just added decide whether a show is wanted. A "show" entry
            // under any other kind of program makes no row.
            if (programs[^1].Traits.HasShow)
                shows.Add(Show(world, program, program.Get("show")));
        }
        world.Master.m_program = [.. programs];
        world.Master.m_program_lesson = [.. lessons];
        world.Master.m_program_lesson_mission = [.. missions];
        world.Master.m_story_program_lesson_episode = [.. stories];
        world.Master.m_program_lesson_spot = [.. spots];
        world.Master.m_program_theater = [.. shows];
    }

    /// <summary>A program is one team's, or that of "all".</summary>
    public static int TeamOf(Thing team) => team.Text == "all" ? 10 : WorldDraft.TeamOf(team, team.Text);

    /// <summary>
    /// A lesson with a "spot" leaves the first partner null, because its partners go into the rows
    /// that Spot makes; otherwise "with" names one member. An "and" makes lesson_type 2 and fills
    /// the second partner. The name's text id is program * 1000 + lesson, 12003 for lesson 3 of
    /// program 12. Spot adds 500 for the troupe's name, 12503, so the two stay apart while lesson
    /// numbers are below 500.
    /// </summary>
    private static MProgramLessonObject Lesson(WorldDraft world, Thing program, Thing lesson) => new()
    {
        program_id = program.Number,
        lesson_id = lesson.Number,
        lesson_type = lesson.Find("and") is null ? 1 : 2,
        lesson_name_id = world.Texts.Add("D_Lesson", program.Number * 1000 + lesson.Number, lesson.Name, lesson),
        pre_filename1 = lesson.Find("spot") is null ? world.MemberId(lesson, lesson.Get("with").Text) : null,
        post_filename1 = lesson.Find("spot") is null ? 1 : null,
        pre_filename2 = lesson.Find("and") is { } second ? world.MemberId(second, second.Text) : null,
        post_filename2 = lesson.Find("and") is null ? null : 1,
        need_lp = lesson.Get("lp").Number,
        max_lesson_count = lesson.NumberOf("turns", Turns),
        op_date = WorldDraft.Begin,
    };

    /// <summary>On an outing several partners make a troupe of their own. Their places follow the unit's five.</summary>
    private static MProgramLessonSpotObject Spot(WorldDraft world, Thing program, Thing lesson, int spot) => new()
    {
        program_id = program.Number,
        lesson_id = lesson.Number,
        spot_id = spot,
        team_name_id =
            world.Texts.Add("D_Lesson", program.Number * 1000 + 500 + lesson.Number, lesson.Get("troupe").Name, lesson),
        tmp_team_type = WorldDraft.TeamOf(lesson, lesson.Get("troupe").Word(0)),
        partner_ids = [.. lesson.Get("with").Words.Select((member, i) =>
            new PartnerIdsObject { pre_filename = world.MemberId(lesson, member), post_filename = 1, position_no = 6 + i })],
    };

    /// <summary>
    /// What happens afterwards. One story opens at each of the three marks of mastery, an extra one by a mission.
    /// </summary>
    private static IEnumerable<MStoryProgramLessonEpisodeObject> Stories(WorldDraft world, Thing program, Thing lesson)
    {
        var stories = lesson.All("after").ToArray();
        if (stories.Length is not 0 and not 3)
            throw lesson.Error("A lesson has three stories, or none.");
        // Ten text ids belong to each lesson. For lesson 3 of program 12 they start at 120030: the
        // three stories take 120031 to 120033, and the extra one, episode 10, takes 120030 by way
        // of % 10.
        var row = (program.Number * 1000 + lesson.Number) * 10;
        // Ids 1 to 3 come from the order of the "after" entries, so reordering them renumbers the
        // stories.
        var numbered = stories.Select((story, i) => (Id: i + 1, Story: story))
            .Concat(lesson.All("extra").Select(story => (Id: ExtraEpisode, Story: story)));
        // The story goes to the first member in "with", even where the lesson has several
        // partners.
        return numbered.Select(episode => new MStoryProgramLessonEpisodeObject
        {
            program_id = program.Number,
            lesson_id = lesson.Number,
            lesson_episode_id = episode.Id,
            lesson_episode_name_id = world.Texts.Add("D_StoryMini", row + episode.Id % 10, episode.Story.Text, episode.Story),
            chara_id = world.MemberId(lesson, lesson.Get("with").Word(0)),
            op_date = StoryTables.Told(program),
            bookmark_item_id = world.Source.Find(lesson, "item", "bookmark").Number,
            bookmark_consume_num = 1,
        });
    }

    /// <summary>
    /// Three of them: the first is the same everywhere, the second asks for members of certain teams, the third for a certain
    /// member or for coming back.
    /// </summary>
    private static IEnumerable<MProgramLessonMissionObject> Missions(WorldDraft world, Thing program, Thing lesson)
    {
        (int Type, string Option)[] missions = lesson.All("mission").Select(mission => Mission(world, mission)).ToArray() switch
        {
            [] => [(1, "[]"), (2, "[1,1,0,0]"), (4, "[3]")],
            [(2, _) teams, (3 or 4, _) last] => [(1, "[]"), teams, last],
            _ => throw lesson.Error(
                "The missions are one for \"teams\" and one to \"bring\" somebody or to \"clear\" it, or none."),
        };
        // The place gives mission_id: 1 is the general mission, 2 the one for teams, 3 the last.
        // The pattern above accepts written missions in that order only.
        return missions.Select((mission, i) => new MProgramLessonMissionObject
        {
            program_id = program.Number,
            lesson_id = lesson.Number,
            mission_id = i + 1,
            mission_type = mission.Type,
            mission_option = mission.Option,
        });
    }

    /// <summary>
    /// Gives the type and its option, a list of numbers in brackets. Missions matches on these type
    /// numbers, so a new kind needs a place in its pattern too.
    /// </summary>
    private static (int Type, string Option) Mission(WorldDraft world, Thing mission)
    {
        var words = mission.Words;
        switch (words)
        {
            case ["bring", var member]:
                return (3, $"[{world.MemberId(mission, member)}]");
            case ["clear", var times]:
                return (4, $"[{times}]");
            case ["teams", ..]:
                // One count per team, in the order spring, summer, autumn, winter. After "teams"
                // the words are read in pairs: "teams summer 2 winter 1" puts 2 at index 1 and 1
                // at index 3, which gives "[0,2,0,1]". Teams not named stay at 0.
                var counts = new int[4];
                for (var i = 1; i < words.Length; i += 2)
                    counts[WorldDraft.OneOf(mission, words[i], "spring", "summer", "autumn", "winter") - 1] =
                        mission.NumberAt(i + 1);
                return (2, $"[{string.Join(',', counts)}]");
            default:
                throw mission.Error("A mission is \"bring MEMBER\", \"clear TIMES\" or \"teams TEAM COUNT ...\".");
        }
    }

    private static MProgramTheaterObject Show(WorldDraft world, Thing program, Thing show)
    {
        // The order of the parts matters from here on: it gives their text ids and the position of
        // their cards.
        var parts = show.All("part").Select(part => (Entry: part, Rank: part.Word(0), Role: part.Name)).ToArray();
        if (parts.Length != Parts)
            throw show.Error($"A show has {Parts} parts.");
        // The first of the goods is the ticket. It must have an option_id, or reading the value
        // below throws.
        var ticket = world.Goods(show.Get("ticket")).item_event_info![0];
        // Each show has ten text ids for its cast, of which the parts use six: show 7 has 70 to
        // 75. All cards of one part share its position, counted from 1.
        return new()
        {
            program_id = program.Number,
            theater_id = show.Number,
            synopsis_title_id = world.Texts.Add("D_Theater", show.Number, show.Name, show),
            synopsis_body_id = world.Texts.Add("D_TheaterTitle", show.Number, show.Get("about").Text, show),
            cast_types = [.. parts.Select(part => WorldDraft.OneOf(part.Entry, part.Rank, "lead", "second", "third"))],
            cast_detail_ids = [.. parts.Select((part, i) => new CastDetailIdsObject
            {
                cast_detail_title = world.Texts.Add("D_CastTitle", show.Number * 10 + i, part.Role, part.Entry),
                cast_detail_body = world.Texts.Add("D_CastText", show.Number * 10 + i, Describe(world, part.Entry), part.Entry),
            })],
            cast_formal_card_ids = [.. parts.SelectMany((part, i) => Players(world, part.Entry.Get("by"))
                .Select(card => new CastFormalCardIdsObject { card_id = card, position = i + 1 }))],
            ticket_item_id = ticket.option_id!.Value,
            ticket_consume_num = ticket.num,
        };
    }

    /// <summary>What there is to say of a part, and on a second line who played it first, with the title of their card.</summary>
    private static string Describe(WorldDraft world, Thing part)
    {
        // Of the cards in "by" only the first is told of here, while Players takes all of them.
        var by = part.Get("by");
        var member = world.Source.Find(by, "member", by.Word(0));
        // KeyOf gives the card's number within its member, which has to match one of that member's
        // "card" entries, or First throws.
        var card = member.All("card").First(card => card.Number == world.KeyOf(by, by.List[0]).Card);
        return $"{part.Get("about").Text}\n{member.Get("name").Word(0)} – {card.Get("title").Text}";
    }

    /// <summary>The cards that are original in a part, in all stages of their bloom.</summary>
    private static IEnumerable<int> Players(WorldDraft world, Thing by)
    {
        // A named card leads to its bloom group, and the group to the rows of all its stages, so
        // naming one card is enough. First throws if that card has no row yet.
        var cards = world.Master.m_card!;
        return by.List.Select(card => world.CardId(by, card))
            .Select(id => cards.First(row => row.card_id == id).bloom_group_id)
            .SelectMany(group => cards.Where(row => row.bloom_group_id == group).Select(row => row.card_id));
    }
}
