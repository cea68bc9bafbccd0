// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The illustration album.</summary>
public static class FixedStringAppStringIllust
{
    public const int STRING_COUNT = 12;

    public enum ID
    {
        Il_Title01 = 1798,
        Il_Title01_FlowText01 = 1799,
        Il_Title01_FlowText02 = 1800,
        Il_Title01_FlowText03 = 1801,
        Il_Blank_Text01 = 3455,
        Il_TabBtn_01 = 20317,
        Il_TabBtn_02 = 20318,
        Il_TabBtn_03 = 20319,
        Il_TabBtn_04 = 20320,
        Il_TabBtn_05 = 20321,
        Il_TabBtn_06 = 20322,
        Il_TabBtn_07 = 20323,
    }
}
