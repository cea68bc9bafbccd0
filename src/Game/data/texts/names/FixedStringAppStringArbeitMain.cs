// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Part-time jobs.</summary>
public static class FixedStringAppStringArbeitMain
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
