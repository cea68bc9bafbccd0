// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Places of the part-time jobs.</summary>
public static class FixedStringAppStringD_ArbeitSpot
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
