/*
 * Checks the outing's gauge arithmetic on its own, and then drives headless sessions with scripts
 * for what happens around an act: a missing table, the figures on the result screen and
 * allocations at rest. A session's state carries over from one script to the next, so later
 * scripts go on from where the earlier ones stopped. Between them the code reaches into the
 * running game to change its catalogue or read its animators.
 */
using K7.Engine.Platform;
using K7.Play;
using K7.Play.Walking;

namespace K7.Game.Tests.outing;

/// <summary>What the walks through an outing can't see.</summary>
public sealed class OutingTests
{
    /// <summary>
    /// The time is given at thirty to the second: 600 / 30 = 20.
    /// </summary>
    private const int TwentySeconds = 600;

    [Theory]
    [InlineData(10000, 10000, 5, 16 * 0.85)]
    [InlineData(10000, 11000, 5, 16 * 0.7)]
    [InlineData(10000, 14000, 5, 16 * 0.5)]
    [InlineData(10000, 7999, 3, 15)]
    [InlineData(10000, 0, 0, 15)]
    [InlineData(9, 8, 4, 15)] // a fifth of the need, rounded down, fits eight times
    [InlineData(3, 2, 2, 15)]
    [InlineData(0, 0, 5, 16 * 0.5)]
    public void The_gauge_lights_what_the_score_is_worth_and_sooner_for_more(long need, long score, int lit, double seconds)
    {
        var act = new OutingMainManager.InnerOutingMainManager { clearPoint = need, totalPoint = score };
        act.gaugeCalc(TwentySeconds);
        // Short of the need, gaugeCount is one more than the lights that are lit: a score of 7999
        // against 10000 lights 7999 / 2000 = 3 and counts 4. Four is the most that can be lit
        // before the need is reached, as 8 against 9 shows.
        Assert.Equal(lit, act.IsClear ? act.gaugeCount : act.gaugeCount - 1);
        Assert.Equal(seconds, act.perGaugeTime * act.gaugeCount, 0.001);
    }

    [Theory]
    [InlineData("outing_000")]
    [InlineData("outing_001")]
    public void An_act_whose_table_is_missing_goes_straight_to_its_results(string table)
    {
        using var session = new Session(GamePlatform.Headless());
        var script = new Script(session);
        script.Run("player units; day 9; player showing 701 1; home; act 701 1; invite; tap Boost_5", nameof(OutingTests));
        // The table must go before Btn_Start is tapped, and the report of its absence must be
        // allowed for by then.
        var catalogue = (Dictionary<string, AppAsset>)AppResourceManager.AssetManager!.Assets;
        Assert.True(catalogue.Remove($"scriptableobject/outingmain/master/{table}.asset"));
        session.Allowed.Add("missing asset: ScriptableObject/OutingMain/Master/");
        script.Run(
            "tap Btn_Start; screen Acting_Outing_Game; within 5: expect Bravo!; expect no Out and About\n"
            + "until Points at Stop 1: tap TouchScreen | TapArea\nleave-outing\n"
            + "expect player u_event.event_id=701.event_point > 0",
            nameof(OutingTests));
    }

    /// <summary>The guest is one of the unit once more, and has a way of their own all the same.</summary>
    [Fact]
    public void Who_listens_to_two_others_waits_in_their_own_way()
    {
        using var session = new Session(GamePlatform.Headless());
        new Script(session).Run(
            "player rank 30, cards 30; day 9; player company 701, showing 701 1; home; act 701 1; start-act 3\n"
            + "skip-outing Stop 1 Easy; tap TouchScreen; expect BalloonL > Label_Talk",
            nameof(OutingTests));
        var cast = Enumerable.Range(1, 6)
            .Select(i => Driver.Find($"ResultChr0{i}")!.GetComponent<CharactorSdScript>()!).ToArray();
        // The guest doubles a member, so six figures share five names in their textures.
        Assert.Equal(5, cast.DistinctBy(figure => figure.GetTexture()!.Name.Split('_')[1]).Count());
        // The first two figures do the talking; the four after them listen.
        var listeners = Array.ConvertAll(cast[2..], figure => figure.ctrlActAnimator!);
        Assert.All(listeners, listener => Assert.Equal("Act_001_Wait_001", listener.CurrentName));
        Assert.All(listeners, listener => Assert.InRange(listener.NormalizedTime, 0.3, 0.4));
        // They share a clip name, so its length is what tells their ways of waiting apart.
        Assert.Distinct(listeners.Select(listener => listener.Length));

        // A tap gives the answer at once, and whoever gives it stands still.
        new Script(session).Run("play 1; hurry TapArea; expect BalloonR > Label_Talk", nameof(OutingTests));
        var (answers, since) = (cast[1].ctrlActAnimator!, cast[1].ctrlActAnimator!.NormalizedTime);
        new Script(session).Run("play 1", nameof(OutingTests));
        // An unchanged time after another second means that the animation is held.
        Assert.Equal(since, answers.NormalizedTime);
    }

    [Fact]
    public void Nothing_is_allocated_at_rest()
    {
        using var session = new Session(GamePlatform.Headless());
        foreach (var steps in new[]
        {
            "player units; day 9; player points 701 100, showing 701 1; home; outing-map; tap Link_Spot2 > Btn_Spot",
            "tap Link_Spot1 > Btn_Spot; tap Btn_Act; start-act 2; skip-outing Bravo!; expect Tap to go on | OK",
        })
        {
            new Script(session).Run(steps, nameof(OutingTests));
            // Long enough for each of the title bar's texts to have had its turn.
            session.Driver.Play(70);
            Assert.Equal((steps, 0L), (steps, session.Driver.Allocations(10)));
        }
    }
}
