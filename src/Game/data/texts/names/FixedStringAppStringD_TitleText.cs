// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>How the titles are won.</summary>
public static class FixedStringAppStringD_TitleText
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
