// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Tryouts.</summary>
public static class FixedStringAppStringScout
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
