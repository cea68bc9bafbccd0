// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Choosing who takes part in a lesson.</summary>
public static class FixedStringAppStringLessonUnitSel
{
    public const int STRING_COUNT = 18;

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
        Ls_Dialog_Title05 = 20226,
        Ls_Dialog_Title06 = 20227,
        Ls_Dialog_Title07 = 20228,
    }
}
