/*
 * Checks how SysMaster finds rows: single ones by their sorted key, others by columns without
 * order, and whole lists with their filters. Tests put small tables straight into Master, some
 * after loading the small troupe. Two broader tests guard the query classes themselves: one calls
 * their public static methods with arguments that match nothing, the other measures that single
 * lookups allocate no memory.
 */
using System.Reflection;
using K7.Engine.Diagnostics;
using K7.Engine.Tests;

namespace K7.Game.Tests.data;

public sealed class LookupTests : DataTest
{
    [Theory]
    [InlineData(1, 1)]
    [InlineData(5, 5)]
    [InlineData(7, 7)]
    [InlineData(4, null)]
    [InlineData(8, null)]
    [InlineData(0, null)]
    [InlineData(-5, null)]
    public void Halving_finds_what_is_there(int id, int? found)
    {
        // The rows are in order of id, as halving needs. The first keeps its default id, yet
        // asking for 0 must find nothing. 4 falls into a gap, 8 past the end.
        Master.m_item = [new(), new() { item_id = 1 }, new() { item_id = 3 }, new() { item_id = 5 }, new() { item_id = 7 }];
        Assert.Equal(found, SysMaster.GetItemObject(id)?.item_id);
        // With one row the first and last positions coincide, the shortest search there is.
        Master.m_item = [new() { item_id = 7 }];
        Assert.Equal(id == 7 ? 7 : null, SysMaster.GetItemObject(id)?.item_id);
    }

    /// <summary>Tables are sorted by their first number, so these questions must not count on the second one.</summary>
    [Fact]
    public void Rows_are_found_by_numbers_that_the_table_is_not_sorted_by()
    {
        // Events 1 and 3 have no program, so their program_id is 0; asking for program 0 must
        // still give null instead of one of them.
        Master.m_event =
        [
            new() { event_id = 1, event_type = 5 }, new() { event_id = 2, event_type = 1, program_id = 8 },
            new() { event_id = 3, event_type = 1 },
        ];
        // Theaters stand as 9, 3: a search by halving over that column could miss the 9.
        Master.m_program_theater = [new() { program_id = 1, theater_id = 9 }, new() { program_id = 2, theater_id = 3 }];
        Master.m_task_rookie =
        [
            new() { task_rookie_id = 1, task_rookie_type = 9 }, new() { task_rookie_id = 2, task_rookie_type = 1 },
        ];
        // Cast to uint, -1 would equal this id, so a negative number must be turned away before
        // the comparison.
        Master.m_product = [new() { product_id = uint.MaxValue }];
        Assert.Equal(1, SysMaster.GetPetitEventObject()!.event_id);
        Assert.Equal(2, SysMaster.GetEventObject(8)!.event_id);
        Assert.Null(SysMaster.GetEventObject(0));
        Assert.Equal(1, SysMaster.GetProgramTheaterObject_02(9)!.program_id);
        Assert.Equal(1, SysMaster.GetTaskRookieObject_02(9)!.task_rookie_id);
        Assert.Null(SysMaster.GetProductObject(-1));
    }

    [Fact]
    public void Lists_are_in_order_and_know_a_missing_table_from_a_missing_row()
    {
        // Null means that the table has not come; an empty list, as for story 7 below, means that
        // it has no such row.
        Assert.Null(SysMaster.GetStoryEventEpisodeObjectList(1));
        Master.m_story_event_episode =
        [
            new() { event_story_id = 1, event_story_episode_id = 3 }, new() { event_story_id = 2, event_story_episode_id = 1 },
            new() { event_story_id = 1, event_story_episode_id = 2 },
        ];
        Assert.Equal([2, 3], SysMaster.GetStoryEventEpisodeObjectList(1)!.Select(row => row.event_story_episode_id));
        Assert.Equal([], SysMaster.GetStoryEventEpisodeObjectList(7)!);

        // Lesson 100 is left out for program 1, which has another lesson, but stays for program 2,
        // where it is the sole one. The tutorial's question looks for it directly.
        Master.m_program_lesson =
        [
            new() { program_id = 1, lesson_id = 1 }, new() { program_id = 1, lesson_id = 100 },
            new() { program_id = 2, lesson_id = 100 },
        ];
        Assert.Equal([1], SysMaster.GetProgramLessonObjectList(1).Select(row => row.lesson_id));
        Assert.Equal([100], SysMaster.GetProgramLessonObjectList(2).Select(row => row.lesson_id));
        Assert.Equal(100, SysMaster.GeTTutorialtProgramLessonObjectList()!.lesson_id);
    }

    [Fact]
    public void The_story_goes_on_from_act_to_act()
    {
        Master.m_story_episode =
        [
            new() { act_id = 1, episode_id = 1 }, new() { act_id = 1, episode_id = 2 }, new() { act_id = 2, episode_id = 1 },
        ];
        // After the last episode of act 1 comes the first of act 2. The last act has nothing after
        // it, and an act that is not in the table gives null too.
        Assert.Same(Master.m_story_episode[2], SysMaster.GetNextStoryEpisodeObject(1, 2));
        Assert.Null(SysMaster.GetNextStoryEpisodeObject(2, 1));
        Assert.Null(SysMaster.GetNextStoryEpisodeObject(3, 1));
    }

