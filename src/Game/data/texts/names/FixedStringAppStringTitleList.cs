// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The list of titles.</summary>
public static class FixedStringAppStringTitleList
{
    public const int STRING_COUNT = 16;

    public enum ID
    {
        Tl_Heading02 = 1744,
        Tl_InfoSet01 = 1745,
        Tl_Title01 = 1816,
        Tl_Title01_FlowText01 = 1817,
        Tl_Title01_FlowText02 = 1818,
        Tl_Title01_FlowText03 = 1819,
        Tl_Dialog_Title02 = 1821,
        Tl_Dialog_Text01 = 1822,
        Tl_Dialog_Title03 = 1823,
        Tl_Dialog_Text02 = 1824,
        Tl_Dialog_Text03 = 1826,
        ToJukebox = 1827,
        Tl_BlankText03 = 6326,
        Tl_BlankText04 = 12801,
        Tl_Dialog_Title05 = 13140,
        Tl_BlankText05 = 13141,
    }
}
