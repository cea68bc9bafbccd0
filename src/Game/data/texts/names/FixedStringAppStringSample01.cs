// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Kept for trying things out.</summary>
public static class FixedStringAppStringSample01
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
