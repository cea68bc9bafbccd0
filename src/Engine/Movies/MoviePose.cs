/*
 * Folds a list of tracks into one transform and one alpha; MovieScreen asks for the scene's pose
 * and each layer's, and multiplies them.
 */
using System.Numerics;
using K7.Engine.Animation;

namespace K7.Engine.Movies;

/// <summary>Where something is at a moment, as its moves say.</summary>
public readonly record struct MoviePose(Matrix3x2 Place, float Alpha)
{
    public static MoviePose At(MotionTrack[] moves, float time)
    {
        // Without tracks the result is the identity at full alpha.
        var (at, scale, angle, alpha) = (Vector2.Zero, Vector2.One, 0f, 1f);
        foreach (var move in moves)
        {
            var value = move.ValueAt(time);
            switch (move.Property)
            {
                case "x":
                    at.X = value;
                    break;
                case "y":
                    at.Y = value;
                    break;
                // Scales multiply, so "scale" 2 with "scaleX" 0.5 gives (1, 2); for the other
                // properties the last track wins.
                case "scale":
                    scale *= value;
                    break;
                case "scaleX":
                    scale.X *= value;
                    break;
                case "scaleY":
                    scale.Y *= value;
                    break;
                case "angle":
                    angle = value;
                    break;
                case "alpha":
                    alpha = value;
                    break;
            }
        }
        // Scale, then turn, then shift: x and y stay in unscaled, unturned units. Angles come in
        // degrees.
        return new MoviePose(
            Matrix3x2.CreateScale(scale) * Matrix3x2.CreateRotation(angle * (MathF.PI / 180)) * Matrix3x2.CreateTranslation(at),
            alpha);
    }
}