    [Fact]
    public void Characters_come_by_team_with_its_ensemble()
    {
        SmallTroupe.Begin();
        // Character 2 is of team type 6, the spring ensemble, and still counts as Spring here and
        // in GetTeamType. Character 9, the coach, is the material that the shorter lists leave
        // out.
        Assert.Equal([1, 2], SysMaster.GetSpringCharactorIdList_ExceptMaterial());
        Assert.Equal([1, 2, 9], SysMaster.GetCharactorIdList(Sys.TeamType.Spring, null)!);
        Assert.Equal([1, 2, 3], SysMaster.GetCharactorIdList_ExceptMaterial()!);
        Assert.Null(SysMaster.GetCharactorIdList_ExceptMaterial(Sys.TeamType.SummerEnsemble));
        Assert.Equal(Sys.TeamType.Spring, SysMaster.GetTeamType(2));
    }

    [Fact]
    public void Of_the_campaigns_without_a_kind_only_some_count()
    {
        // Campaigns 1 and 3 have no campaign_type. That keeps 1 out of the digest, while 3 is
        // still listed for scouts.
        Master.m_campaign =
        [
            new() { campaign_id = 1, campaign_target = 2 }, new() { campaign_id = 2, campaign_target = 2, campaign_type = 6 },
            new() { campaign_id = 3, campaign_target = 4 },
        ];
        Assert.Equal([2], SysMaster.GetCampaignInfoDigest().Select(row => row.campaign_id));
        Assert.Equal([3], SysMaster.GetCampaignInfoScout().Select(row => row.campaign_id));
    }

    [Theory]
    [InlineData(1, 41)]
    [InlineData(10, 42)]
    [InlineData(5, null)]
    public void A_scout_s_letter_is_found_among_what_it_brings(int draws, int? letter)
    {
        // A letter is an item of category 3 with effect_type 1, so 15 is none.
        Master.m_item =
        [
            new() { item_id = 15, item_category = 3 }, new() { item_id = 41, item_category = 3, effect_type = 1 },
            new() { item_id = 42, item_category = 3, effect_type = 1 },
        ];
        Master.m_scout =
        [
            new()
            {
                // One draw looks in bonus_once and passes over an entry without an option and item
                // 15 before it finds 41. Ten draws look in the other list, where 41 is of type 100
                // and does not count. Five draws match neither, but the answer is still an object,
                // with an empty option_id.
                scout_id = 3,
                bonus_once = new()
                {
                    item_event_info =
                        [new() { type = 102 }, new() { type = 102, option_id = 15 }, new() { type = 102, option_id = 41 }],
                },
                bonus_continuously = new()
                {
                    item_event_info = [new() { type = 100, option_id = 41 }, new() { type = 102, option_id = 42 }],
                },
            },
        ];
        Assert.Equal(letter, SysMaster.GetScoutBonusLetterInfo(3, draws).option_id);
    }

    /// <summary>Nothing that the server left out may stop a screen, before the first reply or later.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Every_question_has_an_answer_for_what_is_not_there(bool isBegun)
    {
        if (isBegun)
            SmallTroupe.Begin();
        // The calls would fill the log with complaints. The writer is static, so the finally block
        // has to put it back for the tests that follow.
        Log.Writer = _ => { };
        try
        {
            // Nothing is asserted: a method that throws makes Invoke throw, and the test fails. A
            // method added to one of these classes is covered without a change here. Generic
            // methods would need a type argument, and by-ref-like parameters cannot be boxed for
            // Invoke, so both are skipped.
            foreach (var facade in (Type[])[typeof(SysMaster), typeof(SysUser), typeof(SysString), typeof(SysSound), typeof(Sys)])
                foreach (var method in facade.GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly))
                    if (!method.IsGenericMethod && !method.GetParameters().Any(parameter => parameter.ParameterType.IsByRefLike))
                        method.Invoke(null, [.. method.GetParameters().Select(parameter => Unknown(parameter.ParameterType))]);
        }
        finally
        {
            Log.Writer = Console.Error.WriteLine;
        }

        static object? Unknown(Type type)
        {
            // 999 is an id that the small troupe does not use.
            if (type == typeof(int))
                return 999;
            if (type == typeof(string))
                return "";
            if (type.IsArray)
                return Array.CreateInstance(type.GetElementType()!, 0);
            // A label needs a scene object to live on. Other types get their default value or a
            // new instance, so a class without a public parameterless constructor would fail here
            // until it has a case of its own.
            return type == typeof(Engine.Ui.Label) ? new Engine.Scene.SceneObject("Label").AddComponent<Engine.Ui.Label>()
                : type.IsInterface || type == typeof(Engine.Ui.Sprite) ? null
                : Activator.CreateInstance(type);
        }
    }

    [Fact]
    public void Questions_about_single_things_allocate_nothing()
    {
        SmallTroupe.Begin();
        Master.m_event_card_level = [new() { event_id = 1, card_level = 1 }];
        Player.u_item = [new() { item_id = 2, num = 5 }, new() { item_id = 1 }];
        // Checks the answers and also gets the work of a first call done before allocations are
        // counted. The 1 is the last row's level, since event 2 has none; card 10 at its highest
        // level 20 adds 0.
        Assert.Equal(1 + 70 + 5 + 2, Ask());
        Assert.Equal(0, Steady.Allocations(() => Ask()));

        static int Ask() => SysMaster.GetEventCardLevelObject(2, 2)!.card_level
            + SysMaster.GetCardMaxLevel(21, 0)
            + SysUser.GetItemNum(2)
            + SysUser.SumUnitCardCheck(101, Sys.UnitType.Performance, 1) + (int)SysMaster.GetCardNextLevelExp(10, 20, 0, 0);
    }
}
