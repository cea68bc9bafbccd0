/*
 * Shows a fixed text or a countdown. Init has to come before SetLabelDigest, which fills the text
 * that Init has loaded.
 */
using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>Says where the button below it leads, and for how much longer.</summary>
public class EventTopLabelEvActing : CommonLabelObject
{
    private const string timeStringPlaceHolder = "{0:000}:{1:00}";

    private string m_labelPlaceHolder = "";

    protected virtual FixedStringAppStringEvent.ID CountdownText => Ev_Badge03;

    public void Init() => m_labelPlaceHolder = EventWords.Text(CountdownText);

    public void SetLabelActing() => SetLabel(EventWords.Text(Ev_Badge04));

    /// <summary>
    /// Hours are counted as minutes: 2 hours, 5 minutes and 9 seconds give 125:09.
    /// </summary>
    public void SetLabelDigest(TimeSpan timeSpan) => SetLabel(SysString.Format(
        m_labelPlaceHolder, SysString.Format(timeStringPlaceHolder, (int)timeSpan.TotalMinutes, timeSpan.Seconds)));
}
