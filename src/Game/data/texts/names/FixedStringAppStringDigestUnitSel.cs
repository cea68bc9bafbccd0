// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Choosing the cast of an act.</summary>
public static class FixedStringAppStringDigestUnitSel
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
