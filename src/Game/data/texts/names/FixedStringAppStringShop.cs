// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The shop.</summary>
public static class FixedStringAppStringShop
{
    public const int STRING_COUNT = 30;

    public enum ID
    {
        Sp_Title01 = 1753,
        Sp_Title01_FlowText01 = 1754,
        Sp_Title01_FlowText02 = 1755,
        Sp_Title01_FlowText03 = 1756,
        Sp_Dialog_Title10 = 1777,
        Sp_Dialog_Title11 = 1779,
        Sp_Dialog_Text13 = 1780,
        Sp_Dialog_Title12 = 1781,
        Sp_Dialog_Text14 = 1782,
        Sp_Dialog_Title13 = 1783,
        Sp_BlankText02 = 2567,
        Sp_Log_Free = 3477,
        Sp_Btn01 = 20287,
        Sp_Btn02 = 20288,
        Sp_Btn03 = 20289,
        Sp_Btn04 = 20290,
        Sp_remainingTime = 20291,
        Sp_Log_Scout = 20292,
        Sp_Log_RecoverLp = 20293,
        Sp_Log_RecoverSp = 20294,
        Sp_Log_Extend = 20295,
        Sp_Log_Exchange = 20296,
        Sp_About_Buy = 28010,
        Sp_About_Balance = 28011,
        Sp_About_Lp = 28012,
        Sp_About_Sp = 28013,
        Sp_About_Room = 28014,
        Sp_About_History = 28015,
        Sp_Room = 28016,
        Sp_RoomPrice = 28017,
    }
}
