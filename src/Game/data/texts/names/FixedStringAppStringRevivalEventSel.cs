// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Choosing an event to see again.</summary>
public static class FixedStringAppStringRevivalEventSel
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
