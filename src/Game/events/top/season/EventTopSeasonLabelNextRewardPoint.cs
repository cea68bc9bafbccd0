/*
 * Joins the missing points and the unit's name, which is looked up with the same number.
 */
namespace K7.Game;

/// <summary>The keepsakes to the next reward.</summary>
public sealed class EventTopSeasonLabelNextRewardPoint : CommonLabelObject
{
    public void Init(long nextRewardPoint, int unitNameId) => SetLabel(
        SysString.CreateSeparatedStringOrhyphen(nextRewardPoint) + SysString.GetEventUnitName(unitNameId, nextRewardPoint));
}
