// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Missions.</summary>
public static class FixedStringAppStringChallenge
{
    /// <summary>
    /// Counts names, not a range: the values spread from 2198 to 24030 with gaps, so 33 steps up
    /// from the first would meet numbers without a name here, such as 2199.
    /// </summary>
    public const int STRING_COUNT = 33;

    /// <summary>
    /// Every value is written out, so adding or moving a line leaves the other numbers alone.
    /// default(ID) is 0, which no name here has.
    /// </summary>
    public enum ID
    {
        Ch_ManagerText = 2198,
        Ch_Text01_1 = 2201,
        Ch_Text01_2 = 2202,
        Ch_Title01 = 3540,
        Ch_Title01_FlowText01 = 3541,
        Ch_Title01_FlowText02 = 3542,
        Ch_Title01_FlowText03 = 3543,
        Ch_Dialog_Title01 = 3544,
        Ch_Dialog_Text01 = 3545,
        Ch_Dialog_Title02 = 3548,
        Ch_Btn_Challenge = 3549,
        Ch_Title02 = 3550,
        Ch_Title02_FlowText01 = 3551,
        Ch_Title02_FlowText02 = 3552,
        Ch_Title02_FlowText03 = 3553,
        Ch_Title03 = 3554,
        Ch_Title03_FlowText01 = 3555,
        Ch_Title03_FlowText02 = 3556,
        /// <summary>
        /// The number doesn't follow from the suffix: Ch_Text01_2 is 2202, but this one is 10620.
        /// </summary>
        Ch_Text01_4 = 10620,
        Ch_Dialog_Title03 = 10622,
        Ch_Dialog_Text05 = 10623,
        Ch_EventPtInfo = 20704,
        Ch_Tab_Daily = 24020,
        Ch_Tab_Weekly = 24021,
        Ch_Tab_Limited = 24022,
        Ch_Tab_Videos = 24023,
        Ch_Until = 24024,
        Ch_Cleared = 24025,
        Ch_Claim = 24026,
        Ch_ClaimAll = 24027,
        Ch_Info = 24028,
        Ch_Watch = 24029,
        Ch_Reward = 24030,
    }
}
