using System.Numerics;
using K7.Engine.Scene;
using K7.Engine.Staging;

namespace K7.Game.Tests.stagings;

/// <summary>The clock of a tree of directors, the life of their clips, and how tweens mix.</summary>
public sealed class DirectorTests : IDisposable
{
    private static readonly List<string> Told = [];

    private readonly World _world;

    public DirectorTests()
    {
        GameScope.Begin();
        _world = new World();
        Told.Clear();
    }

    public void Dispose() => _world.Dispose();

    [Theory]
    [InlineData("1.5 1.5 1.75", "play 0.5 pause resume 0.75")]
    [InlineData("0 3", "1 finish")]
    [InlineData("1 2 1.25", "play 0 1 finish stop play 0.25")]
    [InlineData("1 2 0 0", "play 0 1 finish stop")]
    public void A_clip_from_one_to_two_is_told(string times, string told)
    {
        var helper = Director(3, new ToldTrack { Clips = [Clip(1, 2, new ToldAsset())] });
        foreach (var time in times.Split(' '))
            helper.Evaluate(double.Parse(time, System.Globalization.CultureInfo.InvariantCulture));
        Assert.Equal(told, string.Join(' ', Told));
    }

    [Theory]
    [InlineData(3, 1, 3, 0, false)]
    [InlineData(4, 2, 3, 1, false)]
    [InlineData(5.5, 2, 3, 2, false)]
    [InlineData(6.5, 2, 3, 2, true)]
    public void Two_in_series_run_beside_a_child(double time, int index, double first, double second, bool isOver)
    {
        var (a, b) = (Director(3), Director(2));
        var root = Manager(a, b);
        root.Add(Manager(Director(6)));
        root.Evaluate(4.5, true);
        Assert.Equal(isOver, root.Evaluate(time, true));
        Assert.Equal((index, first, second, 6), (root.CurrentIndex, a.Time, b.Time, root.GetDuration()));
    }

    [Fact]
    public void A_loop_wraps_at_the_next_step_and_a_restart_begins_at_nothing()
    {
        var (a, b) = (Director(3), Director(2));
        var root = Manager(a, b);
        root.PlayRoopImmediate();
        foreach (var seconds in new[] { 4, 1.25, 0.25 })
            _world.Frame(seconds);
        Assert.Equal((0.5, 0), (a.Time, b.Time));

        root.ToNextDirector();
        _world.Frame(1);
        root.ReStartDirector();
        Assert.Equal(3, root.VirtualTime);
        root.PlayImmediate();
        Assert.Equal((0, 0), (root.VirtualTime, a.Time));
    }

    [Fact]
    public void A_finish_at_speed_3_hands_down_1_and_may_play_again()
    {
        var root = Manager(Director(3, new ToldTrack { Clips = [Clip(5, 6, new ToldAsset())] }));
        root.PlayImmediate(() => root.PlayImmediate());
        root.SetSpeed(3);
        root.Pause();
        _world.Frame(9);
        root.Resume();
        _world.Frame(1.25);
        _world.Frame(1);
        Assert.Equal(("x3 x0 x3 x1", 1, true), (string.Join(' ', Told), root.VirtualTime, root.isPlaying));
    }

    [Fact]
    public void Tweens_mix_by_their_weights_and_the_last_one_has_the_last_word()
    {
        var thing = new SceneObject("Thing") { LocalPosition = new Vector3(1000, 0, 0) };
        var (first, second) = (Clip(0, 4, Tween<CustomTweenPositionAsset>(100)), Clip(2, 6, Tween<CustomTweenPositionAsset>(10)));
        (first.EaseOut, second.EaseIn) = (4, 2);
        var helper = Director(9, new CustomTweenPositionTrack { Clips = [first, second] });
        helper.Evaluate(3);
        Assert.Equal(0.25f * 100 + 0.5f * 10 + 0.25f * 1000, thing.LocalPosition.X);
        helper.Evaluate(7);
        thing.LocalPosition = default;
        helper.Evaluate(8);
        Assert.Equal(10, thing.LocalPosition.X);
    }

    [Fact]
    public void Turns_mix_along_the_shorter_way()
    {
        var thing = new SceneObject("Thing");
        var (first, second) = (Clip(0, 4, Tween<CustomTweenRotationAsset>(350)), Clip(2, 6, Tween<CustomTweenRotationAsset>(30)));
        (first.EaseOut, second.EaseIn) = (2, 2);
        Director(9, new CustomTweenRotationTrack { Clips = [first, second] }).Evaluate(3);
        Assert.Equal(10, thing.LocalEuler.X, 0.01f);
    }

    private static T Tween<T>(float x) where T : PlayableAsset, new()
    {
        var asset = new T();
        CustomTweenBehaviour tween = asset is CustomTweenPositionAsset move
            ? move.behaviour
            : (asset as CustomTweenRotationAsset)!.behaviour;
        tween.from = tween.to = new Vector3(x, 0, 0);
        return asset;
    }

    private static TimelineClip Clip(double start, double end, PlayableAsset asset) => new()
    {
        Start = start,
        End = end,
        Asset = asset,
    };

    private static PlayableDirectorHelper Director(double duration, params TimelineTrack[] tracks)
    {
        var asset = new TimelineCustomAsset
        {
            Duration = duration,
            Outputs = tracks,
        };
        asset.Add("Thing");
        var helper = new SceneObject("Director").AddComponent<PlayableDirectorHelper>();
        helper.Load(asset);
        return helper;
    }

    private static PlayableDirectorHelperManager Manager(params PlayableDirectorHelper[] series)
    {
        var manager = new SceneObject("Manager").AddComponent<PlayableDirectorHelperManager>();
        manager.Add(series);
        return manager;
    }

    private sealed class ToldTrack : CustomBaseTrack<ToldAsset, ToldClip, CustomBaseMixerBehaviour>;

    private sealed class ToldAsset : CustomBaseAsset<ToldClip>;

    private sealed class ToldClip : CustomBasePlayableBehaviour
    {
        protected override void onPlay() => Told.Add("play");

        protected override void onProcess(double time) => Told.Add(FormattableString.Invariant($"{time}"));

        protected override void onFinish() => Told.Add("finish");

        protected override void onStop() => Told.Add("stop");

        protected override void onPause() => Told.Add("pause");

        protected override void onResume() => Told.Add("resume");

        protected override void onSetSpeed(double speed) => Told.Add($"x{speed}");
    }
}
