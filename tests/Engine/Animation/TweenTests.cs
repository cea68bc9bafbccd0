/*
 * Moves, scales, turns and tints a scene object over time and checks where it is on the way and at
 * the end. Frames(n) passes frames of 1/64 s and Pass frames of 0.01 s; a tween's first frame
 * doesn't count towards its time, hence sums such as 1 + 16. Callbacks given to Then or to the
 * spring raise _finished, which shows how many ends were told.
 */
using System.Numerics;
using K7.Engine.Animation;
using K7.Engine.Graphics;
using K7.Engine.Scene;
using K7.Engine.Tests.Scene;
using K7.Engine.Ui;

namespace K7.Engine.Tests.Animation;

public sealed class TweenTests : WorldTest
{
    private readonly SceneObject _card;
    private int _finished;

    public TweenTests() => _card = new SceneObject("card");

    [Fact]
    public void Every_kind_runs_side_by_side_and_ends_exactly_where_it_should()
    {
        var widget = _card.AddComponent<Widget>();
        // Targets such as 0.1 and curves that overshoot make it plain that the end is set to the
        // target itself: position and scale are compared without tolerance.
        Tween.Move(_card, new Vector3(0.1f, 0.7f, 0), 0.3f).With(Ease.Elastic).Then(Finished);
        Tween.Scale(_card, new Vector3(0.3f), 0.3f).With(Ease.Back).Then(Finished);
        Tween.Rotate(_card, new Vector3(0, 0, 45), 0.3f).With(Ease.Bounce).Then(Finished);
        Tween.Tint(widget, Color.Black, 0.3f).Then(Finished);
        Frames(10);
        Assert.InRange(widget.Color.R, 0.1f, 0.9f);
        Assert.Equal(0, _finished);
        Frames(20);
        Assert.Equal((new Vector3(0.1f, 0.7f, 0), new Vector3(0.3f)), (_card.LocalPosition, _card.LocalScale));
        Assert.Equal((45, Color.Black, 4), (MathF.Round(_card.LocalAngle, 3), widget.Color, _finished));
    }

    [Fact]
    public void A_new_tween_replaces_the_old_one_whose_end_is_never_told()
    {
        Tween.Move(_card, new Vector3(100, 0, 0), 1).Then(() => throw new InvalidOperationException());
        Frames(33);
        // The delay lets the object be placed anew; the way starts from there.
        Tween.Move(_card, Vector3.Zero, 0.5f).After(0.25f).Then(Finished);
        _card.LocalPosition = new Vector3(10, 0, 0);
        // One opening frame, 16 for the delay of 0.25 s and 16 for half of the 0.5 s: from 10, set
        // during the delay, the way to 0 has come to 5.
        Frames(1 + 16 + 16);
        Assert.Equal(5, _card.LocalPosition.X, 0.2f);
        Frames(100);
        Assert.Equal((0, 1), (_card.LocalPosition.X, _finished));
    }

    [Fact]
    public void The_end_may_start_the_next_one()
    {
        Tween.Scale(_card, Vector3.Zero, 0.125f).Then(() => Tween.Scale(_card, Vector3.One, 0.125f).Then(Finished));
        // 8 frames fill 0.125 s after the opening one. The second tween, begun by the callback in
        // the ninth, has not yet moved the scale off zero.
        Frames(9);
        Assert.Equal(Vector3.Zero, _card.LocalScale);
        Frames(9);
        Assert.Equal((Vector3.One, 1), (_card.LocalScale, _finished));
    }

    [Fact]
    public void Hiding_interrupts_a_tween_and_stopping_ends_it_where_it_is()
    {
        var tween = Tween.Move(_card, new Vector3(64, 0, 0), 1);
        Frames(1 + 16);
        Assert.Equal(16, _card.LocalPosition.X);
        _card.SetActive(false);
        // IsPlaying is false while the object is hidden, although the tween goes on from 16 once
        // it is shown.
        Assert.False(tween.IsPlaying);
        Frames(7);
        _card.SetActive(true);
        Frames(16);
        Assert.Equal(32, _card.LocalPosition.X);
        Tween.StopAll(_card);
        Frames(5);
        Assert.Equal((32, false), (_card.LocalPosition.X, tween.IsPlaying));
    }

    [Theory]
    [InlineData(1 / 120.0)]
    [InlineData(1 / 30.0)]
    public void A_spring_keeps_its_pace_at_every_frame_rate_and_arrives_exactly(double frame)
    {
        // The spring must move all the same, so it runs on time that the scale doesn't touch.
        World.Time.Scale = 0;
        var target = new Vector3(-300, 40, 0);
        var steps = 0;
        var spring = PositionSpring.Begin(_card, target, 10, () => steps++, Finished);
        // The bound just under 0.2 keeps summed rounding from adding a frame: 24 frames of 1/120 s
        // or 6 of 1/30 s pass.
        for (var time = 0.0; time < 0.1999; time += frame)
            Frame(frame);
        // The distance left shrinks by exp(-10 * 0.2), so about 86.5% of the way is done, whatever
        // the frame length.
        Assert.Equal(-300 * (1 - MathF.Exp(-2)), _card.LocalPosition.X, 0.5f);
        for (var time = 0.0; time < 2; time += frame)
            Frame(frame);
        Assert.Equal((target, 1, false), (_card.LocalPosition, _finished, spring.IsMoving));
        var last = steps;
        Frame(frame);
        Assert.Equal(last, steps);
    }

