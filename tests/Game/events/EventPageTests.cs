using K7.Engine.Platform;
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
    [InlineData(Sys.OutingSpot.First, "expect List > 0 > 10,000pt; expect List > 0 > 5,500 more*; expect List > 1 > 16,000pt")]
    [InlineData(Sys.OutingSpot.Second, "expect List > 0 > 3,500pt; expect List > 1 > Opens Place 3; expect no List > *more*")]
    public void The_list_of_one_spot_comes_round_again_once_it_is_cleared(Sys.OutingSpot spot, string expected)
    {
        using var session = new Session(GamePlatform.Headless());
        var script = new Script(session);
        script.Run("player; day 9; player points 701 4500 1; home; event 701; tap CloseHelp; rest", nameof(EventPageTests));
        UIDialogManagerEvent.CreateGetEventRewardList(701, null, App.UI.Front, AppSceneEventTop.kTagName).InOutingMap(spot);
        script.Run($"{expected}; expect no Tab_Ranking; expect no Ctrl_Spot; tap Close", nameof(EventPageTests));
    }
}
