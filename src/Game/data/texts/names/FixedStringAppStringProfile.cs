// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The player's profile.</summary>
public static class FixedStringAppStringProfile
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
