// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>What a piece of music is, in a line.</summary>
public static class FixedStringAppStringD_MusicSummary
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
