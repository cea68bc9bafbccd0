/*
 * Chooses one of four texts from the event's state, the voices already exchanged and the tapes in
 * hand.
 */
using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>Says whether the player has tapes, or all voices already.</summary>
public sealed class EventTopAnniv2ndLabelVoice : CommonLabelObject
{
    private const int Tape = 58;

    public void Init(int eventId, bool isOpen)
    {
        var hasTapes = SysUser.GetItemNum(Tape) > 0;
        // A voice without an exchange record, or with a count of 0, is still to be had.
        var hasAll = SysMaster.GetEventAnniv2ndVoiceIdList()
            .TrueForAll(id => SysUser.GetExchangeObject(id) is { get_count: > 0 });
        SetActive(isOpen || hasTapes);
        // Having all voices is tested before tapes, so leftover tapes don't change that text.
        SetLabel(EventWords.Text(!isOpen ? Ev_InfoSet28 : hasAll ? Ev_InfoSet23 : hasTapes ? Ev_InfoSet21 : Ev_InfoSet22));
    }
}
