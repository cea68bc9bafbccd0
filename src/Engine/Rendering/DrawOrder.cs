namespace K7.Engine.Rendering;

/// <summary>
/// What lies above what, as one number that sorts: by the panel's depth, panels in the order of the tree, depth within
/// the panel, order in the tree. Drawing and touching share it, so that what is seen on top is what a tap meets.
/// </summary>
internal static class DrawOrder
{
    public static long OfPanel(int depth, int index) => (long)(depth + 512) << 48 | (long)Math.Min(index, 0x3fff) << 34;

    public static long Of(long panel, int depth, int index) => panel | (long)(depth + 8192) << 20 | (uint)Math.Min(index, 0xfffff);
}
