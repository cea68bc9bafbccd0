// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Kept for a tour.</summary>
public static class FixedStringAppStringD_Tour
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
