namespace K7.Game;

/// <summary>The plate of anybody but the lead: their name above their part.</summary>
public sealed class DigestChrName : DigestChr01Cast
{
    [Authored] private Label m_labelName = null!;

    public void OnAwake(string name, string titleId, string textId)
    {
        m_labelName.Text = name;
        OnAwake(titleId, textId);
    }
}
