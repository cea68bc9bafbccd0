namespace K7.Server.Tests;

using Basic = Api.Info.Basic.Response;
using Lesson = Api.Lesson.Start;
using Mypage = Api.Mypage.Mypage.Response;
using Progress = Api.Tutorial.Progress;

/// <summary>What the end of the tutorial gives and takes, and who is shown around again.</summary>
public sealed class TutorialTests
{
    [Fact]
    public async Task ItsEndSendsOnePresentAndClosesItsLesson()
    {
        await using var director = await Director.OnDay(1, skipTutorial: false);
        await director.Rehearse(program: 1, lesson: 100);
        for (var i = 0; i < 2; i++)
            await director.Do<Progress.Response.Main>(new Progress.Request.Main { main_tutorial_id = 20 });
        var user = (await director.Do<Basic.Main>()).user!;
        Assert.Equal(1, user.main_tutorial_clear_flag);
        Assert.Equal(7, user.u_mypage_announce!.box_count); // five of them are the welcome
        Assert.Equal((int)enStatusCode.Closed,
            await director.Client.Status(new Lesson.Request.Main { program_id = 1, lesson_id = 100, use_deck_no = 1 }));
    }

    [Theory]
    [InlineData(30, 0)]
    [InlineData(31, 1)]
    public async Task WhoStayedAwayThirtyDaysIsOfferedTheTour(int day, int flag)
    {
        await using var director = await Director.OnDay(1);
        await director.Do<Mypage.Main>();
        await director.ComeBack(day);
        await director.Do<Mypage.Main>();
        Assert.Equal(flag, director.User.u_mypage_announce!.review_tutorial_flag);
    }
}
