// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Tryouts.</summary>
public static class FixedStringAppStringScout
{
    public const int STRING_COUNT = 39;

    public enum ID
    {
        Sc_Title01 = 2147,
        Sc_Title01_FlowText01 = 2148,
        Sc_Title01_FlowText02 = 2149,
        Sc_Title01_FlowText03 = 2150,
        Sc_Dialog_Title01 = 2152,
        Sc_Dialog_Title02 = 2153,
        Sc_Dialog_Title03 = 2154,
        Sc_Dialog_Title04 = 2155,
        Sc_Dialog_Title05 = 2156,
        Sc_Dialog_Title06 = 2157,
        Sc_Select_One = 2166,
        Sc_Select_Ten = 2167,
        Sc_Dialog_Text01 = 2169,
        Sc_Dialog_Text03 = 2171,
        Sc_Dialog_Text05 = 2173,
        Sc_Dialog_Text06 = 2388,
        Sc_Dialog_Text07 = 2389,
        Sc_Btn02 = 2394,
        Sc_InfoSet01 = 2395,
        Sc_StBtn01 = 2402,
        Sc_StBtn02 = 2403,
        Sc_InfoSet02 = 2405,
        Sc_EvBtn01 = 2407,
        Sc_InfoSet03 = 2409,
        Sc_Btn03 = 2410,
        Sc_InfoSet04 = 7577,
        Sc_Btn04 = 7578,
        Sc_EvBtnFree01 = 7583,
        Sc_Dialog_Text08 = 8010,
        Sc_Dialog_Title07 = 8012,
        Sc_Btn05 = 8177,
        Sc_Dialog_Text13 = 8284,
        Sc_BdReBtn01 = 10862,
        Sc_InfoSet07 = 11755,
        Sc_EvBtnFree03 = 12803,
        Sc_EvBtnFree04 = 12804,
        Sc_Dialog_Text15 = 12927,
        Sc_Dialog_Title08 = 13135,
        Sc_Dialog_Text16 = 13136,
    }
}
