// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>An act on stage.</summary>
public static class FixedStringAppStringDigestMain
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
