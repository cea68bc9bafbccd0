/*
 * Checks when the hooks of components run and what happens when the scene changes in the middle of
 * them. Recorders write "name.hook" into the journal, and their OnWake and OnTick actions let a
 * test interfere at a chosen moment. Some hooks run inside the call that causes them, others only
 * when Frames steps the world, so most tests look at the journal before and after a step.
 */
using System.Collections;
using K7.Engine.Scene;
using static K7.Engine.Scene.Presence;

namespace K7.Engine.Tests.Scene;

public sealed class LifeCycleTests : WorldTest
{
    private readonly List<string> _journal = [];

    [Fact]
    public void Hooks_run_in_order_and_wake_inside_the_call()
    {
        var a = new SceneObject("a");
        a.SetActive(false);
        var parent = Recorder.On(a, _journal);
        Recorder.On(new SceneObject("b", a), _journal);
        // When the parent wakes, its child can already be found with its component, although the
        // child's own wake comes later.
        parent.OnWake = self => Assert.Equal("b", self.Object.Children[0].GetComponentInChildren<Recorder>()?.Object.Name);

        a.SetActive(true);
        // Waking happens inside SetActive, and each object is woken and shown before its child has
        // its turn.
        Assert.Equal(["a.wake", "a.shown", "b.wake", "b.shown"], _journal);
        _journal.Clear();

        Frames(1);
        // The frame goes in rounds: everyone begins, then everyone ticks, then everyone has the
        // late tick.
        Assert.Equal(["a.begin", "b.begin", "a.tick", "b.tick", "a.late", "b.late"], _journal);
        _journal.Clear();

        a.SetActive(false);
        Frames(1);
        a.SetActive(true);
        // Hiding and showing again brings no second wake or begin, and the frame in between steps
        // nobody.
        Assert.Equal(["a.hidden", "b.hidden", "a.shown", "b.shown"], _journal);
        _journal.Clear();

        a.Destroy();
        // Destroy only marks the object; the hooks run in the next frame.
        Assert.Empty(_journal);
        Frames(1);
        Assert.Equal(["a.hidden", "a.destroyed", "b.hidden", "b.destroyed"], _journal);
    }

    [Fact]
    public void A_step_that_fails_stops_nobody_else_when_somebody_is_told()
    {
        Recorder.On(new SceneObject("a"), _journal).OnTick = _ => throw new InvalidDataException("a");
        var b = Recorder.On(new SceneObject("b"), _journal);
        // With nobody told, the exception leaves the frame at a, and b after it is not stepped.
        Assert.Throws<InvalidDataException>(() => Frames(1));
        Assert.Equal(0, b.Count("tick"));

        var told = new List<string>();
        World.Failed = e => told.Add(e.Message);
        World.Post(() => throw new InvalidDataException("posted"));
        var routine = b.Run(Fail());
        Frames(2);
        // The first frame fails in the posted call, in a's tick and then in the routine; the
        // second only in a's tick again. A routine that threw counts as done.
        Assert.Equal(["posted", "a", "routine", "a"], told);
        Assert.Equal((2, true), (b.Count("tick"), routine.IsDone));

        static IEnumerator Fail()
        {
            yield return null;
            throw new InvalidDataException("routine");
        }
    }

