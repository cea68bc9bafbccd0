// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The programme: lessons, acts and shows to choose from.</summary>
public static class FixedStringAppStringActing
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
