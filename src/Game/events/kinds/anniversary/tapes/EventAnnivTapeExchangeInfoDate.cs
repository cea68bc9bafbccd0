/*
 * Looks up the event by its id and writes its end, as month, day, hour and minute, into the
 * label's limit text.
 */
namespace K7.Game;

/// <summary>Until when tapes can be exchanged.</summary>
public sealed class EventAnnivTapeExchangeInfoDate : MonoAutoHierarchy
{
    [Part("Label_Limit")] private Label m_labelLimit = null!;

    public void Init(int eventId) => m_labelLimit.Text = SysString.Format(
        SysString.GetEvent(FixedStringAppStringEvent.ID.Ev_ExchangeLimit),
        Comm.Utils.ToLocalString(SysMaster.GetEventObjectPassEventId(eventId)?.ed_date, "MM/dd HH:mm"));
}
