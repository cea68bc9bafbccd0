using static K7.Game.SysString;
using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

/// <summary>How previews and results write a value before and after. What has risen is pink.</summary>
public static class GrowthTexts
{
    public static string Pink(bool hasRisen) => hasRisen ? LabelColor_Positive : LabelColor_Black;

    public static string Change(string before, string after) => Format(GetMember(Text.Mb_InfoSet02), before, after);

    public static string Change(int before, int after) =>
        Change($"{LabelColor_Black}{before}", $"{Pink(after != before)}{after}");

    /// <summary>"1/3 → 2/3"</summary>
    public static string Steps(int before, int after, int most) =>
        Change($"{LabelColor_Black}{before}/{most}", $"{Pink(after != before)}{after}{LabelColor_Black}/{most}");

    /// <summary>"Lv.12/40 → 12/45"</summary>
    public static string Cap(int level, int before, int after) => Format(
        GetMember(Text.Mb_InfoSet01), Level, $"{LabelColor_Black}{level}/{before}", $"{level}/{Pink(after != before)}{after}");
}
