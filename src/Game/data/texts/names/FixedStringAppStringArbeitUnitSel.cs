// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Choosing who takes a part-time job.</summary>
public static class FixedStringAppStringArbeitUnitSel
{
    /// <summary>
    /// Here the count matches the span, 20265 - 20249 + 1 = 17, because the numbers run without a
    /// gap.
    /// </summary>
    public const int STRING_COUNT = 17;

    /// <summary>
    /// Several names lack the Ar_ prefix yet sit in the same run of numbers, so the prefix can't
    /// tell what belongs here.
    /// </summary>
    public enum ID
    {
        Ar_Title01 = 20249,
        Ar_Title01_FlowText01 = 20250,
        Ar_Title01_FlowText02 = 20251,
        Ar_Title01_FlowText03 = 20252,
        SpotInfoList = 20253,
        JoinMember = 20254,
        TwoRelation = 20255,
        HowToPlay = 20256,
        ArbeitStart = 20257,
        PossibleArbeit = 20258,
        ToRelease = 20259,
        DropItem2 = 20260,
        Ar_Dialog_Title02 = 20261,
        Ar_Dialog_Title03 = 20262,
        Ar_ConversationComp = 20263,
        Ar_CompNum = 20264,
        Ar_AllCompNum = 20265,
    }
}
