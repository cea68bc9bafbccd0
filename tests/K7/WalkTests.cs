using K7.Play.Walking;

namespace K7.K7.Tests;

/// <summary>Every walk of tests/Play, without a window. The first test sets them all going; each waits for its own.</summary>
public sealed class WalkTests
{
    private static readonly Lazy<Dictionary<string, Task<Walk.Outcome>>> Outcomes = new(() => Walkers.Begin(Walk.Named()));

    public static TheoryData<string> Names => [.. Walk.Named().Select(walk => walk.Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public async Task Passes(string walk)
    {
        if ((await Outcomes.Value[walk]).Failure is { } failure)
            Assert.Fail(failure);
    }
}
