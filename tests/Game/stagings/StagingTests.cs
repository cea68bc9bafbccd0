using System.Numerics;
using K7.Engine.Audio;
using K7.Engine.Rendering;
using K7.Engine.Scene;
using K7.Engine.Staging;
using K7.Engine.Templates;
using K7.Engine.Ui;
using K7.Game.Tests.ui;
using K7.Play;

namespace K7.Game.Tests.stagings;

/// <summary>The gallery's play on both players: what is seen and heard when it is held, hurried, skipped and left.</summary>
public sealed class StagingTests(ShownGame game) : ShownTest(game)
{
    private const string Sequence = "StagingSequence";
    private const string Timelines = "StagingTimelines";

    private static AppCueSheet Music => AppCueSheetManager.getCueSheet("Sound003_001_001")!;

    private static bool IsMusicOn => Music.getCueState("1") != PlaybackState.Removed;

    [Theory]
    [InlineData(Sequence, 0)]
    [InlineData(Sequence, 5.5)]
    [InlineData(Sequence, 19)]
    [InlineData(Timelines, 0)]
    [InlineData(Timelines, 5.5)]
    [InlineData(Timelines, 17)]
    public void A_skip_out_of_a_pause_ends_on_the_picture_of_a_full_run(string scene, double seconds)
    {
        Gallery.Show(scene);
        Player.WaitFor("Ended 1", 30);
        var full = Picture();

        Gallery.Show(scene);
        Player.Play(seconds);
        Press("Pause");
        Press("Skip");
        Player.Play(1.5);
        Assert.All(Shown<Particles>().Where(paper => paper.Object.Parent!.Name == "Poppers"),
            popper => Assert.Equal(0, popper.Count));
        Assert.Equal(full, Picture());
        Assert.Empty(Shown<BalloonScript>());
        Assert.Empty(Shown<EmoIconScript>());
        Assert.False(IsMusicOn);
        Assert.Equal(PlaybackState.Removed, AppCueSheetManager.getCueSheet("Sound012_009_001")!.getCueState("se_sc07"));
        Assert.NotNull(Driver.Find("Ended 1"));
    }

    [Theory]
    [InlineData(Sequence)]
    [InlineData(Timelines)]
    public void Music_stands_in_a_pause_is_silent_in_a_hurry_and_goes_on_at_the_right_place(string scene)
    {
        Gallery.Show(scene);
        Press("Pause");
        var (heard, letters) = (Music.getTime("1"), Shown<TextAnimation>()[0].Label.VisibleCharacters);
        Player.Play(2);
        Assert.Equal((heard, letters), (Music.getTime("1"), Shown<TextAnimation>()[0].Label.VisibleCharacters));
        Assert.InRange(letters, 1, 46);

        Press("Pause");
        Press("Speed");
        Player.Play(2);
        Assert.False(IsMusicOn);
        Press("Speed");
        Player.Play(1);
        var seconds = scene == Sequence
            ? Shown<Sequence>()[0].CurrentTime
            : Shown<PlayableDirectorHelperManager>()[0].VirtualTime;
        Assert.InRange(Music.getTime("1") / 1000.0 - seconds, -0.15, 0.15);
    }

    [Theory]
    [InlineData(Sequence)]
    [InlineData(Timelines)]
    public void Leaving_in_mid_run_leaves_nothing_and_the_camera_as_it_was(string scene)
    {
        Gallery.Clear();
        var camera = Stage.Current.CameraOf(AppUIManager.GetLayer(App.UI.D3D))!;
        var before = camera.ViewProjection;
        Gallery.Show(scene);
        Player.WaitFor("Theo! Look what I found!");
        Player.Play(0.3);
        Assert.NotEqual(before, camera.ViewProjection);

        Press("Leave");
        Player.Play(1.5);
        Assert.Equal(before, camera.ViewProjection);
        Assert.Empty(World.Current.Root.GetComponentsInChildren<BalloonScript>(includeInactive: true));
        Assert.Null(AppCueSheetManager.getCueSheet("Sound020_000_001"));
        Assert.True(AppCueSheetManager.getCueSheet("Sound003_001_001") is null || !IsMusicOn);
    }

    [Theory]
    [InlineData(Sequence)]
    [InlineData(Timelines)]
    public void Between_its_events_a_staging_allocates_nothing(string scene)
    {
        Gallery.Show(scene);
        Player.WaitFor("That's the lead's umbrella!*");
        Assert.Equal(0, Enumerable.Range(0, 40).Min(_ => Player.Allocations(Driver.FrameSeconds)));
    }

    [Fact]
    public void A_balloon_that_was_given_back_is_not_taken_from_the_next_speaker_by_a_stop()
    {
        Gallery.Show("StagingBalloons");
        var first = Shown<Sequence>()[0];
        Player.WaitFor("Five minutes!*");
        Player.Play(0.5);
        var second = first.Object.Copy(first.Object.Parent!).GetComponent<Sequence>()!;
        second.Play();
        first.Stop();
        Assert.Equal(["If I", "One "], Shown<BalloonScript>().Select(balloon => balloon.ctrlBalloonUILabel!.Text[..4]).Order());
    }

    [Theory]
    [InlineData(true, 40)]
    [InlineData(false, 0)]
    public void A_reset_returns_what_is_not_kept(bool isSequence, float x)
    {
        var (home, hand) = (new SceneObject("Home"), new SceneObject("Hand") { LocalPosition = new Vector3(40, 0, 0) });
        var (cup, kept) = (new SceneObject("Cup", home), new SceneObject("Kept", home));
        ParentManager registry = isSequence ? new FluxParentManager() : new TimelineParentManager();
        registry.Create(new Dictionary<SceneObject, List<SceneObject>> { [home] = [cup, kept] });
        ParentManager.Attach(cup, hand, registry, keep: false, null);
        ParentManager.Attach(kept, hand, registry, keep: true, null);
        registry.Reset();
        Assert.Equal((home, x, hand), (cup.Parent, cup.WorldPosition.X, kept.Parent));
    }

    private static List<T> Shown<T>() where T : class => World.Current.Root.GetComponentsInChildren<T>();

    private static void Press(string button) =>
        Driver.Find(button)!.GetComponentInChildren<Engine.Input.TouchListener>()!.Clicked!(Driver.Find(button)!);

    /// <summary>Where all that matters is, what it hangs on, and what the figures wear.</summary>
    private static string Picture()
    {
        string[] names = ["SdChr01", "SdChr02", "SdChr03", "Umbrella", "Bouquet", "Board", "Moon", "Staging_Stage/Camera"];
        var places = names.Select(name => ScenePath.Find(name)!).Select(at => $"{at.Path} {at.LocalPosition:F0} {at.ActiveSelf}");
        var sheets = Shown<CharactorSdScript>().Select((figure, i) => figure.GetTexture()
            == AppResourceManager.Load<Engine.Graphics.Texture>($"Img/SdChr/SdChr_00{i + 1}_001", Gallery.Tag));
        return string.Join('\n', places.Concat(Shown<ShowLabelScript>().Select(label => label.label!.Text))
            .Append(string.Concat(sheets)));
    }
}
