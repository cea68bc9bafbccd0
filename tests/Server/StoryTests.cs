namespace K7.Server.Tests;

using Basic = Api.Info.Basic.Response;
using End = Api.Lesson.End;
using Eventopen = Api.Story.Eventopen;
using Lessonopen = Api.Story.Lessonopen;
using Main = Api.Story.Main;
using Register = Api.Offerwall.Register;
using Select = Api.Revival.Select;
using Start = Api.Lesson.Start;
using Step = Api.Lesson.Step;

/// <summary>What opens an episode, and what doesn't.</summary>
public sealed class StoryTests
{
    private const int Bookmark = 15;

    [Fact]
    public async Task ANewPlayerHasTheFirstChapterAndTheBeginningOfEveryOtherKind()
    {
        await using var director = await Director.OnDay(1, skipTutorial: false);
        var user = director.User;
        Assert.Equal(Enumerable.Range(1, 10).Select(episode => (1, episode)),
            user.u_story_episode!.Select(row => (row.act_id, row.episode_id)));
        Assert.Equal([101, 201, 301, 401, 601, 701, 801], user.u_story_event_episode!.Select(row => row.event_story_id));
        Assert.Single(user.u_story_cross_backstage!);
        Assert.Single(user.u_story_camp_backstage!);
        // Not even in the tutorial is a locked episode paid for.
        Assert.Equal(400, await director.Client.Status(new Main.Request.Main { act_id = 2, episode_id = 1 }));
    }

    [Fact]
    public async Task HomeCallsToTheStoryAsLongAsThereIsSomethingToRead()
    {
        await using var director = await Director.OnDay(1);
        await director.Prepare(player =>
        {
            player.User.u_mypage_announce!.story_open_flag = 1;
            foreach (var episode in player.User.u_story_episode![..^2])
                episode.read_flag = 1;
        });
        Assert.Equal((1, 0), (await Read(9), await Read(10)));

        async Task<int> Read(int episode)
        {
            await director.Do<Main.Response.Main>(new Main.Request.Main { act_id = 1, episode_id = episode });
            return director.User.u_mypage_announce!.story_open_flag;
        }
    }

    [Theory]
    [InlineData(101, 2, 200)]
    [InlineData(101, 3, 400)] // out of turn
    [InlineData(301, 2, 400)] // takes no bookmarks
    [InlineData(801, 2, 474)] // takes another kind
    [InlineData(802, 1, 400)] // before the prologue's end
    [InlineData(801, 3, 400)] // the epilogue, before any season
    public async Task ABookmarkOpensAnEventsNextEpisodeAndIsTakenOnce(int story, int episode, int status)
    {
        await using var director = await Director.OnDay(1);
        var request = new Eventopen.Request.Main { event_story_id = story, event_story_episode_id = episode };
        await AskTwice(director, request, status);
    }

    [Fact]
    public async Task NoBookmarkOpensAnEpisodeWhileItsEventIsPlayedAgain()
    {
        await using var director = await Director.OnDay(13);
        var request = new Eventopen.Request.Main { event_story_id = 101, event_story_episode_id = 2 };
        await director.Do<Select.Response.Main>(new Select.Request.Main { event_revival_id = 10101, event_id = 10101 });
        Assert.Equal(400, await director.Client.Status(request));
        await director.ComeBack(17);
        Assert.Equal(200, await director.Client.Status(request));
    }

    [Theory]
    [InlineData(1, 200)]
    [InlineData(4, 400)] // takes no bookmarks
    public async Task ABookmarkOpensAShortStoryAndIsTakenOnce(int program, int status)
    {
        await using var director = await Director.OnDay(1);
        await AskTwice(director, new Lessonopen.Request.Main { program_id = program, lesson_id = 1, lesson_episode_id = 3 },
            status);
    }

    [Theory]
    [InlineData("2-1", 200)]
    [InlineData("2-2", 400)]
    [InlineData("1-1", 400)]
    public async Task AVideoIsOnlyForTheLockedEpisodeThatTheListShows(string episode, int status)
    {
        await using var director = await Director.OnDay(1);
        Assert.Equal(status, await director.Client.Status(new Register.Request.Main { place = "5", story_id = episode }));
    }

    [Fact]
    public async Task ALessonsThirdMissionOpensItsExtraStory()
    {
        await using var fixture = new ServerFixture();
        using var client = await fixture.Register();
        // The mission asks for two clears.
        foreach (var opens in new[] { false, true })
        {
            var hash = (await client.Do<Start.Response.Main>(
                new Start.Request.Main { program_id = 1, lesson_id = 1, use_deck_no = 1 })).hash;
            for (var turn = 1; turn <= 3; turn++)
            {
                hash = (await client.Do<Step.Response.Main>(
                    new Step.Request.Main { program_id = 1, lesson_id = 1, hash = hash, lesson_count = turn })).hash;
            }
            var end = await client.Do<End.Response.Main>(
                new End.Request.Main { program_id = 1, lesson_id = 1, hash = hash, lesson_count = 4 });
            // The first clear achieves the other two, and each is paid once.
            Assert.Equal(opens ? 1 : 2, end.lesson_mission_achievement!.item_event_info!.Single().num);
            var user = (await client.Do<Basic.Main>()).user!;
            Assert.Equal(opens, (user.u_story_program_lesson_episode ?? []).Any(row => row.lesson_episode_id == 10));
        }
    }

    private static async Task AskTwice(Director director, object request, int status)
    {
        var before = Bookmarks();
        Assert.Equal(status, await director.Client.Status(request));
        Assert.Equal(status, await director.Client.Status(request));
        await director.ComeBack(1);
        Assert.Equal(status == 200 ? before - 1 : before, Bookmarks());

        int Bookmarks() => director.User.u_item!.Single(row => row.item_id == Bookmark).num;
    }
}
