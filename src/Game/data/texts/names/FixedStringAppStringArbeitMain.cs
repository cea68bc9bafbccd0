// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Part-time jobs.</summary>
public static class FixedStringAppStringArbeitMain
{
    public const int STRING_COUNT = 8;

    public enum ID
    {
        Arm_Dialog_Title01 = 2139,
        Arm_Title01_FlowText01 = 20266,
        Arm_Title01_FlowText02 = 20267,
        Arm_Campaign01 = 20268,
        Arm_Dialog_Title02 = 20269,
        Arm_Dialog_Text01 = 20270,
        Arm_Dialog_Text02 = 20271,
        Arm_Dialog_Text03 = 20272,
    }
}
