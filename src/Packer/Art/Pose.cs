namespace K7.Packer.Art;

/// <summary>How an arm lies: the directions of its two halves in degrees, and what the hand does.</summary>
readonly record struct ArmPose(float Upper, float Lower, string Hand, float HandTurn, string Place);

/// <summary>How a member stands. The rows are in content/art/members/poses.txt, where the columns are explained.</summary>
sealed record Pose(ArmPose Left, ArmPose Right, float Lean, float Tilt, float LookRight, float LookUp, float Turn, float LeftLeg, float RightLeg)
{
    public static Dictionary<string, Pose> Read(string text) => Rows.Read(text, row =>
        new Pose(Arm(row, 1), Arm(row, 6), Rows.Number(row[11]), Rows.Number(row[12]), Rows.Number(row[13]), Rows.Number(row[14]),
            Rows.Number(row[15]), Rows.Number(row[16]), Rows.Number(row[17])));

    static ArmPose Arm(string[] row, int at) => new(Rows.Number(row[at]), Rows.Number(row[at + 1]), row[at + 2], Rows.Number(row[at + 3]), row[at + 4]);
}
