using K7.Engine.Platform;
using K7.Play.Walking;

namespace K7.Game.Tests.etude;

/// <summary>What the walks through an etude can't see.</summary>
public sealed class EtudeScreenTests
{
    [Fact]
    public void The_music_sinks_under_each_act_and_comes_back()
    {
        using var session = new Session(GamePlatform.Headless());
        foreach (var (steps, share) in new[]
        {
            ("show EtudeComedyLost; hurry TapArea; play 2", 1), ("play 2", 0.3), ("hurry TapArea; play 0.2", 1),
            ("expect Sir!*; play 4", 0.3), ("play 6", 1),
        })
        {
            new Script(session).Run(steps, nameof(EtudeScreenTests));
            Assert.Equal(
                share * SysOption.GetOptionVolumeBgm(), AppCueSheetManager.getCueSheet("Sound012_013_003")!.GetVolume(), 3);
        }
    }

    [Fact]
    public void Nothing_is_allocated_at_rest()
    {
        using var session = new Session(GamePlatform.Headless());
        foreach (var steps in new[]
        {
            "player rank 30, cards 30, company 301, showing 301 1; switch Luck on; home; act 301 1; start-act 1; skip-etude; "
            + "within 60: until touchable Btn_Change: tap OK | No | CloseHelp",
            "tap Btn_Change; within 40: until Tap to go on: tap OK | Hurry",
        })
        {
            new Script(session).Run(steps, nameof(EtudeScreenTests));
            session.Driver.Play(20);
            Assert.Equal((steps, 0L), (steps, session.Driver.Allocations(10)));
        }
    }
}
