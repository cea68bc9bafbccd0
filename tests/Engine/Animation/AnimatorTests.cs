/*
 * Runs motions on a scene object and checks the pose, time and events that come of them. Animate
 * gives _card an Animator and a set, whose first motion starts without a call to Play; the tests
 * then let frames pass and read alpha, which in a Fade equals the normalized time. Frames(n)
 * passes n frames of 1/64 s, so 16 of them make exactly 0.25 s. The first frame after Animate or
 * Play only shows the opening pose, hence counts such as 1 + 16.
 */
using K7.Engine.Animation;
using K7.Engine.Diagnostics;
using K7.Engine.Scene;
using K7.Engine.Tests.Scene;
using K7.Engine.Ui;

namespace K7.Engine.Tests.Animation;

public sealed class AnimatorTests : WorldTest
{
    private readonly SceneObject _card;

    public AnimatorTests() => _card = new SceneObject("card");

    [Fact]
    public void A_pose_at_a_time_is_held_and_can_be_mixed_with_another()
    {
        var animator = Animate(Fade("In", 1) with { Next = "Long" }, Fade("Long", 4));
        animator.Blend = 0.5f;
        // Time 2 lies 1 s past the end of In and so runs on into Long, where 1 of 4 s gives alpha
        // 0.25. The ten frames that follow change nothing.
        animator.PoseAt("In", 2);
        Frames(10);
        Assert.Equal((0.25f, "Long"), (_card.Alpha, animator.CurrentName));

        // A share of 0.5 puts the new pose, 0.75, halfway to the present 0.25.
        animator.PoseAt("In", 0.75, share: 0.5f);
        Assert.Equal(0.5f, _card.Alpha);
        animator.Release();
        _card.Pace = 0;
        Frames(10);
        Assert.Equal(0.75, animator.NormalizedTime);
    }

    [Fact]
    public void Turns_about_the_three_axes_leave_each_other_alone()
    {
        Animate(new Motion("On", 0, false, "", [Pose("", "angleY", 170), Pose("", "angle", 30), Pose("", "angleX", -20)], []));
        var read = Euler.FromRotation(_card.WorldRotation);
        Assert.Equal((-20, 170, 30), (MathF.Round(read.X), MathF.Round(read.Y), MathF.Round(read.Z)));
    }

    [Fact]
    public void A_motion_poses_at_once_and_ends_on_its_last_pose()
    {
        var animator = Animate(new Motion("Wait", 1, false, "", [], []), Fade("In", 0.25f));
        animator.Play("In");
        Assert.Equal((0, 0, "In"), (_card.Alpha, animator.NormalizedTime, animator.CurrentName));

        Frames(1);
        // The first pose is drawn before anything moves on.
        Assert.Equal(0, _card.Alpha);
        Frames(8);
        Assert.Equal((0.5f, 0.5), (_card.Alpha, animator.NormalizedTime));
        Frames(20);
        Assert.Equal((1, 1), (_card.Alpha, animator.NormalizedTime));

        // The start is a fraction of the motion, not seconds: 0.75 s would lie beyond the length
        // of 0.25 s, yet alpha is 0.75.
        animator.Play(Animator.HashOf("In"), 0.75);
        Assert.Equal((0.75f, 0.25f), (_card.Alpha, animator.Length));
    }

    [Fact]
    public void The_first_motion_plays_by_itself_unless_code_was_quicker()
    {
        var set = new MotionSet("set", [Fade("In", 1), Fade("Out", 1)]);
        _card.SetActive(false);
        var animator = _card.AddComponent<Animator>();
        animator.MotionSet = set;
        animator.Blend = 0.5f;
        _card.SetActive(true);
        // What begins hidden is never seen before it comes in.
        Assert.Equal(("In", 0), (animator.CurrentName, _card.Alpha));

        var other = new SceneObject("other");
        other.SetActive(false);
        animator = other.AddComponent<Animator>();
        animator.MotionSet = set;
        // Play on a hidden object is remembered; showing it doesn't put In, the first of the set,
        // in its place.
        animator.Play("Out");
        other.SetActive(true);
        Assert.Equal("Out", animator.CurrentName);
    }

