/*
 * Writes the end in local time, such as 4/9 18:05.
 */
namespace K7.Game;

/// <summary>When the event ends.</summary>
public sealed class EventTopLabelEvLimitDate : CommonLabelObject
{
    public void Init(string? eventEdDate) => SetFixedString(Comm.Utils.ToLocalString(eventEdDate, "M/d H:mm"));
}
