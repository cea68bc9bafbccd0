/*
 * Leaves a block on touches on purpose and checks that the failure of a scripted walk names the
 * culprit. It starts a headless platform and a session of its own, and Run hands steps to a Script
 * on that session.
 */
using K7.Engine.Platform;
using K7.Play.Walking;

namespace K7.Game.Tests.ui;

/// <summary>A block that nobody ends leaves the player stuck. Then it must be plain whose it is.</summary>
[Collection("World")]
public sealed class ForgottenBlockTests
{
    [Fact]
    public void Whoever_finds_nothing_to_touch_is_told_who_blocks_and_since_when()
    {
        using var platform = GamePlatform.Headless();
        using var session = new Session(platform);
        Run("home");
        AppUICollider.On(AppSceneMypage.Instance!);

        // Names the owner's type, its object and the method that took the block.
        const string Culprit = @"AppSceneMypage on \S+ \(Whoever_finds_\w+\) for";
        var stuck = Assert.Throws<WalkFailure>(() => Run("within 1: expect free"));
        Assert.Matches(@$"screen: Mypage_Top, blocked by {Culprit} 1\.\d s\n", Walk.Explain(stuck, session));
        // A block of 30 seconds ends the walk by itself, so 31 are enough to reach it.
        var forgotten = Assert.Throws<WalkFailure>(() => Run("play 31"));
        Assert.Matches($"Nothing can be touched, because of {Culprit} 30", forgotten.Message);

        void Run(string steps) => new Script(session).Run(steps, nameof(ForgottenBlockTests));
    }
}
