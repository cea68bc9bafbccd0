using K7.Engine.Platform;
using K7.Engine.Scene;
using K7.Play.Walking;

namespace K7.Game.Tests.digest;

/// <summary>What the walks through an act can't see.</summary>
public sealed class ActScreenTests
{
    [Fact]
    public void Link_skills_stand_evenly_about_the_middle()
    {
        using var session = new Session(GamePlatform.Headless());
        foreach (var (scene, heights) in new[]
        {
            ("DigestPair", "0"), ("DigestShort", "100 -100"), ("DigestLinks", "150 0 -150"),
        })
        {
            new Script(session).Run($"show {scene}; expect Link Skills", nameof(ActScreenTests));
            var act = World.Current.Root.GetComponentInChildren<DigestMain>()!;
            SceneObject?[] panels = [act.DigestLinkSkillPanel1, act.DigestLinkSkillPanel2, act.DigestLinkSkillPanel3];
            Assert.Equal(heights, string.Join(' ', panels.OfType<SceneObject>().Select(panel => panel.LocalPosition.Y)));
        }
    }

    [Fact]
    public void Nothing_is_allocated_at_rest()
    {
        using var session = new Session(GamePlatform.Headless());
        foreach (var steps in new[]
        {
            "player friend 1; home; first-act", "invite", "tap Boost_5; tap Btn_Start; skip-act; tap OK; expect Tap to go on",
        })
        {
            new Script(session).Run(steps, nameof(ActScreenTests));
            // Long enough for each of the title bar's texts to have had its turn.
            session.Driver.Play(70);
            Assert.Equal((steps, 0L), (steps, session.Driver.Allocations(10)));
        }
    }
}
