namespace K7.Game;

/// <summary>Above the acts: the time line, and the help.</summary>
public sealed class StoryCtrlSortBtnMain01 : StoryBtnBase
{
    [Authored] public ButtonLabel main = null!;
    [Authored] private Button m_buttonHint = null!;

    public override void Reset()
    {
        base.Reset();
        main = Control<ButtonLabel>("Btn_Main");
        m_buttonHint = Control<Button>("Btn_Hint");
    }

    public void SetOnHintButton(Action action) => m_buttonHint.SetDelegate(action);
}
