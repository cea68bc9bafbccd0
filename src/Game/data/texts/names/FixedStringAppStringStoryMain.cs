// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The story player.</summary>
public static class FixedStringAppStringStoryMain
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
