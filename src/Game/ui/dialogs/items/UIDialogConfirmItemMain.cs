namespace K7.Game;

/// <summary>A question, and how many of the things there are before and after.</summary>
public sealed class UIDialogConfirmItemMain : MonoAutoHierarchy
{
    [Authored] private Label? m_labelMainText;
    [Authored] private Label? m_labelItemHaveNum;

    public override void Reset()
    {
        setHierarchy(ref m_labelMainText, "Label_Text", true);
        setHierarchy(ref m_labelItemHaveNum, "Label_HaveNum", true);
    }

    public void Setup(string? mainText, int beforeNum, int afterNum)
    {
        m_labelMainText?.Write(mainText);
        m_labelItemHaveNum?.Write(SysString.Format(
            SysString.GetDialog(FixedStringAppStringDialog.ID.Di_InfoSet01), beforeNum,
            $"{SysString.LabelColor_Negative}{afterNum}"));
    }
}
