namespace K7.Game;

/// <summary>A question, and how many of the things there are before and after.</summary>
public sealed class UIDialogConfirmItemMain : MonoAutoHierarchy
{
    [Part("Label_Text")] private Label? m_labelMainText;
    [Part("Label_HaveNum")] private Label? m_labelItemHaveNum;

    public void Setup(string? mainText, int beforeNum, int afterNum)
    {
        m_labelMainText?.Write(mainText);
        m_labelItemHaveNum?.Write(SysString.Format(
            SysString.GetDialog(FixedStringAppStringDialog.ID.Di_InfoSet01), beforeNum,
            $"{SysString.LabelColor_Negative}{afterNum}"));
    }
}
