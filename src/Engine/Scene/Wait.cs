namespace K7.Engine.Scene;

/// <summary>What a routine yields to pause: <c>yield return Wait.Seconds(0.5f);</c></summary>
public static class Wait
{
    /// <summary>Game time, counted from this call. Even no time at all lasts until the next frame.</summary>
    public static IWait Seconds(double seconds)
    {
        // Frames come as single precision, whose sum may stay a hair below the time that they are meant to make up.
        const double Hair = 1e-5;
        var time = World.Current.Time;
        var (frame, end) = (time.FrameCount, time.Time + seconds - Hair);
        return Until(() => time.FrameCount > frame && time.Time >= end);
    }

    /// <summary>Asked once a frame; no pause when it holds already.</summary>
    public static IWait Until(Func<bool> holds) => new Condition(holds);

    /// <summary>
    /// Starts something that calls back at its end, and lasts until then: <c>Wait.For(done => panel.In(done))</c>.
    /// </summary>
    public static IWait For(Action<Action> start)
    {
        var isDone = false;
        start(() => isDone = true);
        return Until(() => isDone);
    }

    private sealed class Condition(Func<bool> holds) : IWait
    {
        private bool _hasHeld;

        public bool IsDone => _hasHeld = _hasHeld || holds();

        public override string ToString() => "a condition";
    }
}
