// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The voice gallery.</summary>
public static class FixedStringAppStringVoice
{
    public const int STRING_COUNT = 14;

    public enum ID
    {
        Vo_Title01 = 20531,
        Vo_Title01_FlowText01 = 20532,
        Vo_Title01_FlowText02 = 20533,
        Vo_Title01_FlowText03 = 20534,
        Vo_MemberSpring = 20535,
        Vo_MemberSummer = 20536,
        Vo_MemberAutumn = 20537,
        Vo_MemberWinter = 20538,
        Vo_Dialog_Title01 = 20539,
        Vo_Dialog_Title02 = 20540,
        Vo_Dialog_Text01 = 20541,
        Vo_Dialog_Text02 = 20542,
        Vo_Dialog_Text03 = 20543,
        Vo_ToExchange = 20544,
    }
}
