namespace K7.Game;

/// <summary>How many keepsakes the player has.</summary>
public sealed class EventTopSeasonLabelEvPoint : CommonLabelObject
{
    public void Init(int eventId, int unitNameId) => SetLabel(
        SysString.CreateSeparatedStringOrhyphen(SysUser.GetEventPoint(eventId))
        + SysString.GetEventUnitName(unitNameId, SysUser.GetEventPoint(eventId)));
}
