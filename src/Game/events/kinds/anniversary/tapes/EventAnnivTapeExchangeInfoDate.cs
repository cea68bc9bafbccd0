using System.Globalization;

namespace K7.Game;

/// <summary>Until when tapes can be exchanged.</summary>
public sealed class EventAnnivTapeExchangeInfoDate : MonoAutoHierarchy
{
    [Part("Label_Limit")] private Label m_labelLimit = null!;

    public void Init(int eventId) => m_labelLimit.Text = SysString.Format(
        SysString.GetEvent(FixedStringAppStringEvent.ID.Ev_ExchangeLimit),
        SysMaster.GetEventObjectPassEventId(eventId) is { } shown
            ? SysRequest.StringToDate(shown.ed_date).ToString("MM/dd HH:mm", CultureInfo.InvariantCulture)
            : "");
}
