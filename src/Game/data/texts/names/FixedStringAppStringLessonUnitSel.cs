// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Choosing who takes part in a lesson.</summary>
public static class FixedStringAppStringLessonUnitSel
{
    public const int STRING_COUNT = 27;

    public enum ID
    {
        Text01 = 81,
        Ls_Title01 = 1713,
        Ls_Title01_FlowText01 = 1714,
        Ls_Title01_FlowText02 = 1715,
        Ls_Title01_FlowText03 = 1716,
        Ls_Dialog_Title01 = 1722,
        Ls_Dialog_Type01 = 1723,
        Ls_Dialog_Type02 = 1724,
        Ls_Dialog_Type03 = 1725,
        Ls_Dialog_Title02 = 2713,
        Ls_Dialog_Text02 = 4413,
        Ls_Dialog_Type04 = 7731,
        Ls_Title02_FlowText01 = 10680,
        LessonStage = 10681,
        Ls_Dialog_Type05 = 10857,
        Ls_Teacher = 26001,
        Ls_TeacherToo = 26002,
        Ls_Trainee = 26003,
        Ls_Btn_Missions = 26004,
        Ls_Btn_Partners = 26005,
        Ls_MainUnit = 26006,
        Ls_Btn_Main = 26007,
        Ls_Cost = 26008,
        Ls_Btn_Start = 26009,
        Ls_TicketMsg = 26010,
        Ls_PartnerTeam = 26011,
        Ls_PartnerText = 26012,
    }
}
