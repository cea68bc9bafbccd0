namespace K7.Game;

/// <summary>The candidate who is shown.</summary>
public sealed class EventTopVoteCtrlChara : EventTopCtrlChara
{
    public void Init(int eventId, int cardId)
    {
        ((EventTopVoteButtonCharaVoice)m_BtnVoice).Init(eventId, cardId);
        Enter(cardId);
    }

    /// <param name="charaId">The number of a card.</param>
    public void ChangeChr(int charaId, Action? finishDel) => ChangeTo(charaId, finishDel);
}
