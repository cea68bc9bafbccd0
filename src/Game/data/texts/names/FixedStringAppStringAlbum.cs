// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The album.</summary>
public static class FixedStringAppStringAlbum
{
    public const int STRING_COUNT = 5;

    public enum ID
    {
        Al_Title01 = 1802,
        Al_Title01_FlowText01 = 1803,
        Al_Title01_FlowText02 = 1804,
        Al_Title01_FlowText03 = 1805,
        Al_Dialog_Title01 = 1815,
    }
}
