// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The menu.</summary>
public static class FixedStringAppStringMenu
{
    public const int STRING_COUNT = 21;

    public enum ID
    {
        Mn_Btn_Shop = 1510,
        Mn_Btn_Support = 1517,
        Mn_Btn_Help = 1519,
        Mn_Title01 = 1785,
        Mn_Title01_FlowText01 = 1786,
        Mn_Title01_FlowText02 = 1787,
        Mn_Title01_FlowText03 = 1788,
        Mn_Btn_Profile = 20299,
        Mn_Btn_Item = 20300,
        Mn_Btn_Exchange = 20301,
        Mn_Btn_Voice = 20302,
        Mn_Btn_Album = 20303,
        Mn_Btn_Illust = 20304,
        Mn_Btn_Jukebox = 20305,
        Mn_Btn_Title = 20306,
        Mn_Btn_Option = 20307,
        Mn_Btn_Handover = 20308,
        Mn_Btn_TitleBack = 20309,
        Mn_Btn_CacheClear = 21111,
        Mn_Btn_Movie = 21112,
        Mn_Btn_Download = 21116,
    }
}
