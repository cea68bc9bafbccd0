// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The jukebox.</summary>
public static class FixedStringAppStringJukebox
{
    public const int STRING_COUNT = 12;

    public enum ID
    {
        Jb_Title01 = 1828,
        Jb_Title01_FlowText01 = 1829,
        Jb_Title01_FlowText02 = 1830,
        Jb_Title01_FlowText03 = 1831,
        Jb_Dialog_Title01 = 2047,
        Jb_Dialog_Title02 = 2048,
        Jb_Dialog_Title03 = 2049,
        Jb_Dialog_Title04 = 2050,
        Jb_Dialog_Text01 = 2051,
        Jb_Dialog_Title05 = 2052,
        Jb_Vocal = 2053,
        Jb_BGM = 2054,
    }
}
