// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Choosing the cast of a show.</summary>
public static class FixedStringAppStringShowUnitSel
{
    public const int STRING_COUNT = 32;

    public enum ID
    {
        Sh_Title01 = 977,
        Sh_SubUnit = 2697,
        Sh_ExUnit = 2698,
        Sh_MainUnit = 2710,
        Sh_Title02 = 3870,
        Sh_Title01_FlowText01 = 20229,
        Sh_Title01_FlowText02 = 20230,
        Sh_Title01_FlowText03 = 20231,
        Sh_Title02_FlowText01 = 20232,
        Sh_Title02_FlowText02 = 20233,
        Sh_Title02_FlowText03 = 20234,
        Sh_1 = 20235,
        Sh_2 = 20236,
        Sh_3 = 20237,
        Sh_4 = 20238,
        Sh_5 = 20239,
        Sh_Dialog_Title01 = 20240,
        Sh_Dialog_Text01 = 20241,
        Sh_Dialog_Title02 = 20242,
        Sh_Dialog_Title03 = 20243,
        Sh_Dialog_Title04 = 20244,
        Sh_Dialog_Title05 = 20245,
        Sh_Dialog_Text02 = 20246,
        Sh_Dialog_Title06 = 20247,
        Sh_Dialog_Text03 = 20248,
        Sh_Dialog_Title07 = 25630,
        Sh_Dialog_Text04 = 25631,
        Sh_Btn_Cast = 25632,
        Sh_Btn_Synopsis = 25633,
        Sh_Btn_Oricast = 25634,
        Sh_Btn_Start = 25635,
        Sh_AllOriginal = 25636,
    }
}
