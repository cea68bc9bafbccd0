// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>What the items do.</summary>
public static class FixedStringAppStringD_ItemText
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
