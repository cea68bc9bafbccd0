using System.Diagnostics;
using System.IO.Enumeration;
using System.Reflection.Metadata;
using System.Reflection.PortableExecutable;
using K7.Engine.Platform;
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

    [Theory]
    [InlineData("title; within 1: tap Nowhere", "script:1: within 1: tap Nowhere*screen: Title_Top*to read: *to touch: ?*")]
    [InlineData("player; within 1: expect player u_status.coin < 0", "*the server has*")]
    [InlineData("title; show UI/Nowhere", "*missing *Prefab/UI/Nowhere*")]
    [InlineData("somersault", "*no word of the script*")]
    public void A_script_that_goes_wrong_fails_and_tells_why(string script, string told)
    {
        using var platform = GamePlatform.Headless();
        var outcome = new Walk("script", script).Play(platform).ToString();
        Assert.True(FileSystemName.MatchesSimpleExpression($"FAILED script*{told}", outcome), outcome);
    }

    [Fact]
    public void The_program_tells_a_failure_by_its_status()
    {
        var start = new ProcessStartInfo("dotnet", [typeof(Walk).Assembly.Location, "blind", "somersault"])
        {
            RedirectStandardOutput = true,
        };
        using var process = Process.Start(start)!;
        Assert.Contains("somersault", process.StandardOutput.ReadToEnd());
        process.WaitForExit();
        Assert.Equal(1, process.ExitCode);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_short_wander_meets_no_fault(int seed)
    {
        using var report = new StringWriter();
        Assert.True(Wanderer.Wander(seed, 300, null, report), report.ToString());
    }

    /// <summary>Work that a walk can't wait for, or chance that it can't fix, makes it pass once and fail next time.</summary>
    [Theory]
    [InlineData("Task.Run")]
    [InlineData("TaskFactory.StartNew")]
    [InlineData("Random.get_Shared")]
    public void The_game_uses_Background_and_AppRandom_in_place_of(string call)
    {
        using var file = new PEReader(File.OpenRead(typeof(Game.GameRun).Assembly.Location));
        var code = file.GetMetadataReader();
        Assert.DoesNotContain(call,
            from member in code.MemberReferences.Select(code.GetMemberReference)
            where member.Parent.Kind == HandleKind.TypeReference
            let type = code.GetTypeReference((TypeReferenceHandle)member.Parent)
            select $"{code.GetString(type.Name)}.{code.GetString(member.Name)}");
    }
}
