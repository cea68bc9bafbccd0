namespace K7.Game;

/// <summary>Marks the span in which words are sung. There is no display for them, so it does nothing.</summary>
public sealed class FSongWordsEvent : SequenceEvent
{
    [Authored] public FSongWordsData m_data = new();

    public override string Text => $"{m_data.m_wordsId}";
}
