namespace K7.Game;

/// <summary>Which words are sung.</summary>
[Authored]
public sealed class FSongWordsData
{
    public int m_wordsId;
    public int m_fontSize = 24;
    public FSongWordsAction m_action;
}
