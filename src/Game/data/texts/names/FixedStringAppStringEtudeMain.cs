// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>An etude.</summary>
public static class FixedStringAppStringEtudeMain
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
