// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>What the tryouts offer.</summary>
public static class FixedStringAppStringD_ScoutText
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
