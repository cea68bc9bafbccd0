// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Choosing the cast of a show.</summary>
public static class FixedStringAppStringShowUnitSel
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
