using System.Runtime.InteropServices;

namespace K7.Engine.Platform;

/// <summary>
/// The memory that the graphics driver and other native libraries allocate. Linux's usual allocator keeps what was freed, and
/// the holes add up to a fifth of the process after a few screens; elsewhere there is nothing to do.
/// </summary>
internal static unsafe class NativeHeap
{
    private const int TrimThreshold = -1, Reserve = -2, MmapThreshold = -3, MostArenas = -8, Megabyte = 1 << 20;

    /// <summary>A process of this size looks for memory that it can give back.</summary>
    private const long Large = 480L * Megabyte;

    /// <summary>
    /// From now on large blocks go back to the system as they are freed, and threads share their stock. What a frame frees
    /// otherwise stays for the next one, which would spend milliseconds on asking for it again.
    /// </summary>
    public static void KeepSmall()
    {
        var set = (delegate* unmanaged<int, int, int>)Find("mallopt");
        if (set is null)
            return;
        set(TrimThreshold, 16 * Megabyte);
        set(Reserve, 8 * Megabyte);
        set(MmapThreshold, Megabyte / 8);
        set(MostArenas, 2);
    }

    /// <summary>
    /// Gives back the holes that smaller blocks have left, if the process is large: the next frames have to ask for some of it
    /// again. It takes some milliseconds, on any thread.
    /// </summary>
    public static void ReturnHoles()
    {
        if (Environment.WorkingSet > Large && Find("malloc_trim") is not 0 and var trim)
            ((delegate* unmanaged<nuint, int>)trim)(0);
    }

    private static nint Find(string name) =>
        OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), name, out var found)
            ? found
            : 0;
}
