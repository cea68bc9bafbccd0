namespace K7.Game;

/// <summary>What stands in the menu of a lesson: the drops so far, and the ways to the log and the missions.</summary>
public sealed class LessonMenu : LessonPart<LessonMenu>
{
    [Part("Btn_Log")] public CommonButton btnLog = null!;
    [Part("Btn_Mission")] public CommonButton btnMission = null!;
    [Part("Label_Items")] public Label ctrlGetLabelItemNum = null!;
    [Part("Label_Cards")] public Label ctrlGetLabelCardNum = null!;
}
