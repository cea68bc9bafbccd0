// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Names of the parts in a show.</summary>
public static class FixedStringAppStringD_CastTitle
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
