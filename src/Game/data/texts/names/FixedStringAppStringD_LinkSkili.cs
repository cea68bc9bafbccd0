// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Names of the link skills.</summary>
public static class FixedStringAppStringD_LinkSkili
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
