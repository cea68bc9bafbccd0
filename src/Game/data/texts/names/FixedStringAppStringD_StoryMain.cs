// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Titles and summaries of the main story.</summary>
public static class FixedStringAppStringD_StoryMain
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
