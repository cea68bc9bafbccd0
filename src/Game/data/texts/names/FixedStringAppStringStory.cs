// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The lists of stories.</summary>
public static class FixedStringAppStringStory
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
