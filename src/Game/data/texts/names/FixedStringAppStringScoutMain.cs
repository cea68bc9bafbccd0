// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The staging of a tryout.</summary>
public static class FixedStringAppStringScoutMain
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
