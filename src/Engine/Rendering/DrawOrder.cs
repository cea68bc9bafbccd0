using System.Numerics;
using K7.Engine.Scene;

namespace K7.Engine.Rendering;

/// <summary>
/// What lies above what: by the panel's depth, from far to near, panels in the order of the tree, depth within the panel,
/// order in the tree. Drawing and touching share it, so that what is seen on top is what a tap meets.
/// </summary>
internal readonly record struct DrawOrder(long Major, long Minor) : IComparable<DrawOrder>
{
    public int CompareTo(DrawOrder other) => Major != other.Major ? Major.CompareTo(other.Major) : Minor.CompareTo(other.Minor);

    /// <summary>A panel's share of the order, which is handed down to all that lies in it.</summary>
    /// <param name="Towards">The direction in which things come nearer; zero where distance doesn't count.</param>
    /// <param name="IsFlat">Whether all in it lies at the panel's distance, or each thing at its own.</param>
    public readonly record struct Group(int Depth, int Index, int Nearness, Vector3 Towards, bool IsFlat)
    {
        public static Group Top => new(0, 0, 0, default, IsFlat: true);

        public Group Enter(Panel panel, int index, Vector3 cameraAxis)
        {
            var towards = panel.IsByDistance ? cameraAxis : Towards;
            return new Group(panel.Depth, index, NearnessOf(panel.Object, towards), towards, !panel.IsByDistance);
        }

        public DrawOrder Of(SceneObject at, int depth, int index) => new(
            ((long)Depth << 32) + (IsFlat ? Nearness : NearnessOf(at, Towards)),
            (long)Index << 40 | (long)(depth + 8192) << 24 | (uint)index);

        // In steps, so that the rounding of matrices doesn't tell apart what stands side by side.
        private static int NearnessOf(SceneObject at, Vector3 towards) =>
            towards == default ? 0 : (int)Math.Clamp(MathF.Round(Vector3.Dot(at.WorldPosition, towards) * 64), -1e9f, 1e9f);
    }
}
