// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Names of the items.</summary>
public static class FixedStringAppStringD_Item
{
    public const int STRING_COUNT = 3;

    public enum ID
    {
        Item001 = 861,
        Item002 = 862,
        Item003 = 863,
    }
}
