namespace K7.Game;

/// <summary>The player's points in the event, or a hyphen.</summary>
public sealed class EventTopLabelEvPoint : CommonLabelObject
{
    public void Init(int eventId)
    {
        var points = SysUser.GetEventPoint(eventId);
        SetFixedString(SysString.CreateSeparatedStringOrhyphen(points));
        SetColor(points < 1 ? 1 : 0);
    }
}
