// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The present box.</summary>
public static class FixedStringAppStringPresent
{
    public const int STRING_COUNT = 38;

    public enum ID
    {
        Receive = 117,
        Pr_InfoSet01 = 330,
        Pr_InfoSet02 = 331,
        Pr_InfoSet03 = 332,
        Pr_Title01 = 1406,
        Pr_Title01_FlowText01 = 1407,
        Pr_Title01_FlowText02 = 1408,
        Pr_Title01_FlowText03 = 1409,
        Pr_Dialog_Title01 = 1410,
        Pr_Dialog_Text01 = 1411,
        Pr_Dialog_Text02 = 1412,
        Pr_Dialog_Text03 = 1413,
        Pr_Dialog_Title02 = 1414,
        Pr_Dialog_Text4 = 1415,
        Pr_Dialog_Title03 = 1418,
        Pr_Dialog_Text5 = 1419,
        Pr_Scout = 1420,
        Pr_Filter_Type = 1507,
        Pr_Dialog_Title04 = 1588,
        Pr_Dialog_Text6 = 1589,
        Pr_Dialog_Title05 = 1590,
        Pr_Dialog_Text7 = 1591,
        Pr_Dialog_Title06 = 1592,
        Pr_Dialog_Text8 = 1593,
        Pr_Dialog_Title07 = 1599,
        ItemDeadline = 1600,
        Limit_On = 1601,
        Limit_Off = 1602,
        Pr_BlankText01 = 2564,
        Pr_BlankText02 = 2565,
        Limit_Off_02 = 2716,
        Pr_Take = 3445,
        Pr_Dialog_Text10 = 6718,
        Pr_History = 24010,
        Pr_TakeAll = 24011,
        Pr_BoxNote = 24012,
        Pr_HistoryNote = 24013,
        Pr_Greeting = 24014,
    }
}
