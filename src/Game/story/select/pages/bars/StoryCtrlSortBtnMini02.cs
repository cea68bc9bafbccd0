namespace K7.Game;

/// <summary>Beside a member's short stories: year and order.</summary>
public sealed class StoryCtrlSortBtnMini02 : StoryBtnBase
{
    [Part("Btn_Main")] public ButtonLabel main = null!;
    [Part("Btn_Order")] public ButtonSprite sub = null!;
}
