// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>What the ad-lib skills do.</summary>
public static class FixedStringAppStringD_AdlibSkill_Text
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
