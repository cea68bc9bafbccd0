// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Titles of the shows on their posters.</summary>
public static class FixedStringAppStringD_TheaterTitle
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
