/*
 * Plays a one-second sequence that moves a figure along x and passes four events, and checks
 * positions, event order and the telling of the end. Walk builds the sequence from template
 * values, as authored data would, and counts its Finished calls in _ends. ToldEvent writes each
 * call it gets with a sign: + trigger, - finish, | pause, . stop, and a ! while jumping. Thirty
 * sequence frames make a second, so 0.4 seconds at normal speed is frame 12.
 */
using K7.Engine.Animation;
using K7.Engine.Scene;
using K7.Engine.Staging;
using K7.Engine.Templates;
using K7.Engine.Tests.Scene;

namespace K7.Engine.Tests.Staging;

public sealed class SequenceTests : WorldTest
{
    private readonly SceneObject _figure;
    private int _ends;

    public SequenceTests()
    {
        _figure = new SceneObject("Figure", new SceneObject("Link1"));
        // Templates give component types by name, so those of this assembly have to be known
        // before Walk builds one.
        ComponentTypes.Add(typeof(SequenceTests).Assembly);
        // The list is static and outlives a test, so each one starts by emptying it.
        ToldEvent.Told.Clear();
    }

    private static string Told => string.Join(' ', ToldEvent.Told);

    [Fact]
    public void Play_and_pause_show_the_first_frame_and_hold_what_moves_by_itself()
    {
        var sequence = Walk(from: 100, to: 200);
        sequence.Play();
        sequence.Pause();
        Frames(30);
        // The pause comes before any frame, yet the first frame is shown and event a, which starts
        // at 0, has been triggered. The figure's pace is 0 while paused.
        Assert.Equal((100, 0, "+a |a"), (_figure.LocalPosition.X, _figure.WorldPace, Told));

        sequence.Resume();
        sequence.Speed = 2;
        Frame(0.25);
        // At double speed 0.25 seconds count as 0.5: halfway from 100 to 200, at frame 15 of 30,
        // with the figure's own pace doubled too.
        Assert.Equal((150, 2, 15), (MathF.Round(_figure.LocalPosition.X), _figure.WorldPace, sequence.CurrentFrame));
        Frame(0.3);
        Assert.Equal((200, 1, 1, true), (_figure.LocalPosition.X, _figure.WorldPace, _ends, sequence.IsFinished));
    }

    /// <summary>
    /// If the sequence had run, a was triggered by plain playing and its + bears no mark. The last
    /// event ends beyond the length, so it is not finished.
    /// </summary>
    [Theory]
    [InlineData(false, "+a! -a! +b! -b! +c! -c! +stays!")]
    [InlineData(true, "+a -a! +b! -b! +c! -c! +stays!")]
    public void A_skip_passes_every_event_in_order_and_tells_the_end_once_at_the_next_update(bool hasRun, string told)
    {
        var sequence = Walk(0, 200);
        sequence.Loop = true;
        if (hasRun)
            sequence.Play();
        sequence.Play(sequence.Length);
        Assert.Equal((200, 0, told), (_figure.LocalPosition.X, _ends, Told));

        Frames(5);
        // A jump to the end finishes the sequence even though it loops, and five frames tell the
        // end only once.
        Assert.Equal((1, false), (_ends, sequence.IsPlaying));
    }

    [Fact]
    public void A_stop_reaches_what_was_triggered_and_tells_no_end()
    {
        var sequence = Walk(0, 200);
        sequence.Play();
        Frame(0.4);
        sequence.Stop();
        Frames(90);
        // At frame 12 a is over and b is running. The stop reaches both, the later one first, but
        // not c, which was never triggered. The figure stays at 0.4 of 200, which is 80.
        Assert.Equal(("+a -a +b .b .a", 0, 80), (Told, _ends, MathF.Round(_figure.LocalPosition.X)));
    }

    [Fact]
    public void A_loop_plays_its_events_again_and_never_ends()
    {
        var sequence = Walk(0, 200);
        sequence.Loop = true;
        sequence.Play();
        Frame(0.9);
        ToldEvent.Told.Clear();
        Frame(0.2);
        // After 1.1 seconds the loop is 0.1 into its second round, at 20. The event still running
        // at the wrap is stopped, and a is triggered anew.
        Assert.Equal((".stays +a", 0, 20), (Told, _ends, MathF.Round(_figure.LocalPosition.X)));
    }

    [Fact]
    public void Of_two_on_one_object_the_one_started_last_wins()
    {
        var (first, second) = (Walk(0, 0), Walk(50, 50));
        second.Play();
        // The first one made is started last, so the result shows that the start counts and not
        // the order of making.
        first.Play();
        Frames(3);
        Assert.Equal(0, _figure.LocalPosition.X);
    }

