using K7.Engine.Platform;
using K7.Play.Walking;

namespace K7.Game.Tests.rewards;

/// <summary>What the walks through rewards and friends can't see.</summary>
public sealed class RewardScreenTests
{
    [Fact]
    public void Nothing_is_allocated_at_rest()
    {
        using var session = new Session(GamePlatform.Headless());
        foreach (var steps in new[]
        {
            "player friend 1, settled; begin; expect Tap to go on",
            "within 60: until screen Mypage_Top: hurry TapArea\nplay 2; notices; tap Btn_Prizes; expect Take",
            "go Mypage_Mission_Rookie; tap CloseHelp", "go Mypage_Mission_Daily; tap CloseHelp",
            "go Mypage_Friend_List; expect Flower", "tap Profile",
        })
        {
            new Script(session).Run(steps, nameof(RewardScreenTests));
            // Long enough for each of the title bar's texts to have had its turn.
            session.Driver.Play(35);
            Assert.Equal((steps, 0L), (steps, session.Driver.Allocations(10)));
        }
    }
}
