namespace K7.Game;

/// <summary>The points that the player has not spent yet, or a hyphen.</summary>
public sealed class EventTopLabelRemainingEvPoint : CommonLabelObject
{
    public void Init(int eventId) =>
        SetFixedString(SysString.CreateSeparatedStringOrhyphen(SysUser.GetRemainingEventPoint(eventId)));
}
