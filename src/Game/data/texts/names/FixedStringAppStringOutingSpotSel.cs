// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Choosing a place for an outing.</summary>
public static class FixedStringAppStringOutingSpotSel
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
