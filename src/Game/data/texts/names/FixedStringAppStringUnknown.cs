// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>What belongs nowhere else.</summary>
public static class FixedStringAppStringUnknown
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
