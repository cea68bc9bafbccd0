// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The player's profile.</summary>
public static class FixedStringAppStringProfile
{
    public const int STRING_COUNT = 18;

    public enum ID
    {
        Pf_Title01 = 1789,
        Pf_Title01_FlowText01 = 1790,
        Pf_Title01_FlowText02 = 1791,
        Pf_Title01_FlowText03 = 1792,
        Pf_Dialog_Title01 = 1793,
        Pf_Dialog_Text01 = 1794,
        Pf_Dialog_Title02 = 1795,
        Pf_Dialog_Title03 = 1796,
        Pf_Dialog_Title04 = 1797,
        Pf_Dialog_Title05 = 5346,
        Pf_Dialog_Text03 = 5347,
        Pf_UserName = 20310,
        Pf_Heroine = 20311,
        Pf_Comment = 20312,
        Pf_Id = 20313,
        Pf_Rank = 20314,
        Pf_Birthday = 20315,
        Pf_StoryProgress = 20316,
    }
}
