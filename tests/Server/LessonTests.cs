using K7.Api.User;

namespace K7.Server.Tests;

using Advend = Api.Lesson.Advend;
using Decks = Api.Deck.Lesson;
using Resume = Api.Lesson.Resume;
using Start = Api.Lesson.Start;
using Step = Api.Lesson.Step;

public class LessonTests
{
    [Fact]
    public async Task AUnitNeedsFiveToStartAndKeepsThemUntilTheEnd()
    {
        await using var director = await Director.OnDay(1);
        var unit = director.User.u_deck_lesson![0];
        var start = new Start.Request.Main { program_id = 1, lesson_id = 1, use_deck_no = 1 };
        Assert.Equal(200, await director.Client.Status(Saving(1, last: null)));
        Assert.Equal(400, await director.Client.Status(start));
        Assert.Equal(200, await director.Client.Status(Saving(1, unit.card_no_5)));
        Assert.Equal(200, await director.Client.Status(start));

        Assert.Equal(409, await director.Client.Status(Saving(1, last: null)));
        Assert.Equal(200, await director.Client.Status(Saving(1, unit.card_no_5)));
        Assert.Equal(200, await director.Client.Status(Saving(2, last: null)));

        Decks.Request.Main Saving(int number, long? last) => new()
        {
            deck_lesson =
            [
                new()
                {
                    deck_no = number,
                    card_no_1 = unit.card_no_1,
                    card_no_2 = unit.card_no_2,
                    card_no_3 = unit.card_no_3,
                    card_no_4 = unit.card_no_4,
                    card_no_5 = last,
                },
            ],
        };
    }

    [Fact]
    public async Task WhatWasFoundInALessonThatIsEndedEarlyComesToThePrizes()
    {
        await using var director = await Director.OnDay(1);
        director.Switches.Luck = true;
        var start = await director.Do<Start.Response.Main>(
            new Start.Request.Main { program_id = 1, lesson_id = 1, use_deck_no = 1 });
        var step = await director.Do<Step.Response.Main>(
            new Step.Request.Main { program_id = 1, lesson_id = 1, hash = start.hash, lesson_count = 1 });
        Assert.Equal(1, step.drop_card_count + step.drop_item_count);
        var before = director.User.u_mypage_announce!.box_count;
        await director.Do<Api.Lesson.Destruction.Response.Main>();
        Assert.Equal(before + 1, director.User.u_mypage_announce!.box_count);
    }

    [Fact]
    public async Task ARankFromALessonThatIsEndedEarlyIsToldAtHomeWhateverIsPlayedBefore()
    {
        await using var director = await Director.OnDay(1);
        await director.Do<Start.Response.Main>(new Start.Request.Main { program_id = 1, lesson_id = 1, use_deck_no = 1 });
        await director.Prepare(player => player.Hidden.waiting_exp = director.Master.m_player_rank![2].exp);
        await director.Do<Api.Lesson.Destruction.Response.Main>();
        Assert.True(director.User.u_status!.player_rank > 1);

        await director.Rehearse(1);
        await director.Do<Api.Performance.Support.Response.Main>();
        await director.ComeBack(1);
        Assert.Equal(1, director.User.u_mypage_announce!.rank_replace_old_rank);
        Assert.NotNull(director.User.u_mypage_announce.rank_replace_reward);
    }

    [Fact]
    public async Task ALessonTellsOfTheStoryOnlyWhenItHasOpenedSome()
    {
        await using var director = await Director.OnDay(1);
        await director.Prepare(player => (player.User.u_status!.player_rank, player.User.u_status.player_exp) =
            (55, director.Master.m_player_rank![54].exp));
        await director.ComeBack(1);
        Assert.Equal(0, (await director.Rehearse(1)).rank_exp_story_open_flag);
        var next = director.Master.m_story_episode!.First(row => !director.User.u_story_episode!.Any(
            known => (known.act_id, known.episode_id) == (row.act_id, row.episode_id)));
        await director.Prepare(player => player.User.u_status!.story_exp = next.story_open_value - 1);
        // A new rank on the way changes nothing about that.
        await director.Prepare(player => player.User.u_status!.player_exp = director.Master.m_player_rank![55].exp - 1);
        Assert.Equal(1, (await director.Rehearse(1)).rank_exp_story_open_flag);
        Assert.Equal(56, director.User.u_status!.player_rank);
    }

    [Fact]
    public async Task AnActorsHighThatIsThereFromTheFirstTurnCountsForTheMission()
    {
        await using var director = await Director.OnDay(1);
        await director.Rehearse(1);
        Assert.True(director.User.u_status!.remaining_actorshigh > 0);
        await director.Rehearse(1, lesson: 2);
        Assert.Equal(1, director.User.u_program_lesson!.Single(row => row is { program_id: 1, lesson_id: 2 }).mission1_clear_flag);
    }

    [Fact]
    public async Task TheSpecialStoryComesInTheLastTurnOfTheThirdClearAndWaitsUntilItIsSeen()
    {
        const int Outing = 701;
        await using var director = await Director.OnDay(9);
        var turns = director.Master.m_program_lesson!.First(row => row.program_id == Outing).max_lesson_count;
        await director.Rehearse(Outing);
        await director.Rehearse(Outing);
        Assert.Empty(director.User.u_story_program_lesson_episode ?? []);

        var hash = (await director.Do<Start.Response.Main>(
            new Start.Request.Main { program_id = Outing, lesson_id = 1, use_deck_no = 1 })).hash;
        for (var turn = 1; turn <= turns; turn++)
        {
            var step = await director.Do<Step.Response.Main>(
                new Step.Request.Main { program_id = Outing, lesson_id = 1, hash = hash, lesson_count = turn });
            Assert.Equal(turn == turns ? 10 : null, step.special_lesson_adv_event_info?.lesson_episode_id);
            hash = step.hash;
        }
        var resume = new Resume.Request.Main { program_id = Outing, lesson_id = 1 };
        Assert.Equal(1, (await director.Do<Resume.Response.Main>(resume)).special_lesson_adv_flag);
        await director.Do<Advend.Response.Main>(
            new Advend.Request.Main { program_id = Outing, lesson_id = 1, lesson_episode_id = 10 });
        Assert.Equal(0, (await director.Do<Resume.Response.Main>(resume)).special_lesson_adv_flag);
    }
}