    /// <summary>Three objects side by side come alive, and the second one does something to the scene as it wakes.</summary>
    [Theory]
    [InlineData("nothing", "abc")]
    [InlineData("remove self", "ac")]
    [InlineData("remove first", "bc")]
    [InlineData("destroy self now", "ac")]
    [InlineData("destroy first now", "bc")]
    [InlineData("destroy last", "ab")]
    [InlineData("move self away", "abc")]
    [InlineData("move to the front", "abc")]
    [InlineData("hide last", "ab")]
    [InlineData("add another", "abcd")]
    public void A_hook_may_change_what_is_being_woken(string deed, string running)
    {
        var group = new SceneObject("group");
        // The group is off while it is filled, so that all three wake within the single SetActive
        // below.
        group.SetActive(false);
        SceneObject[] all = [.. "abc".Select(name => new SceneObject(name.ToString(), group))];
        var recorders = Array.ConvertAll(all, item => Recorder.On(item, _journal));
        // The middle one acts, so there is one neighbour already awake and one still to come. If
        // the first is destroyed, c moves from index 2 to 1, and a plain walk by index would pass
        // it over.
        recorders[1].OnWake = self =>
        {
            switch (deed)
            {
                case "remove self":
                    self.Remove();
                    break;
                case "remove first":
                    recorders[0].Remove();
                    break;
                case "destroy self now":
                    self.Object.DestroyNow();
                    break;
                case "destroy first now":
                    all[0].DestroyNow();
                    break;
                case "destroy last":
                    all[2].Destroy();
                    break;
                case "move self away":
                    self.Object.SetParent(World.Root);
                    break;
                case "move to the front":
                    self.Object.SiblingIndex = 0;
                    break;
                case "hide last":
                    all[2].SetActive(false);
                    break;
                case "add another":
                    Recorder.On(new SceneObject("d", group), _journal);
                    break;
            }
        };

        group.SetActive(true);
        Frames(1);

        Assert.All("abcd", name => Assert.True(_journal.Count(entry => entry == $"{name}.wake") <= 1));
        // Names are sorted because only who was stepped matters here, not in which order.
        Assert.Equal(running, string.Concat(_journal.Where(entry => entry.EndsWith(".tick")).Select(entry => entry[0]).Order()));
    }

    [Fact]
    public void Components_of_one_object_may_leave_while_it_wakes()
    {
        var item = new SceneObject("a");
        item.SetActive(false);
        var first = item.AddComponent<Recorder>();
        var last = item.AddComponent<Recorder>();
        first.OnWake = self => self.Remove();

        item.SetActive(true);

        // Both recorders bear the same object name, so the test reads the second one's own journal
        // to see that it was not skipped.
        Assert.Equal(["a.wake", "a.shown"], last.Journal);
        Assert.Same(last, item.GetComponent<Recorder>());
    }

    [Fact]
    public void Steps_change_the_scene_without_missing_or_doubling_anyone()
    {
        var a = Recorder.On(new SceneObject("a"), _journal);
        var b = Recorder.On(new SceneObject("b"), _journal);
        var c = Recorder.On(new SceneObject("c"), _journal);
        a.OnTick = _ =>
        {
            a.OnTick = null;
            // b's turn would come later in this same frame, so switching it off here must still
            // keep it from being stepped.
            b.Enabled = false;
            Recorder.On(new SceneObject("d"), _journal);
        };

        Frames(1);
        // Who comes in during the steps begins before its first call and is stepped from the next frame on.
        Assert.Equal("a.tick c.tick d.begin", string.Join(' ', _journal.Where(e => e.EndsWith("tick") || e == "d.begin")));
        b.Enabled = true;
        Frames(1);
        // a and c ran in both frames; b missed the first, and d was only added during it.
        Assert.Equal([2, 1, 2, 1], [a.Count("tick"), b.Count("tick"), c.Count("tick"), _journal.Count(e => e == "d.tick")]);
    }

    [Fact]
    public void What_is_destroyed_is_absent_at_once()
    {
        var parent = new SceneObject("parent");
        var child = new SceneObject("child", parent);
        var component = Recorder.On(child, _journal);

        parent.Destroy();
        // A second Destroy is harmless: the hook below is counted once.
        parent.Destroy();

        Assert.False(Alive(child));
        Assert.Null(component.OrNone());
        Assert.Null(World.Root.Find("parent"));
        Assert.Null(World.Root.GetComponentInChildren<Recorder>());
        // A new parent that is not being destroyed does not rescue the child.
        child.SetParent(World.Root);
        Frames(1);
        Assert.Equal(1, _journal.Count(entry => entry == "child.destroyed"));
        Assert.Empty(World.Root.Children);
    }

    [Fact]
    public void A_fixed_step_comes_fifty_times_a_second_at_any_frame_rate()
    {
        var counter = new SceneObject("counter").AddComponent<FixedCounter>();
        // The frames add up to 1.001 seconds. At 0.02 seconds a step that makes 50, or 49 if
        // rounding holds the last one back.
        foreach (var seconds in new[] { 0.001, 0.1, 0.25, 0.001, 0.3, 0.3, 0.049 })
            Frame(seconds);
        Assert.InRange(counter.Steps, 49, 50);
    }

    private sealed class FixedCounter : Component
    {
        public int Steps;

        protected override void FixedTick() => Steps++;
    }
}
