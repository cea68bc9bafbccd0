// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Dialogs that open on more than one screen.</summary>
public static class FixedStringAppStringDialog
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
