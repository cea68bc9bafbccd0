using System.Runtime.InteropServices;

namespace K7.Engine.Platform;

/// <summary>The memory that the graphics driver and other native libraries allocate.</summary>
internal static class NativeHeap
{
    private const int MmapThreshold = -3, Megabyte = 1 << 20;

    /// <summary>
    /// Linux's usual allocator learns to keep blocks as large as a picture, and the holes between them add up to a fifth of the
    /// process after a few screens. With a fixed threshold it gives each back to the system.
    /// </summary>
    public static void ReturnLargeBlocks()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "mallopt", out var set))
            unsafe
            {
                ((delegate* unmanaged<int, int, int>)set)(MmapThreshold, Megabyte);
            }
    }
}
