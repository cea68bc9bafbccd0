namespace K7.Game;

/// <summary>Content that is a text and one in smaller print.</summary>
public sealed class UIDialogText2BlockMain : MonoAutoHierarchy
{
    [Part("Label_Text_Main")] private Label? m_textMain;
    [Part("Label_Text_Sub")] private Label? m_textSub;

    public string? GetMainText() => m_textMain?.Text;

    public void SetMainText(string? text) => m_textMain?.Write(text);

    public string? GetSubText() => m_textSub?.Text;

    public void SetSubText(string? text) => m_textSub?.Write(text);
}
