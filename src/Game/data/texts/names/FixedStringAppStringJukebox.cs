// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The jukebox.</summary>
public static class FixedStringAppStringJukebox
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
