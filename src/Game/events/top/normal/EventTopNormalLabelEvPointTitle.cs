/*
 * Writes Ev_EventPt for Normal and Ev_GetNum for Season, and leaves the text alone for other
 * types.
 */
using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>Names what is collected.</summary>
public sealed class EventTopNormalLabelEvPointTitle : CommonLabelObject
{
    public void Init(Sys.kEventType eventType)
    {
        if (eventType is Sys.kEventType.Normal or Sys.kEventType.Season)
            SetFixedString(EventWords.Text(eventType == Sys.kEventType.Normal ? Ev_EventPt : Ev_GetNum));
    }
}
