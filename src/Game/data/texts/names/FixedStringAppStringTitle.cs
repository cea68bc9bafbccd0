// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The title screen, terms and registration.</summary>
public static class FixedStringAppStringTitle
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
