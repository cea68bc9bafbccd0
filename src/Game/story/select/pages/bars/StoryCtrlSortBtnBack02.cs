namespace K7.Game;

/// <summary>Beside a member's backstage episodes: rarity, order, and unread ones only.</summary>
public sealed class StoryCtrlSortBtnBack02 : StoryBtnBase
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
