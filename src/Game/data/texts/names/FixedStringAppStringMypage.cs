// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The home screen.</summary>
public static class FixedStringAppStringMypage
{
    public const int STRING_COUNT = 32;

    public enum ID
    {
        Mp_Dialog_Title01 = 2143,
        Mp_ToTitle = 2144,
        Mp_ToChallenge = 2146,
        Mp_Dialog_Title03 = 2176,
        Mp_Dialog_Title04 = 2614,
        Mp_Dialog_Text03 = 2615,
        Mp_ToRookieChallenge = 2616,
        Mp_Dialog_Title06 = 3821,
        Mp_Dialog_Text05 = 3822,
        Mp_Dialog_Title07 = 3937,
        Mp_Dialog_Text06 = 3938,
        Mp_Dialog_Title08 = 8217,
        Mp_Dialog_Text07 = 8218,
        Mp_Dialog_Text08 = 8288,
        Mp_Dialog_Title10 = 8289,
        Mp_Dialog_Text09 = 8290,
        Mp_Dialog_Title11 = 9435,
        Mp_Dialog_Text11 = 9436,
        Mp_Dialog_Title12 = 11371,
        Mp_Dialog_Text12 = 11372,
        Mp_Dialog_Text13 = 11373,
        Mp_Dialog_Text14 = 11374,
        Mp_Btn_News = 21101,
        Mp_Btn_Present = 21102,
        Mp_Btn_Blog = 21103,
        Mp_Btn_Change = 21104,
        Mp_Btn_Friend = 21105,
        Mp_Btn_Mission = 21106,
        Mp_Rookie = 21107,
        Mp_Blog_Title = 21108,
        Mp_Video_Text01 = 21109,
        Mp_Video_Text02 = 21110,
    }
}
