namespace K7.Game;

/// <summary>Base of the questions before a draw: a sentence, and what the player has before and after.</summary>
public abstract class DialogConfirmBase : MonoAutoHierarchy
{
    [Part("Label_Text")] private Label? m_text;
    [Part("Icon")] private Sprite? m_icon;
    [Part("*LabelS_*")] private Label? m_itemName;
    [Authored] private Label m_beforeNum = null!;
    [Authored] private Label m_afterNum = null!;
    [Part("Ctrl_Arrow")] private Animator? m_arrow;
    [Authored] private SceneObject m_ctrlAfter = null!;

    protected void initialize(string text, string spriteName, string itemName, string beforeNum)
    {
        m_text!.Write(text);
        m_icon!.SpriteName = spriteName;
        m_itemName!.Write(itemName);
        m_beforeNum.Write(beforeNum);
    }

    protected void enableAfter(bool enable)
    {
        m_arrow!.Object.SetActive(enable);
        m_ctrlAfter.SetActive(enable);
    }

    protected void setAfterNum(string afterNum) => m_afterNum.Write(afterNum);
}
