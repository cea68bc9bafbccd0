namespace K7.Game;

/// <summary>Above the events: the year.</summary>
public sealed class StoryCtrlSortBtnEvent01 : StoryBtnBase
{
    [Authored] public ButtonLabel main = null!;

    public override void Reset()
    {
        base.Reset();
        main = Control<ButtonLabel>("Btn_Main");
    }
}
