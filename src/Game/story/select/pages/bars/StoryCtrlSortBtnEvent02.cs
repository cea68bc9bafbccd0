namespace K7.Game;

/// <summary>Beside an event's episodes: unread ones only, and the summary.</summary>
public sealed class StoryCtrlSortBtnEvent02 : StoryBtnBase
{
    [Part("Btn_Unread")] public ButtonSprite disp = null!;
    [Part("Btn_Summary")] public Button summary = null!;
}
