// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>First names of the characters.</summary>
public static class FixedStringAppStringD_FirstName
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
