// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Taking an account to another device.</summary>
public static class FixedStringAppStringHandover
{
    public const int STRING_COUNT = 21;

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
    }
}