    [Fact]
    public void A_copy_moves_its_own_owner_and_finds_it_again_when_it_was_rebuilt()
    {
        var link = new SceneObject("Link2");
        var other = new SceneObject("Figure", link);
        // The owner has to be found by its path even while it is switched off.
        link.SetActive(false);
        var copy = Walk(0, 200).Object.Copy(World.Root).GetComponent<Sequence>()!;
        copy.ReplaceInOwnerPaths("Link1", "Link2");
        copy.Play(copy.Length);
        Frames(2);
        Assert.Equal((0, 200, 0), (_figure.LocalPosition.X, other.LocalPosition.X, _ends));

        other.DestroyNow();
        var rebuilt = new SceneObject("Figure", link);
        // The old owner is gone, so playing has to look the path up again instead of keeping what
        // it found before.
        copy.Play(copy.Length);
        Assert.Equal(200, rebuilt.LocalPosition.X);
    }

    /// <summary>
    /// A bare name or path end matches anywhere, a leading slash ties it to the top, and a double
    /// slash skips levels between. So /Figure finds nothing, as Figure lies below Link1, and
    /// Link1/Hand fails because Hand is not a direct child.
    /// </summary>
    [Theory]
    [InlineData("Figure", "Link1/Figure")]
    [InlineData("Hidden/Figure", "Hidden/Figure")]
    [InlineData("/Link1/Figure/Arm", "Link1/Figure/Arm")]
    [InlineData("Link1//Hand", "Link1/Figure/Arm/Hand")]
    [InlineData("/Figure", null)]
    [InlineData("Link1/Hand", null)]
    public void A_path_is_a_name_an_end_or_a_whole_one(string path, string? found)
    {
        // The switched-off Figure comes first in the tree, yet the bare name finds the active one;
        // only its fuller path reaches it.
        var hidden = new SceneObject("Hidden") { SiblingIndex = 0 };
        new SceneObject("Figure", hidden).SetActive(false);
        _ = new SceneObject("Hand", new SceneObject("Arm", _figure));
        Assert.Equal(found, ScenePath.Find(path)?.Path);
    }

    /// <summary>A second in which the figure goes along x, with four events on the way.</summary>
    private Sequence Walk(float from, float to)
    {
        // Keys are flat groups of three: time in seconds, value and ease.
        var keys = new[] { 0, from, (float)Ease.Linear, 1, to, (float)Ease.Linear };
        var curve =
            Block(("is", nameof(CurveTrack)), ("property", "x"), ("keys", List([.. keys.Select(key => TemplateValue.Of(key))])));
        // b is listed before a, so the order told must come from the start frames.
        var events = List(Event("b", 10, 20), Event("a", 0, 10), Event("c", 20, 20), Event("stays", 25, 99));
        var timeline = Block(("ownerPath", "Link1/Figure"), ("tracks", curve), ("events", events));
        var component = new TemplateComponent
        {
            Type = nameof(Sequence),
            Fields = [.. Block(("length", 30), ("containers", Block(("timelines", timeline)))).Fields],
        };
        var template = new TemplateBuilder(null!).Build(new TemplateNode { Components = { component } });
        var sequence = template.Copy(World.Root).GetComponent<Sequence>()!;
        sequence.Finished += _ => _ends++;
        return sequence;
    }

    private static TemplateValue Event(string name, int start, int end) =>
        Block(("is", nameof(ToldEvent)), ("name", name), ("start", start), ("end", end));

    private static TemplateValue List(params TemplateValue[] items) => TemplateValue.Of(items);

    /// <summary>
    /// Texts and whole numbers are wrapped; anything else must already be a TemplateValue, or the
    /// cast throws.
    /// </summary>
    private static TemplateValue Block(params (string Name, object Value)[] fields) => TemplateValue.Of(Array.ConvertAll(fields,
        named => new TemplateField(named.Name, named.Value switch
        {
            string text => TemplateValue.Of(text),
            int number => TemplateValue.Of(number),
            _ => (TemplateValue)named.Value,
        })));

    private sealed class ToldEvent : SequenceEvent
    {
        public static readonly List<string> Told = [];

        [Authored] public string Name = "";

        protected override void OnTrigger(float timeSinceTrigger) => Tell('+');

        protected override void OnFinish() => Tell('-');

        protected override void OnPause() => Tell('|');

        protected override void OnStop() => Tell('.');

        private void Tell(char sign) => Told.Add($"{sign}{Name}{(Sequence.IsJumping ? "!" : "")}");
    }
}
