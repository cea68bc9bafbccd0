// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The present box.</summary>
public static class FixedStringAppStringPresent
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
