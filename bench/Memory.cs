using System.Runtime.InteropServices;
using System.Text.RegularExpressions;
using K7.Engine.Platform;
using K7.Game;
using K7.Play;
using K7.Play.Walking;

namespace K7.Bench;

/// <summary>
/// Plays the steps of a walk in the window, and tells what the process held at its largest moment and what it holds at the end:
/// who keeps the memory, and the largest pictures. For Linux, with a graphics driver that keeps pictures in the process.
/// </summary>
internal static partial class Memory
{
    private const double Megabyte = 1 << 20;

    /// <summary>A look takes time, so the largest moment is told so closely.</summary>
    private const long Step = 4 << 20;

    public static void Run(string[] scripts)
    {
        using var platform = GamePlatform.OpenWindow(new WindowOptions { Title = "K7" });
        foreach (var steps in scripts is [] ? ["home"] : scripts)
        {
            using var session = new Session(platform);
            var (largest, then) = (0L, "");
            session.Measure = driver =>
            {
                if (Environment.WorkingSet is var now && now > largest + Step)
                    (largest, then) = (now, Describe(platform));
            };
            new Script(session).Run(steps, "steps");
            Console.WriteLine($"{steps}\nat its largest:\n{then}\nat the end:\n{Describe(platform)}");
        }
    }

    private static string Describe(GamePlatform platform)
    {
        var heap = GC.GetGCMemoryInfo(GCKind.Any);
        var native = mallinfo2();
        var pictures = platform.Textures.Where(picture => picture.Bytes > 0).OrderByDescending(picture => picture.Bytes).ToList();
        return $"""
              {Environment.WorkingSet / Megabyte,6:F0} MB in all, on {AppSceneManager.NextScreen}
              {Mapped() / Megabyte,6:F0} of it programs and libraries
              {heap.TotalCommittedBytes / Megabyte,6:F0} collected heap, {GC.GetTotalMemory(false) / Megabyte:F0} used
              {(native.InUse + native.Large) / Megabyte,6:F0} native, and {native.Free / Megabyte:F0} in holes
              {pictures.Sum(picture => picture.Bytes) / Megabyte,6:F0} {pictures.Count} of {platform.Textures.Count} pictures
            {string.Join('\n', pictures.Take(40).Select(picture =>
                $"    {picture.Bytes / Megabyte,6:F1} {picture.Width} x {picture.Height} {picture.Name}"))}
            """;
    }

    /// <summary>What files take that are mapped into the process.</summary>
    private static long Mapped() => File.ReadLines("/proc/self/status")
        .Where(line => line.StartsWith("RssFile", StringComparison.Ordinal)).Sum(line => long.Parse(Digits().Match(line).Value) << 10);

    [GeneratedRegex(@"\d+")]
    private static partial Regex Digits();

    [DllImport("libc")]
    private static extern NativeInfo mallinfo2();

    private struct NativeInfo
    {
        public nint Arena, Small, SmallBlocks, LargeBlocks, Large, Unused, SmallFree, InUse, Free, Top;
    }
}
