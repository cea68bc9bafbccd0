/*
 * Checks when routines go on, by stepping the world and looking at what they wrote or counted. Run
 * takes a routine to its first yield at once; after that each frame may carry it further,
 * depending on what it yielded. An owner's component starts the routine and also bounds its life.
 */
using System.Collections;
using K7.Engine.Scene;

namespace K7.Engine.Tests.Scene;

public sealed class RoutineTests : WorldTest
{
    private readonly List<string> _journal = [];

    [Fact]
    public void A_wait_counts_no_time_in_which_the_window_is_minimised()
    {
        static IEnumerator Nap()
        {
            yield return Wait.Seconds(0.3);
        }
        var routine = new SceneObject("owner").AddComponent<Recorder>().Run(Nap());
        World.Frame(0.1);
        World.Pause(true);
        // The five seconds pass while paused and count for nothing: 0.1 before and 0.1 after make
        // 0.2 of the 0.3 needed.
        World.Frame(5);
        World.Pause(false);
        World.Frame(0.1);
        Assert.False(routine.IsDone);
        Assert.Equal(0.2, World.Time.UnscaledTime, 5);
        World.Frame(0.1);
        Assert.True(routine.IsDone);
    }

    [Fact]
    public void A_routine_goes_on_when_what_it_waits_for_is_over()
    {
        var owner = new SceneObject("owner").AddComponent<Recorder>();
        var gate = new Gate();
        var routine = owner.Run(Main(gate));
        Assert.Equal("start", string.Join(' ', _journal));

        Assert.Equal("next drawn", Frame());
        Assert.Equal("wait drawn", Frame());
        Assert.Equal("drawn", Frame());
        gate.IsDone = true;
        // The open gate lets Main enter Inner in the same frame.
        Assert.Equal("inner1 drawn", Frame());
        // When Inner runs out, Main goes on without waiting another frame. EndOfFrame then holds
        // it until the drawing callback has run.
        Assert.Equal("inner2 back drawn end", Frame());
        Assert.True(routine.IsDone);
        Assert.Equal(0, World.Routines.Count);

        string Frame()
        {
            _journal.Clear();
            World.Frame(0.1, () => _journal.Add("drawn"));
            return string.Join(' ', _journal);
        }
    }

    [Fact]
    public void A_routine_that_starts_during_a_frame_goes_on_in_the_next_one()
    {
        var owner = new SceneObject("owner").AddComponent<Recorder>();
        owner.OnTick = self =>
        {
            self.OnTick = null;
            self.Run(Count());
        };
        Frames(1);
        // Run has written 0 inside the tick; the routine must not be carried on again in the frame
        // that started it.
        Assert.Equal(["0"], _journal);
        Frames(2);
        Assert.Equal(["0", "1", "2"], _journal);

        IEnumerator Count()
        {
            for (var i = 0; ; i++)
            {
                _journal.Add($"{i}");
                yield return null;
            }
        }
    }

    [Theory]
    [InlineData("hide")]
    [InlineData("destroy")]
    [InlineData("remove")]
    [InlineData("stop")]
    public void A_routine_ends_with_its_owner(string end)
    {
        var owner = new SceneObject("owner").AddComponent<Recorder>();
        var steps = 0;
        // Run makes the first step and the frame below the second, so a count that stays at 2
        // shows that nothing ran after the end.
        var routine = owner.Run(Count());
        Frames(1);
        switch (end)
        {
            case "hide":
                owner.Object.SetActive(false);
                break;
            case "destroy":
                owner.Object.Destroy();
                break;
            case "remove":
                owner.Remove();
                break;
            case "stop":
                routine.Stop();
                break;
        }
        Frames(2);
        Assert.Equal(2, steps);
        Assert.True(routine.IsDone);

        IEnumerator Count()
        {
            while (true)
            {
                steps++;
                yield return null;
            }
        }
    }

    /// <summary>
    /// The journal words mark the stretches between yields: a plain null waits for the next frame,
    /// the gate for its flag, and Inner for its own end.
    /// </summary>
    private IEnumerator Main(Gate gate)
    {
        _journal.Add("start");
        yield return null;
        _journal.Add("next");
        yield return null;
        _journal.Add("wait");
        yield return gate;
        yield return Inner();
        _journal.Add("back");
        yield return Routine.EndOfFrame;
        _journal.Add("end");
    }

    private IEnumerator Inner()
    {
        _journal.Add("inner1");
        yield return null;
        _journal.Add("inner2");
    }

    /// <summary>
    /// A wait that the test opens by hand.
    /// </summary>
    private sealed class Gate : IWait
    {
        public bool IsDone { get; set; }
    }
}