    [Fact]
    public void Every_ease_leads_from_start_to_end()
    {
        foreach (var ease in Enum.GetValues<Ease>())
        {
            Assert.Equal((0, 1), (MathF.Round(ease.At(0), 2), MathF.Round(ease.At(1), 2)));
            // Step is left out because it has to jump; for the others a hundredth of the time may
            // change the value by less than 0.2.
            for (var t = 0f; t < 0.99f && ease != Ease.Step; t += 0.01f)
                Assert.True(Math.Abs(ease.At(t + 0.01f) - ease.At(t)) < 0.2f, $"{ease} jumps at {t}");
        }
    }

    /// <summary>
    /// Case doesn't matter in the names. Time beyond 1 is not clamped for easeOutQuad, where 1 -
    /// 0.5 * 0.5 gives 7.5 of 10, while spring stays at 10. Clerp takes the short way round the
    /// circle: from 350 to 10 it climbs 20 degrees and is at 360 halfway.
    /// </summary>
    [Theory]
    [InlineData("linear", 0, 10, 0.25f, 2.5f)]
    [InlineData("easeInQuad", 0, 10, 0.25f, 0.625f)]
    [InlineData("EaseOutQuad", 0, 10, 0.25f, 4.375f)]
    [InlineData("easeOutQuad", 0, 10, 1.5f, 7.5f)]
    [InlineData("easeInOutQuint", 0, 1, 0.75f, 0.984f)]
    [InlineData("easeOutSine", 0, 1, 0.5f, 0.707f)]
    [InlineData("easeInOutExpo", 0, 1, 0.6f, 0.875f)]
    [InlineData("easeOutBounce", 0, 1, 0.5f, 0.766f)]
    [InlineData("easeInOutBack", 0, 1, 0.25f, -0.1f)]
    [InlineData("easeOutElastic", 0, 1, 0.15f, 1.354f)]
    [InlineData("easeInOutElastic", 0, 1, 0.575f, 1.177f)]
    [InlineData("Clerp", 350, 10, 0.5f, 360)]
    [InlineData("spring", 0, 10, 1.2f, 10)]
    public void The_classic_curves_are_found_by_name(string name, float from, float to, float t, float expected)
    {
        Assert.True(Easing.TryParse(name, out var ease));
        Assert.Equal(expected, ease.Between(from, to, t), 0.001f);
    }

    [Fact]
    public void From_punch_and_shake_leave_and_come_home()
    {
        var home = _card.LocalPosition = new Vector3(10, 20, 0);
        foreach (var way in new Func<Tween, Tween>[]
        {
            tween => tween.From(),
            tween => tween.Punching(),
            tween => tween.Shaking(),
        })
        {
            way(Tween.Move(_card, new Vector3(90, 0, 0), 1));
            Pass(0.06f);
            Assert.NotEqual(home, _card.LocalPosition);
            Pass(1.1f);
            Assert.Equal(home, _card.LocalPosition);
        }
        // A swing that cuts another short doesn't carry the object off.
        Tween.Move(_card, new Vector3(90, 0, 0), 1).Shaking();
        Pass(0.06f);
        // The punch begins while the shake has the object off its place, yet it must end at home
        // and not where it began.
        Tween.Move(_card, new Vector3(90, 0, 0), 0.1f).Punching();
        Pass(0.2f);
        Assert.Equal(home, _card.LocalPosition);
    }

    [Fact]
    public void A_path_leads_through_its_points_at_its_speed()
    {
        // The two legs are 50 long each, so a speed of 100 takes about 1 s and overrides the 9 s;
        // half a second leads to the middle point.
        Tween.Along(_card, [default, new Vector3(30, 40, 0), new Vector3(60, 0, 0)], 9).AtSpeed(100).Then(Finished);
        Pass(0.5f);
        Assert.True(Vector3.Distance(_card.LocalPosition, new Vector3(30, 40, 0)) < 3);
        Pass(0.55f);
        Assert.Equal((new Vector3(60, 0, 0), 1), (_card.LocalPosition, _finished));
    }

    private void Pass(float seconds)
    {
        // Rounding keeps a product slightly above a whole number from adding a frame.
        for (var i = 0; i < MathF.Round(seconds * 100); i++)
            Frame(0.01f);
    }

    private void Finished() => _finished++;
}
