// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The list of items.</summary>
public static class FixedStringAppStringItemList
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
