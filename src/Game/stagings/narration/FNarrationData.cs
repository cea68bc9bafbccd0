namespace K7.Game;

/// <summary>Which text the narrator says, and how large.</summary>
[Authored]
public sealed class FNarrationData
{
    public int m_narrationId;
    public int m_fontSize = 24;
    public FNarrationAction m_action;
}
