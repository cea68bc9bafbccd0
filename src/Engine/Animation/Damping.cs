using System.Numerics;

namespace K7.Engine.Animation;

/// <summary>How things come to rest. The results are the same whether time passes in many short steps or few long ones.</summary>
public static class Damping
{
    /// <summary>The place after some time on the way to another: quick at first, and never quite there.</summary>
    /// <param name="strength">The larger the quicker; at 10 two thirds of the way take a tenth of a second.</param>
    public static Vector3 Approach(Vector3 from, Vector3 to, float strength, float seconds) =>
        to + (from - to) * MathF.Exp(-strength * seconds);

    public static float Approach(float from, float to, float strength, float seconds) =>
        to + (from - to) * MathF.Exp(-strength * seconds);

    /// <summary>Lets a momentum carry something on, and takes from it what that costs. Returns the way made.</summary>
    public static Vector2 Glide(ref Vector2 momentum, float strength, float seconds)
    {
        // A momentum of 1 carries six units in all. Gathered from a drag, it goes on a little quicker than the finger.
        const float reach = 6;
        var rest = momentum * MathF.Exp(-strength * seconds);
        var way = (momentum - rest) * reach;
        momentum = rest;
        return way;
    }
}
