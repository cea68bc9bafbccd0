namespace K7.Game;

/// <summary>The part that the lead plays, and what it is like.</summary>
public class DigestChr01Cast : Component
{
    [Authored] private Label m_labelTitle = null!, m_labelText = null!;

    /// <summary>The first line of a part's title is its rank, which isn't shown.</summary>
    public void OnAwake(string titleId, string textId) => (m_labelTitle.Text, m_labelText.Text) =
        (DigestRows.Line(SysString.GetD_CastTitle, titleId, 2), DigestRows.Line(SysString.GetD_CastText, textId));
}
