// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Words that the members say on their cards.</summary>
public static class FixedStringAppStringD_Flavor
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
