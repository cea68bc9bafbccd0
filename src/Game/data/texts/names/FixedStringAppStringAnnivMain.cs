// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The anniversary.</summary>
public static class FixedStringAppStringAnnivMain
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
