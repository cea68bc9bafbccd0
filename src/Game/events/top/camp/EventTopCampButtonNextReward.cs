namespace K7.Game;

/// <summary>Shows a camp's next reward, or says that all are won.</summary>
public sealed class EventTopCampButtonNextReward : EventTopButtonNextReward
{
    public void SetShowNextReward(int eventId, int nextRewardPoint, ItemEventInfoObject itemInfo) =>
        SetDelegate(_ => EventTopDialogManager.Instance.InNextRewardDialogCamp(eventId, nextRewardPoint, itemInfo));
}
