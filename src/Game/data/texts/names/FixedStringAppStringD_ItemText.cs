// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>What the items do.</summary>
public static class FixedStringAppStringD_ItemText
{
    public const int STRING_COUNT = 8;

    public enum ID
    {
        ItemText001 = 1043,
        ItemText002 = 1044,
        ItemText003 = 1045,
        ItemText004 = 1046,
        ItemText006 = 1048,
        ItemText006_01 = 5204,
        ItemText036_01 = 5205,
        ItemText095 = 12926,
    }
}
