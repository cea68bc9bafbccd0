// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Taking an account to another device.</summary>
public static class FixedStringAppStringHandover
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
