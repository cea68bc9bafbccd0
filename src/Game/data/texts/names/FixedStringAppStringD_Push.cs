// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Notes that the game sends while it is closed.</summary>
public static class FixedStringAppStringD_Push
{
    public const int STRING_COUNT = 3;

    public enum ID
    {
        Pu_Title = 2666,
        Pu_Text04 = 11429,
        Pu_Text31 = 11456,
    }
}
