// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Names of the cards.</summary>
public static class FixedStringAppStringD_CardName
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
