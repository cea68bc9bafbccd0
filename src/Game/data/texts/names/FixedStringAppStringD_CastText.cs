// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>What the parts in a show are like.</summary>
public static class FixedStringAppStringD_CastText
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
