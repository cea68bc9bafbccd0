namespace K7.Game;

/// <summary>Base of the questions before a draw: a sentence, and what the player has before and after.</summary>
public abstract class DialogConfirmBase : MonoAutoHierarchy
{
    [Authored] private Label? m_text;
    [Authored] private Sprite? m_icon;
    [Authored] private Label? m_itemName;
    [Authored] private Label m_beforeNum = null!;
    [Authored] private Label m_afterNum = null!;
    [Authored] private Animator? m_arrow;
    [Authored] private SceneObject m_ctrlAfter = null!;

    public override void Reset()
    {
        setHierarchy(ref m_text, "Label_Text", true);
        setHierarchy(ref m_icon, "Icon", true);
        setHierarchy(ref m_itemName, "LabelS_", false);
        setHierarchy(ref m_arrow, "Ctrl_Arrow", true);
    }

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
