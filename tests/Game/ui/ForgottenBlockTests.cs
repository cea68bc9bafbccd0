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
        Run("play 31");

        const string Culprit = @"AppSceneMypage on \S+ \(Whoever_finds_\w+\) for 3\d\.\d s";
        var failure = Assert.Throws<TimeoutException>(() => Run("within 1: expect free"));
        Assert.Matches($"screen: Mypage_Top, blocked by {Culprit}\n", failure.Message);
        Assert.Single(session.Said, line => line.Contains("Nothing can be touched"));

        void Run(string steps) => new Script(session).Run(steps, nameof(ForgottenBlockTests));
    }
}
