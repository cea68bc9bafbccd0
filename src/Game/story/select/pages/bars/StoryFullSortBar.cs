namespace K7.Game;

/// <summary>Base of the bars that have all three: a filter, the order, and unread ones only.</summary>
public abstract class StoryFullSortBar : StoryBtnBase
{
    [Authored] public ButtonLabel main = null!;
    [Authored] public ButtonSprite sub = null!;
    [Authored] public ButtonSprite disp = null!;

    public override void Reset()
    {
        base.Reset();
        main = Control<ButtonLabel>("Btn_Main");
        sub = Control<ButtonSprite>("Btn_Order");
        disp = Control<ButtonSprite>("Btn_Unread");
    }
}
