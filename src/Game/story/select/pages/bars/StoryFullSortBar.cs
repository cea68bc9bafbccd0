namespace K7.Game;

/// <summary>Base of the bars that have all three: a filter, the order, and unread ones only.</summary>
public abstract class StoryFullSortBar : StoryBtnBase
{
    [Part("Btn_Main")] public ButtonLabel main = null!;
    [Part("Btn_Order")] public ButtonSprite sub = null!;
    [Part("Btn_Unread")] public ButtonSprite disp = null!;
}
