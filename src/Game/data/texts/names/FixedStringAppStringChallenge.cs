// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Missions.</summary>
public static class FixedStringAppStringChallenge
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
