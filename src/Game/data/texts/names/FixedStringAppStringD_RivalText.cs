// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>What the rivals say.</summary>
public static class FixedStringAppStringD_RivalText
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
