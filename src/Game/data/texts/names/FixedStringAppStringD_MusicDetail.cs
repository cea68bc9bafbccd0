// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Notes on the pieces of music.</summary>
public static class FixedStringAppStringD_MusicDetail
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
