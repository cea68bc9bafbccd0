/*
 * Tests single controls and helpers one by one: slider, drum, count-up, particle trail, the cards
 * of a unit and the chain of dialogs. Those that need a screen are built by Make and driven by
 * ScreenTest's pointer and frames, while UnitRow and DialogChain are called directly. Most tests
 * collect what the callbacks report and compare it at the end.
 */
using K7.Engine.Ui;

namespace K7.Game.Tests.ui;

public sealed class ControlTests : ScreenTest
{
    [Fact]
    public void A_slider_follows_the_hand_and_tells_where_it_was_left()
    {
        var slider = Make("slider width=400").GetComponent<Slider>()!;
        var left = new List<float>();
        slider.Released = left.Add;
        slider.Value = 0.5f;

        // The slider reaches from -200 to 200. A grip on the knob must not shift it, so 50 stays,
        // while 100 beside it gives 300 / 400 = 75.
        Tap(10, 0); // on the knob, beside its middle
        Tap(100, 0);
        Flick(new(110, 0), new(-500, 90));
        Turn(1);
        Turn(1);
        // Four quarters make up one notch of 5 and are reported once, as 15.
        for (var quarter = 0; quarter < 4; quarter++)
            Turn(0.25f); // as on a touchpad

        Assert.Equal([50, 75, 0, 5, 10, 15], left.Select(amount => (int)(amount * 100)));
    }

    /// <summary>
    /// A row is 43 high: 86 moves on by two to 1992, and -430 goes back by ten to 1980. A start
    /// beyond the range, such as 31 of 28, ends on the nearest number.
    /// </summary>
    [Theory]
    [InlineData(1900, 2025, 1990, 86, 1992)]
    [InlineData(1900, 2025, 1990, -430, 1980)]
    [InlineData(1, 12, 2, -300, 1)]
    [InlineData(1, 28, 31, 300, 28)]
    [InlineData(1, 3, 1, 300, 3)]
    [InlineData(1, 1, 1, 86, 1)]
    public void A_drum_comes_to_rest_on_a_number_of_its_range(int min, int max, int value, float way, int expected)
    {
        var drum = Make("drum").GetComponentInChildren<Drum>()!;
        // The drum is shown with another range first, so that leftovers of it would be noticed.
        drum.Show(1, 60, 50);
        Play(0.1);
        drum.Show(min, max, value);
        // Chosen need not be called if the number stays the same, so the start value counts until
        // then.
        var chosen = drum.Value;
        drum.Chosen = number => chosen = number;

        Press(0, 0);
        for (var step = 1; step <= 10; step++)
            Move(0, way * step / 10);
        // The hand rests before it lets go, which leaves no speed to carry the drum further.
        Play(1);
        Release();
        Play(2);

        var middle = drum.Object.Children.Single(row => row.ActiveSelf && Math.Abs(row.ToWorld(default).Y) < 2);
        Assert.Equal((expected, $"{expected}"), (chosen, middle.GetComponent<Label>()!.Text));
    }

    /// <summary>
    /// Slots count from 1. A card that already has a place swaps with the one in the new slot: 30
    /// into slot 1 sends 10 to slot 3.
    /// </summary>
    [Theory]
    [InlineData(1, 30L, "30 20 10 - -")]
    [InlineData(5, 20L, "10 - 30 - 20")]
    [InlineData(2, 20L, "10 20 30 - -")]
    [InlineData(2, 99L, "10 99 30 - -")]
    [InlineData(2, null, "10 - 30 - -")]
    public void A_card_is_in_a_unit_once(int slot, long? card, string expected)
    {
        long?[] cards = [10, 20, 30, null, null];
        UnitRow.Put(cards, slot, card);
        Assert.Equal(expected, string.Join(' ', cards.Select(one => one is null ? "-" : $"{one}")));
    }

    [Theory]
    [InlineData(1000, 600, 1600, false, 0)]
    [InlineData(1000, 600, 1600, true, 0)]
    [InlineData(1000, 600, 1100, false, 0)]
    [InlineData(1000, 600, 1000, false, 600)]
    public void A_count_up_ends_once_on_its_total(long before, long gain, long after, bool isTapped, long gainLeft)
    {
        var counter = Make("count-up").GetComponent<CountUp>()!;
        var ends = 0;
        counter.Set(before, gain, after);
        counter.Play(() => ends++);
        Play(0.45);
        // The numbers stand still at first, so nothing may have changed after 0.45 seconds.
        Assert.Equal((before, gain), (counter.Total.Value, counter.Gain.Value));
        Play(0.8);
        // At about 1.25 seconds half the gain is over: 1000 + 300 = 1300, or 1100 where the total
        // stops there.
        var halfway = Math.Min(before + gain / 2, after);
        Assert.InRange(counter.Total.Value, halfway - 25, halfway + 25);
        if (isTapped)
            counter.Finish();
        Play(1);
        Assert.Equal((after, gainLeft, 1), (counter.Total.Value, counter.Gain.Value, ends));
        // Finishing again after the end must not report a second end.
        counter.Finish();
        Assert.Equal(1, ends);
    }

    [Fact]
    public void A_trail_begins_at_a_new_place_and_ends_with_the_touch()
    {
        var trail = Make("""
            object
              + AppParticleDrag particle=Trail
              Particles Trail autoPlay=off
            """).GetComponent<AppParticleDrag>()!;
        var petals = trail.Object.GetComponentInChildren<Particles>()!;
        var played = "";
        // The second touch comes down where the first one ended, and then moves.
        foreach (var place in (int?[])[5, 5, null, 5, 6, null])
        {
            if (place is { } x)
                trail.On(new(x, 0, 0));
            else
                trail.Off();
            played += petals.IsPlaying ? "+" : "-";
        }
        // The fourth sign is "-", because a touch at the old place 5 only starts the trail once it
        // moves to 6.
        Assert.Equal("++--+-", played);
    }

    [Fact]
    public void A_step_of_a_chain_leads_on_once()
    {
        var journal = new List<string>();
        Action? closeFirst = null, closeLast = null;
        new DialogChain()
            .Add(next => closeFirst = next)
            .AddIf(false, _ => journal.Add("never"))
            .Add(next => closeLast = next)
            .Start(() => journal.Add("end"));

        closeFirst!();
        // A second call must not start the following step again, nor skip it and reach the end.
        closeFirst();
        Assert.Empty(journal);
        closeLast!();
        closeLast();
        Assert.Equal(["end"], journal);
    }
}
