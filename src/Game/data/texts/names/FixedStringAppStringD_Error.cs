// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>What went wrong, and what the player can do.</summary>
public static class FixedStringAppStringD_Error
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
