namespace K7.Game;

/// <summary>Above the acts: the time line, and the help.</summary>
public sealed class StoryCtrlSortBtnMain01 : StoryBtnBase
{
    [Part("Btn_Main")] public ButtonLabel main = null!;
    [Part("Btn_Hint")] private Button m_buttonHint = null!;

    public void SetOnHintButton(Action action) => m_buttonHint.SetDelegate(action);
}
