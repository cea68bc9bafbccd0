using System.Numerics;

namespace K7.Engine.Scene;

/// <summary>Rotations as three angles in degrees: first about z, then about x, then about y.</summary>
public static class Euler
{
    private const float Radians = MathF.PI / 180;

    public static Quaternion ToRotation(Vector3 angles) =>
        Quaternion.CreateFromYawPitchRoll(angles.Y * Radians, angles.X * Radians, angles.Z * Radians);

    /// <summary>The angle about x lies between -90 and 90, the others between -180 and 180.</summary>
    public static Vector3 FromRotation(Quaternion rotation)
    {
        var m = Matrix4x4.CreateFromQuaternion(rotation);
        // Looking straight up or down, y and z turn about the same line.
        if (Math.Abs(m.M32) > 0.99999f)
            return new Vector3(m.M32 < 0 ? 90 : -90, MathF.Atan2(-m.M13, m.M11) / Radians, 0);
        return new Vector3(MathF.Asin(-m.M32), MathF.Atan2(m.M31, m.M33), MathF.Atan2(m.M12, m.M22)) / Radians;
    }
}
