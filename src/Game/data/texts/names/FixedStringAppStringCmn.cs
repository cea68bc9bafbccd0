// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Words, units, buttons and short sentences that many screens share.</summary>
public static class FixedStringAppStringCmn
{
    public const int STRING_COUNT = 1;

    public enum ID
    {
        Btn_Yes = 917,
    }
}
