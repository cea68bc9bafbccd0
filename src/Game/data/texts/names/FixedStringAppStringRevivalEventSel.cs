// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Choosing an event to see again.</summary>
public static class FixedStringAppStringRevivalEventSel
{
    public const int STRING_COUNT = 22;

    public enum ID
    {
        Re_Title01 = 20558,
        Re_Title01_FlowText01 = 20559,
        Re_Title01_FlowText02 = 20560,
        Re_SR_Get = 20561,
        Re_SSR_Get = 20562,
        Re_SR_NotGet = 20563,
        Re_SSR_NotGet = 20564,
        Re_Di_Title01 = 20565,
        Re_Di_Title02 = 20566,
        Re_Di_Text03 = 20567,
        Re_Di_Title03 = 20568,
        Re_Di_Text05 = 20569,
        Re_Di_Text06 = 20570,
        Re_Balloon = 30040,
        Re_Limit = 30041,
        Re_Blank = 30042,
        Re_Rewards = 30043,
        Re_HowTo = 30044,
        Re_Current = 30045,
        Re_Di_Text01 = 30046,
        Re_Di_Text02 = 30047,
        Re_Hide = 30048,
    }
}
