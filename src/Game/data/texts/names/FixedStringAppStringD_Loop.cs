// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Kept for repeating events.</summary>
public static class FixedStringAppStringD_Loop
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
