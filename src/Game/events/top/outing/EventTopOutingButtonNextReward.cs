namespace K7.Game;

/// <summary>Shows a spot's next reward, or says that all spots are cleared.</summary>
public sealed class EventTopOutingButtonNextReward : CommonButton
{
    public void SetShowNextReward(int nextRewardPoint, int eventId, Sys.OutingSpot spot, ItemEventInfoObject itemInfo) =>
        SetDelegate(_ => EventTopDialogManager.Instance.InNextRewardDialogOuting(nextRewardPoint, eventId, spot, itemInfo));

    public void SetShowAllRewardGot(int eventMaxPoint, int loopInterval) =>
        SetDelegate(_ => EventTopDialogManager.Instance.InAllRewardGotDialogOuting(eventMaxPoint, loopInterval));
}
