namespace K7.Game;

/// <summary>Beside an event's episodes: unread ones only, and the summary.</summary>
public sealed class StoryCtrlSortBtnEvent02 : StoryBtnBase
{
    [Authored] public ButtonSprite disp = null!;
    [Authored] public Button summary = null!;

    public override void Reset()
    {
        base.Reset();
        disp = Control<ButtonSprite>("Btn_Unread");
        summary = Control<Button>("Btn_Summary");
    }
}
