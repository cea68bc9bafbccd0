// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The title screen, terms and registration.</summary>
public static class FixedStringAppStringTitle
{
    public const int STRING_COUNT = 27;

    public enum ID
    {
        Title_Menu = 1561,
        Ti_Btn_Twitter = 2072,
        Ti_Btn_InputCode = 2074,
        Ti_Text01 = 2077,
        Ti_Text02 = 2078,
        Ti_Dialog_Text06 = 2101,
        Ti_Dialog_Text01 = 2110,
        Ti_Dialog_Title02 = 2111,
        Ti_Dialog_Title03 = 2112,
        Ti_Text01_b = 2113,
        Ti_GameStart = 2114,
        Ti_Text02_b = 2129,
        Ti_Dialog_Text02 = 2140,
        Ti_Dialog_Title05 = 2177,
        Ti_Dialog_Title06 = 2178,
        Ti_Disagree = 2179,
        Ti_Agree = 2180,
        Ti_Dialog_Title07 = 2181,
        Ti_Dialog_Title08 = 2182,
        Ti_Start = 2387,
        Ti_Dialog_Text05 = 3424,
        Ti_Version = 20351,
        Ti_Id = 20352,
        Ti_Btn_Cache = 20353,
        Ti_Btn_Movie = 20354,
        Ti_Btn_All = 20355,
        Ti_Dialog_Text07 = 20356,
    }
}
