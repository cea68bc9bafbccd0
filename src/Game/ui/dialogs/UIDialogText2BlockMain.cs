namespace K7.Game;

/// <summary>Content that is a text and one in smaller print.</summary>
public sealed class UIDialogText2BlockMain : MonoAutoHierarchy
{
    [Authored] private Label? m_textMain;
    [Authored] private Label? m_textSub;

    public override void Reset()
    {
        setHierarchy(ref m_textMain, "Label_Text_Main", true);
        setHierarchy(ref m_textSub, "Label_Text_Sub", true);
    }

    public string? GetMainText() => m_textMain?.Text;

    public void SetMainText(string? text) => m_textMain?.Write(text);

    public string? GetSubText() => m_textSub?.Text;

    public void SetSubText(string? text) => m_textSub?.Write(text);
}
