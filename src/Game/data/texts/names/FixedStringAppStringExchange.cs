// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The exchange shop.</summary>
public static class FixedStringAppStringExchange
{
    /// <summary>
    /// 34 names lie between 6152 and 13485, so the count is no upper bound for a value.
    /// </summary>
    public const int STRING_COUNT = 34;

    public enum ID
    {
        Ec_InfoSet01 = 6152,
        Ec_LimitOff = 6153,
        Ec_InfoSet02 = 6154,
        Ec_InfoSet03 = 6155,
        /// <summary>
        /// Suffix and number don't step together: Ec_InfoSet03 is 6155 but this is 6157, so adding
        /// one to an ID can land on no name.
        /// </summary>
        Ec_InfoSet04 = 6157,
        Ec_Dialog_Title01 = 6160,
        Ec_Dialog_Title02 = 6161,
        Ec_Dialog_Text01 = 6162,
        Ec_Dialog_Text02 = 6163,
        Ec_Dialog_Title03 = 6164,
        Ec_Dialog_Text03 = 6165,
        Ec_Dialog_Title04 = 6166,
        Ec_Title01_FlowText01 = 6168,
        Ec_Title01_FlowText02 = 6169,
        Ec_Title01_FlowText03 = 6170,
        Ec_Title01 = 6328,
        Ec_Dialog_Title05 = 8302,
        Ec_Dialog_Text08 = 8303,
        Ec_ToVoice = 8304,
        Ec_Dialog_Title06 = 9764,
        Ec_Dialog_Text09 = 9765,
        Ec_Dialog_Text10 = 9766,
        Ec_Dialog_Text11 = 9767,
        Ec_Dialog_Title07 = 9768,
        Ec_Dialog_Text13 = 9769,
        Ec_Exchangeable = 13332,
        Ec_ExchangeableSets = 13333,
        Ec_Dialog_Text15 = 13412,
        VoiceContent = 13455,
        /// <summary>
        /// The four seasons are consecutive, 13457 to 13460, so offsets 0 to 3 from here give
        /// spring, summer, autumn and winter; that holds only while the run stays unbroken.
        /// </summary>
        ClassSpring_NotGet = 13457,
        ClassSummer_NotGet = 13458,
        ClassAutumn_NotGet = 13459,
        ClassWinter_NotGet = 13460,
        Ec_Dialog_Title08 = 13485,
    }
}
