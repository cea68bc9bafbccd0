namespace K7.Engine.Tests;

/// <summary>Measures what goes on and on, such as a frame of a screen at rest.</summary>
public static class Steady
{
    private const int Rounds = 20;

    /// <summary>
    /// The bytes that the calling thread allocates in a round, once all is warm. The runtime goes on preparing code while
    /// it runs, and leaves traces in a round now and then; what the action itself allocates is in every round.
    /// </summary>
    public static long Allocations(Action round)
    {
        var least = long.MaxValue;
        for (var i = 0; i < Rounds && least > 0; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            round();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        return least;
    }
}