    [Fact]
    public void A_loop_counts_its_rounds_and_hiding_only_interrupts_it()
    {
        var animator = Animate(Fade("Blink", 0.25f) with { Loops = true });
        // 40 frames are 0.625 s, or 2.5 rounds of 0.25 s. The time keeps the whole rounds, and its
        // fraction alone decides the pose.
        Frames(1 + 40);
        Assert.Equal((2.5, 0.5f, true), (animator.NormalizedTime, _card.Alpha, animator.Loops));
        _card.SetActive(false);
        Frames(5);
        _card.SetActive(true);
        Assert.Equal(2.5, animator.NormalizedTime);
        Frames(8);
        Assert.Equal(3, animator.NormalizedTime);
    }

    [Fact]
    public void Without_weight_the_pose_stays_until_the_next_play()
    {
        var animator = Animate(Fade("In", 0.25f));
        Frames(9);
        // Weight 0 holds the time as well as the pose; Play later sets the weight back to 1.
        animator.Weight = 0;
        Frames(9);
        Assert.Equal((0.5f, 0.5), (_card.Alpha, animator.NormalizedTime));
        animator.Play("In");
        Frames(17);
        Assert.Equal((1, 1), (_card.Alpha, animator.Weight));
    }

    [Fact]
    public void A_missing_motion_is_said_once_and_over_on_the_next_frame()
    {
        Log.Forget();
        var animator = Animate(Fade("In", 1));
        animator.Play("Inn");
        animator.Play("Inn");
        Assert.Equal(("Inn", 0, 0), (animator.CurrentName, animator.NormalizedTime, animator.Length));
        Frames(2);
        Assert.Equal(("Inn", 1), (animator.CurrentName, animator.NormalizedTime));
        Assert.Equal(["missing motion: Inn in set"], Log.MissingThings);
    }

    [Fact]
    public void The_next_motion_follows_after_the_end_was_there_to_see()
    {
        var animator = Animate(Fade("In", 0.25f) with { Next = "Idle" }, Fade("Idle", 1) with { Loops = true });
        Frames(1);
        // This frame is 1/64 s longer than In. The surplus is kept while the end is shown, and the
        // next frame adds its own 1/64 s, which makes 2/64 in Idle.
        Frame(0.25 + 1 / 64.0);
        Assert.Equal(("In", 1), (animator.CurrentName, animator.NormalizedTime));
        // So does whoever waited for the end and has no more use for the motion.
        animator.Weight = 0;
        Frames(1);
        // What the last frame had too much counts for the motion that follows.
        Assert.Equal(("Idle", 2 / 64.0), (animator.CurrentName, animator.NormalizedTime));
    }

    [Fact]
    public void A_blended_motion_comes_from_the_pose_that_there_is()
    {
        var animator = Animate(Fade("In", 0.25f), new Motion("Off", 0, false, "", [Pose("", "alpha", 0)], []));
        Frames(1 + 16);
        // Off asks for alpha 0, but the blend sets out from the present 1: after the opening
        // frame, 8 frames are half of 0.25 s and give 0.5.
        animator.Blend = 0.25f;
        animator.Play("Off");
        Assert.Equal(1, _card.Alpha);
        Frames(1 + 8);
        Assert.Equal(0.5f, _card.Alpha);
        Frames(8);
        Assert.Equal(0, _card.Alpha);
    }

    [Fact]
    public void A_blend_that_is_shorter_than_a_frame_still_arrives()
    {
        var animator = Animate(Fade("In", 0.25f), new Motion("Off", 0, false, "", [Pose("", "alpha", 0)], []));
        Frames(1 + 16);
        // A frame lasts about 0.0156 s, so the first step already passes the end of this blend.
        animator.Play("Off", blend: 0.01f);
        Frames(3);
        Assert.Equal(0, _card.Alpha);
    }

