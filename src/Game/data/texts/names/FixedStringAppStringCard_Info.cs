// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Kept free.</summary>
public static class FixedStringAppStringCard_Info
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
