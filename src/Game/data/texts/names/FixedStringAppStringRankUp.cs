// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>A new manager rank.</summary>
public static class FixedStringAppStringRankUp
{
    public const int STRING_COUNT = 2;

    public enum ID
    {
        RankUp = 20297,
        RankLimit = 20298,
    }
}