    [Fact]
    public void One_motion_may_serve_for_all_names_that_end_alike()
    {
        // The pattern stands first, yet Wink_In gets the motion of exactly that name.
        var animator = Animate(Fade("*_In", 0.25f), Fade("Wink_In", 0.5f));
        animator.Play("Smile_In");
        Assert.Equal(("Smile_In", 0.25f), (animator.CurrentName, animator.Length));
        animator.Play("Wink_In");
        Assert.Equal(0.5f, animator.Length);
    }

    [Fact]
    public void Events_reach_the_operations_of_their_name_once_a_round()
    {
        Log.Forget();
        var motion = new Motion("Beat", 0.25f, true, "", [],
            [new(0, "Start", 0), new(0.125f, "Play", 3), new(0.125f, "Pick", 1), new(0.25f, "Say", 0, "end"),
                new(0.25f, "Nobody", 0)]);
        var receiver = _card.AddComponent<Receiver>();
        Animate(motion);
        // 16 frames end exactly on 0.25 s: the end of the round is heard, the start of the next
        // not yet.
        Frames(1 + 16);
        Assert.Equal("start 3 Loop end", string.Join(' ', receiver.Heard));
        receiver.Heard.Clear();
        // A long frame misses none.
        World.Time.MaximumDelta = 1;
        // Time goes from 0.25 s to about 0.64 s, past the start at 0.25, the middle at 0.375, end
        // and start at 0.5 and the middle at 0.625. Nobody comes due again but stays logged once.
        Frame(0.25 + 0.125 + 1 / 64.0);
        Assert.Equal("start 3 Loop end start 3 Loop", string.Join(' ', receiver.Heard));
        Assert.Equal(["missing receiver: Nobody on card"], Log.MissingThings);
    }

    [Fact]
    public void Tracks_move_objects_below_and_numbers_of_components()
    {
        var icon = new SceneObject("Icon", new SceneObject("Ctrl", _card));
        var sprite = icon.AddComponent<Sprite>();
        // Paths lead down from the animator's object. Widget.depth reaches the Sprite under the
        // name of Widget, and numbers turn into booleans for isMirrored and active. Gone leads
        // nowhere, which must not keep the other tracks from working.
        Animate(new Motion("Pose", 0, false, "",
        [
            Pose("Ctrl", "x", 5), Pose("Ctrl", "angle", 90), Pose("Ctrl", "scale", 2), Pose("Ctrl/Icon", "red", 0.25f),
            Pose("Ctrl/Icon", "Sprite.fillAmount", 0.5f), Pose("Ctrl/Icon", "Widget.depth", 7),
            Pose("Ctrl/Icon", "Sprite.isMirrored", 1), Pose("Ctrl/Icon", "active", 0), Pose("Gone", "x", 1),
        ], []));
        var parent = icon.Parent!;
        Assert.Equal((5, 90, 2), (parent.LocalPosition.X, MathF.Round(parent.LocalAngle), parent.LocalScale.Y));
        Assert.Equal(
            (0.25f, 0.5f, 7, true, false), (sprite.Color.R, sprite.FillAmount, sprite.Depth, sprite.IsMirrored, icon.ActiveSelf));
    }

    /// <summary>
    /// On an active card the first motion poses as soon as the set is assigned, so the order of the
    /// arguments counts.
    /// </summary>
    private Animator Animate(params Motion[] motions)
    {
        var animator = _card.AddComponent<Animator>();
        animator.MotionSet = new MotionSet("set", motions);
        return animator;
    }

    private static Motion Fade(string name, float seconds) =>
        new(name, seconds, false, "", [new("", "alpha", [new(0, 0, Ease.Linear), new(seconds, 1, Ease.Linear)])], []);

    private static MotionTrack Pose(string path, string property, float value) =>
        new(path, property, [new(0, value, Ease.Linear)]);

    /// <summary>
    /// Events find these methods by name, private ones too; the number 1 reaches Pick as Loop.
    /// </summary>
    private sealed class Receiver : Component
    {
        public readonly List<string> Heard = [];

        public void Start() => Heard.Add("start");

        public void Play(int cue) => Heard.Add($"{cue}");

        private void Pick(TweenLoopNames name) => Heard.Add($"{name}");

        public void Say(string text) => Heard.Add(text);
    }

    private enum TweenLoopNames { Once, Loop }
}
