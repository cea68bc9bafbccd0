// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>A show on stage.</summary>
public static class FixedStringAppStringShowMain
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
