// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The rookie missions.</summary>
public static class FixedStringAppStringD_RookieText
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
