using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>What stands in the menu of a lesson: the drops so far, and the ways to the log and the missions.</summary>
public sealed class LessonMenu : LessonPart<LessonMenu>
{
    [Authored] public CommonButton btnLog = null!;
    [Authored] public CommonButton btnMission = null!;
    [Authored] public Label ctrlGetLabelItemNum = null!;
    [Authored] public Label ctrlGetLabelCardNum = null!;

    public override void Reset()
    {
        setHierarchy(ref btnLog!, "Btn_Log", true);
        setHierarchy(ref btnMission!, "Btn_Mission", true);
        setHierarchy(ref ctrlGetLabelItemNum!, "Label_Items", true);
        setHierarchy(ref ctrlGetLabelCardNum!, "Label_Cards", true);
    }
}
