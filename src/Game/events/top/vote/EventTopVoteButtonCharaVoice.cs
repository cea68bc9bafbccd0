namespace K7.Game;

/// <summary>A candidate, whose line depends on how near the end is.</summary>
public sealed class EventTopVoteButtonCharaVoice : EventTopButtonCharaVoice
{
    public void Init(int eventId, int cardId)
    {
        Init(SysSound.GetVoteEventTopVoice(SysMaster.GetEventVoteSection(eventId)));
        SetCharaId(cardId);
    }
}
