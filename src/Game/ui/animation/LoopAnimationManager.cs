namespace K7.Game;

/// <summary>
/// The clocks by which loops run in step, however late some of them came into the scene: one for each length. Loops of half
/// or double the length begin together.
/// </summary>
public sealed class LoopAnimationManager : Component
{
    /// <summary>Loops that differ by less, in seconds, share a clock.</summary>
    public const float ErrorRange = 0.01f;

    private readonly List<Loop> m_loopList = [];

    /// <summary>The seconds since the last round began.</summary>
    public float GetCurrentTime(float loopLength) => (getLoopObject(loopLength) ?? addLoop(loopLength)).currentTime;

    protected override void Tick()
    {
        foreach (var loop in m_loopList)
            loop.Calc();
    }

    private Loop addLoop(float length)
    {
        var start = getLoopObject(length / 2)?.currentTime ?? getLoopObject(length * 2)?.currentTime ?? 0;
        var loop = new Loop(length, start > length ? start - length : start);
        m_loopList.Add(loop);
        return loop;
    }

    private Loop? getLoopObject(float length)
    {
        foreach (var loop in m_loopList)
            if (loop.IsSameLength(length))
                return loop;
        return null;
    }

    private sealed class Loop(float length, float currentTime)
    {
        public float currentTime { get; private set; } = currentTime;

        public bool IsSameLength(float other) => Math.Abs(length - other) <= ErrorRange;

        public void Calc()
        {
            currentTime += AppTime.deltaTime;
            if (currentTime >= length)
                currentTime -= length;
        }
    }
}
