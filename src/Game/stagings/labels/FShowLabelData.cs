namespace K7.Game;

/// <summary>Which label shows which text. A size below 1 is the label's own.</summary>
[Authored]
public sealed class FShowLabelData
{
    public int m_labelId;
    public int m_textId;
    public int m_fontSize;
    public int m_width;
    public int m_height;
}
