namespace K7.Packer.Art;

/// <summary>
/// How an arm lies: the directions of its two halves in degrees, what the hand does, and what it holds, if anything.
/// </summary>
internal readonly record struct ArmPose(float Upper, float Lower, string Hand, string Holds, float HandTurn, string Place);

/// <summary>How a leg stands: the directions of its two halves in degrees.</summary>
internal readonly record struct LegPose(float Upper, float Lower);

/// <summary>How a member stands. The rows are in content/art/members/poses.txt, where the columns are explained.</summary>
internal sealed record Pose(ArmPose Left, ArmPose Right, float Lean, float Tilt, float LookRight, float LookUp, float Turn,
    LegPose LeftLeg, LegPose RightLeg)
{
    public ArmPose[] Arms => [Left, Right];

    public static Dictionary<string, Pose> Read(string text) => Rows.Read(text, row =>
        new Pose(Arm(row, 1), Arm(row, 6), Rows.Number(row[11]), Rows.Number(row[12]), Rows.Number(row[13]), Rows.Number(row[14]),
            Rows.Number(row[15]), Leg(row[16]), Leg(row[17])));

    private static ArmPose Arm(string[] row, int at)
    {
        var hand = row[at + 2].Split('+');
        return new(Rows.Number(row[at]), Rows.Number(row[at + 1]), hand[0], hand.ElementAtOrDefault(1) ?? "",
            Rows.Number(row[at + 3]), row[at + 4]);
    }

    /// <summary>Written as one direction for a leg that is almost straight, or as two: "40:-60".</summary>
    private static LegPose Leg(string word)
    {
        var halves = word.Split(':');
        return new(Rows.Number(halves[0]), halves.Length > 1 ? Rows.Number(halves[1]) : Rows.Number(halves[0]) - 4);
    }
}
