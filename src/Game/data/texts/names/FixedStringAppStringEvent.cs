// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Events of all kinds.</summary>
public static class FixedStringAppStringEvent
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
