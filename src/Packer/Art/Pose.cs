namespace K7.Packer.Art;

/// <summary>
/// How an arm lies: the directions of its two halves in degrees, and how far each points at the viewer; what the hand does, and
/// what it holds, if anything.
/// </summary>
internal readonly record struct ArmPose(
    float Upper, float UpperNear, float Lower, float LowerNear, string Hand, string Holds, float HandTurn, string Place);

/// <summary>How a leg stands: the directions of its two halves in degrees, and how far each points at the viewer.</summary>
internal readonly record struct LegPose(float Upper, float UpperNear, float Lower, float LowerNear);

/// <summary>How a member stands. The rows are in content/art/members/poses.txt, where the columns are explained.</summary>
internal sealed record Pose(ArmPose Left, ArmPose Right, float Lean, float Bow, float Tilt, float LookRight, float LookUp,
    float Turn, LegPose LeftLeg, LegPose RightLeg)
{
    public ArmPose[] Arms => [Left, Right];

    /// <summary>Whether one sees the body, and the head, from behind.</summary>
    public bool ShowsBack => Turn > 90;

    public bool LooksAway => LookRight > 90;

    public static Dictionary<string, Pose> Read(string text) => Rows.Read(text, row =>
    {
        var (lean, bow) = Direction(row[11]);
        return new Pose(Arm(row, 1), Arm(row, 6), lean, bow, Rows.Number(row[12]), Rows.Number(row[13]), Rows.Number(row[14]),
            Rows.Number(row[15]), Leg(row[16]), Leg(row[17]));
    });

    private static ArmPose Arm(string[] row, int at)
    {
        var ((upper, upperNear), (lower, lowerNear)) = (Direction(row[at]), Direction(row[at + 1]));
        var hand = row[at + 2].Split('+');
        return new(upper, upperNear, lower, lowerNear, hand[0], hand.ElementAtOrDefault(1) ?? "", Rows.Number(row[at + 3]),
            row[at + 4]);
    }

    /// <summary>Written as one direction for a leg that is almost straight, or as two: "40:-60".</summary>
    private static LegPose Leg(string word)
    {
        var halves = word.Split(':');
        var (upper, upperNear) = Direction(halves[0]);
        var (lower, lowerNear) = halves.Length > 1 ? Direction(halves[1]) : (upper - 4, upperNear);
        return new(upper, upperNear, lower, lowerNear);
    }

    /// <summary>"20/60" lies at 20 degrees in the picture and points at the viewer by 60.</summary>
    private static (float Angle, float Near) Direction(string word)
    {
        var numbers = word.Split('/');
        return (Rows.Number(numbers[0]), numbers.Length > 1 ? Rows.Number(numbers[1]) : 0);
    }
}
