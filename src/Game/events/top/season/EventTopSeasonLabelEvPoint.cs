/*
 * Writes the player's points followed by their unit, in colour 1 below one point and in colour 0
 * from one upwards.
 */
namespace K7.Game;

/// <summary>How many keepsakes the player has.</summary>
public sealed class EventTopSeasonLabelEvPoint : CommonLabelObject
{
    public void Init(int eventId, int unitNameId)
    {
        var points = SysUser.GetEventPoint(eventId);
        SetLabel(SysString.CreateSeparatedStringOrhyphen(points) + SysString.GetEventUnitName(unitNameId, points));
        SetColor(points < 1 ? 1 : 0);
    }
}
