using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// The shape of a body beside the one that the outfits are drawn for, as factors. The rows are in
/// content/art/members/builds.txt.
/// </summary>
internal sealed record Build(float Shoulders, float Waist, float Hips, float Torso, float Legs, float Limbs, float Neck)
{
    public const float NeckY = 150, HipY = 446;

    public static Dictionary<string, Build> Read(string text) => Rows.Read(text, row =>
        new Build(Rows.Number(row[1]), Rows.Number(row[2]), Rows.Number(row[3]), Rows.Number(row[4]), Rows.Number(row[5]),
            Rows.Number(row[6]), Rows.Number(row[7])));

    /// <summary>Fits clothes to this body and turns it, in degrees to the right.</summary>
    public Bend Fit(float turn)
    {
        var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
        return p =>
        {
            var x = p.X * Width(p.Y);
            var front = 58 * MathF.Sqrt(MathF.Max(0, 1 - x * x / (125f * 125f)));
            return new SKPoint(x * cos + front * sin, p.Y < NeckY ? p.Y : NeckY + (p.Y - NeckY) * Torso);
        };
    }

    private float Width(float y) => y switch
    {
        < 120 => Neck,
        < 176 => Between(Neck, Shoulders, (y - 120) / 56),
        < 340 => Between(Shoulders, Waist, (y - 176) / 164),
        < 440 => Between(Waist, Hips, (y - 340) / 100),
        _ => Hips,
    };

    private static float Between(float a, float b, float t) => a + (b - a) * t * t * (3 - 2 * t);
}
