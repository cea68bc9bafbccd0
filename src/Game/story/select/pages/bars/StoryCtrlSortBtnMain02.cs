namespace K7.Game;

/// <summary>Beside an act's episodes: unread ones only.</summary>
public sealed class StoryCtrlSortBtnMain02 : StoryBtnBase
{
    [Authored] public ButtonSprite disp = null!;

    public override void Reset()
    {
        base.Reset();
        disp = Control<ButtonSprite>("Btn_Unread");
    }
}
