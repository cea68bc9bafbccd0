namespace K7.Game;

/// <summary>The player's points in the event, or a hyphen.</summary>
public sealed class EventTopLabelEvPoint : CommonLabelObject
{
    public void Init(int eventId) => SetFixedString(SysString.CreateSeparatedStringOrhyphen(SysUser.GetEventPoint(eventId)));
}
