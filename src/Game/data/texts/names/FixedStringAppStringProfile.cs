// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The player's profile.</summary>
public static class FixedStringAppStringProfile
{
    public const int STRING_COUNT = 38;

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
        Pf_Tab_UserInfo = 21120,
        Pf_Tab_PlayData = 21121,
        Pf_NextRank = 21122,
        Pf_Favorites = 21123,
        Pf_Lessons = 21124,
        Pf_Acts = 21125,
        Pf_Shows = 21126,
        Pf_JobPlaces = 21127,
        Pf_Jobs = 21128,
        Pf_JobsMastered = 21129,
        Pf_Count = 21130,
        Pf_StoryName = 21131,
        Pf_Since = 21132,
        Pf_Days = 21133,
        Pf_Input_Name = 21134,
        Pf_Input_Heroine = 21135,
        Pf_Input_Comment = 21136,
        Pf_Input_Limit15 = 21137,
        Pf_Input_Limit10 = 21138,
        Pf_Input_Limit60 = 21139,
    }
}
