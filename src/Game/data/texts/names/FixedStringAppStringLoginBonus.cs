// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The login bonus.</summary>
public static class FixedStringAppStringLoginBonus
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
