// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Taking an account to another device.</summary>
public static class FixedStringAppStringHandover
{
    public const int STRING_COUNT = 33;

    public enum ID
    {
        Ho_Title01 = 2059,
        Ho_Title01_FlowText01 = 2060,
        Ho_Title01_FlowText02 = 2061,
        Ho_Title01_FlowText03 = 2062,
        Ho_Dialog_Title02 = 2064,
        Ho_Dialog_Title03 = 2065,
        Ho_Dialog_Text01 = 2066,
        Ho_Dialog_Title04 = 2067,
        Ho_Dialog_Text02 = 2068,
        Ho_Dialog_Title06 = 2094,
        Ho_Dialog_Text03 = 2095,
        Ho_Dialog_Title07 = 2096,
        Ho_Dialog_Text04 = 2097,
        Ho_Dialog_Title08 = 2098,
        Ho_Dialog_Text05 = 2099,
        Ho_Mail_Title01 = 2105,
        Ho_Mail_Text01 = 2106,
        Ho_Dialog_Text06 = 6327,
        Ho_Copy_Text01 = 6329,
        Ho_Dialog_Title09 = 20324,
        Ho_Dialog_Text07 = 20325,
        Ho_Tab_Backup = 21830,
        Ho_Tab_Code = 21831,
        Ho_Backup_Text = 21832,
        Ho_Btn_Bind = 21833,
        Ho_Btn_Unbind = 21834,
        Ho_Release_None = 21835,
        Ho_Release_Some = 21836,
        Ho_Btn_Release = 21837,
        Ho_Code_Text = 21838,
        Ho_Btn_Copy = 21839,
        Ho_Btn_Mail = 21840,
        Ho_Btn_Reissue = 21841,
    }
}
