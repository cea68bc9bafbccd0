using System.Numerics;
using K7.Engine.Tests;
using K7.Game.Tests.assets;
using K7.Play;
using static K7.Game.AppScreen.ScreenType;

namespace K7.Game.Tests.jobs;

/// <summary>What the walks of the jobs can't see: sound, garbage, and the fine points of the tap game.</summary>
public sealed class JobTests : StartedGame
{
    private static bool HasMusic => new ArbeitSoundManager.BGMData().IsPlayBGM();

    [Fact]
    public void The_music_goes_on_between_both_screens_which_allocate_nothing_at_rest()
    {
        GoToPair();
        Assert.Equal(0, Rest());
        GoToTown();
        Assert.True(HasMusic);
        Driver.Play(25);
        Assert.Equal(0, Rest());
        Driver.Tap("Btn_Back");
        Driver.WaitForScreen(Arbeit_Top);
        Driver.Play(2);
        Assert.True(HasMusic);
        AppSceneManager.Next(Title_Top);
        Driver.WaitForScreen(Title_Top);
        Driver.Play(2);
        Assert.False(HasMusic);

        long Rest()
        {
            Driver.Play(5);
            return Steady.Allocations(() => Driver.Play(1.5));
        }
    }

    [Fact]
    public void A_link_to_the_town_leads_to_the_choice_of_the_pair()
    {
        GoToPair();
        AppSceneManager.Jump(Arbeit_Game);
        Driver.Play(5);
        Assert.Equal(Arbeit_Top, AppSceneManager.CurrentScreen);
        GoToTown();
    }

    [Fact]
    public void The_review_points_at_the_slots_and_leads_home()
    {
        GoToPair();
        AppUser.IsReview = true;
        TutorialMainManager.Create();
        TutorialMainManager.DownloadResource();
        Driver.WaitUntil(() => !AppResourceManager.IsDownload, "the guide");
        TutorialMainManager.Init();
        AppSceneManager.Next(Arbeit_Top);
        while (Driver.WaitFor("Btn_News | Navi").Name != "Btn_News" && AppUser.IsReview)
        {
            Driver.Tap("Navi");
            Driver.Play(2);
        }
        Assert.False(AppUser.IsReview);
        Driver.WaitForScreen(Mypage_Top);
    }

    [Fact]
    public void The_first_line_hangs_above_the_second_and_as_high_after_every_job()
    {
        GoToPair();
        GoToTown();
        var balloon = AppSceneArbeit.Instance!.Main.Ui.balloon;
        var heights = Heights(first: 0);
        Assert.True(heights.First > heights.Second);
        Assert.Equal(heights, Heights(first: 1));

        (float First, float Second) Heights(int first)
        {
            balloon.PutFirst(first);
            return (balloon[first].Object.LocalPosition.Y, balloon[1 - first].Object.LocalPosition.Y);
        }
    }

    [Fact]
    public void One_press_pops_all_balloons_below_it_and_each_only_once()
    {
        GoToPair();
        GoToTown();
        var hits = new List<int>();
        var balloons = new ArbeitInGameTapItem(AppSceneArbeit.Instance!.Main.Ui.tapLink, AppSceneArbeit.TagName)
        {
            hitCallBack = (_, coin, _) => hits.Add(coin),
        };
        balloons.Setting([Balloon(0, 1), Balloon(20, 2), Balloon(-20, 4), Balloon(300, 8)]);
        Driver.Play(0.5);
        Driver.Tap(Sight.MiddleOf(Driver.WaitFor("Town")));
        Driver.Tap(Sight.MiddleOf(Driver.WaitFor("Town")));
        Assert.Equal([1, 2, 4], hits.Order());

        static SheetData Balloon(float x, int coins) =>
            new(0, new Vector2(x, 0), new() { scale = 1, speed = 4, colorId = 1, coinNum = coins, coinRate = 1 });
    }

    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    public void Thirty_seconds_end_after_twenty_nine_and_the_last_five_are_counted(int frameRate)
    {
        var (clock, counted) = (new ArbeitInGameTime(new(null)), new List<int>());
        do
        {
            clock.Update(1f / frameRate);
            if (clock is { IsCountDownMoment: true, IsEnd: false })
                counted.Add(clock.RemainTime);
        }
        while (!clock.IsEnd);
        Assert.Equal([5, 4, 3, 2, 1], counted);
        Assert.InRange(clock.CurrentTime, 29, 29.05);
    }

    private void GoToPair()
    {
        Driver.WaitForScreen(Title_Top);
        Driver.GoHome();
        Driver.Tap("Jobs");
        Driver.Tap("CloseHelp");
    }

    private void GoToTown()
    {
        Driver.Tap("Btn_Start");
        Driver.WaitForScreen(Arbeit_Game);
        Driver.Settle();
    }
}
