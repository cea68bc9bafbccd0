// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The list of titles.</summary>
public static class FixedStringAppStringTitleList
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
