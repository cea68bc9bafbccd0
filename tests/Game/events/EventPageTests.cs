using System.Numerics;
using K7.Engine.Input;
using K7.Engine.Platform;
using K7.Play;
using K7.Play.Walking;

namespace K7.Game.Tests.events;

/// <summary>What the walks through the events' pages can't see or reach.</summary>
public sealed class EventPageTests
{
    [Fact]
    public void Nothing_is_allocated_at_rest()
    {
        using var session = new Session(GamePlatform.Headless());
        foreach (var steps in new[]
        {
            "player; day 9; home; event 701; tap CloseHelp", "tap Btn_Reward",
            "tap Close; tap Home; screen Mypage_Top; event 401; tap CloseHelp", "day 17; restart; home; event 501; tap CloseHelp",
        })
        {
            new Script(session).Run(steps, nameof(EventPageTests));
            // Long enough for each of the title bar's texts to have had its turn.
            session.Driver.Play(35);
            Assert.Equal((steps, 0L), (steps, session.Driver.Allocations(10)));
        }
    }

    [Theory]
    [InlineData(Sys.OutingSpot.First, "expect List > 0 > 16,000pt; expect List > 0 > 11,500 more*; expect List > 1 > 28,000pt")]
    [InlineData(Sys.OutingSpot.Second, "expect List > 0 > 7,000pt; expect List > 0 > Opens Stop 3; expect no List > *more*")]
    public void The_list_of_one_spot_comes_round_again_once_it_is_cleared(Sys.OutingSpot spot, string expected)
    {
        using var session = new Session(GamePlatform.Headless());
        var script = new Script(session);
        script.Run("player; day 9; player points 701 4500 1; home; event 701; tap CloseHelp; rest", nameof(EventPageTests));
        UIDialogManagerEvent.CreateGetEventRewardList(701, null, App.UI.Front, AppSceneEventTop.kTagName).InOutingMap(spot);
        script.Run($"{expected}; expect no Tab_Ranking; expect no Ctrl_Spot; tap Close", nameof(EventPageTests));
    }

    [Fact]
    public void The_hanger_of_the_anniversary_clicks_when_it_has_gone_a_quarter()
    {
        using var session = new Session(GamePlatform.Headless());
        new Script(session).Run(
            "player; day 13; player greeted, points 801 1, give TrackPoint 30000; home; event 801; tap CloseHelp; tap Btn_AnStage; "
            + "give 28500; tap To the Stage; within 60: expect touchable Dress_1; rest", nameof(EventPageTests));
        var (clicks, heard) = (0, long.MaxValue);
        session.Driver.Stepped += _ =>
        {
            var position = AppCueSheetManager.getCueSheet("Sound009_001_001")!.getTime("se_sas31");
            if (position >= 0 && position < heard)
                clicks++;
            heard = position < 0 ? long.MaxValue : position;
        };
        // At the highest speed, which holds as long as the finger rests, every third frame passes a quarter. Each round begins with
        // a click of its own: of 58 within 150 frames, 11 follow another at once and sound like one.
        var dress = Driver.Find("Dress_1")!.GetComponentInChildren<TouchListener>()!;
        dress.Dragged!(dress.Object, new Vector2(49, 0));
        session.Driver.Play(151 * Driver.FrameSeconds);
        Assert.Equal(58 - 11, clicks);
    }
}
