// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>What the link skills do.</summary>
public static class FixedStringAppStringD_LinkSkill_Text
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}
