namespace K7.Game;

/// <summary>Beside an act's episodes: unread ones only.</summary>
public sealed class StoryCtrlSortBtnMain02 : StoryBtnBase
{
    [Part("Btn_Unread")] public ButtonSprite disp = null!;
}
