// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Help and support.</summary>
public static class FixedStringAppStringSupport
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
