// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>A show on stage.</summary>
public static class FixedStringAppStringShowMain
{
    public const int STRING_COUNT = 10;

    public enum ID
    {
        Shm_Btn_Start = 20273,
        Shm_Btn_Stop = 20274,
        Shm_Btn_Fast = 20275,
        Shm_Btn_Skip = 20276,
        Shm_Btn_Disp = 20277,
        Shm_Btn_Off = 20278,
        Shm_Dialog_Title01 = 20279,
        Shm_Dialog_Text01 = 20280,
        Shm_Dialog_Text02 = 20281,
        Shm_Result = 25640,
    }
}
