namespace K7.Game;

/// <summary>The card of a camp before and after an act, and how far it can go.</summary>
public sealed class CampGrowth(DigestData.Info act)
{
    public int EventId => act.EventInfo.eventId;

    public UEventTrainingCardObject Before => act.Digest.CampInfo.beforeCardObject;

    public UEventTrainingCardObject After => SysUser.GetEventTrainingCardObject(EventId)!;

    public int MaxLevel => SysMaster.GetEventCardMaxLevel(EventId);

    public int MaxStar => SysMaster.GetEventCardStartMaxLevel(EventId);
}
