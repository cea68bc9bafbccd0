// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>What the lead skills do.</summary>
public static class FixedStringAppStringD_LeadSkill_Text
{
    public const int STRING_COUNT = 1;

    public enum ID
    {
        Le_Skill_Text001 = 1308,
    }
}
