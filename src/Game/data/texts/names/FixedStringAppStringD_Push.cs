// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Notes that the game sends while it is closed.</summary>
public static class FixedStringAppStringD_Push
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
