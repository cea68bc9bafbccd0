namespace K7.Game;

/// <summary>Beside a member's short stories: year and order.</summary>
public sealed class StoryCtrlSortBtnMini02 : StoryBtnBase
{
    [Authored] public ButtonLabel main = null!;
    [Authored] public ButtonSprite sub = null!;

    public override void Reset()
    {
        base.Reset();
        main = Control<ButtonLabel>("Btn_Main");
        sub = Control<ButtonSprite>("Btn_Order");
    }
}
