namespace K7.Game;

/// <summary>The banner that tells whose turn it is, and what mood the crowd has called for.</summary>
public sealed class EtudeTurn : Component
{
    [Authored] private Label m_labelTeam = null!, m_labelAct = null!;

    public void SetLabelTeam(string label) => m_labelTeam.Text = label;

    public void SetLabelAct(string label) => m_labelAct.Text = label;
}
