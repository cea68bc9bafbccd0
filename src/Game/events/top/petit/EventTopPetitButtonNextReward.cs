namespace K7.Game;

/// <summary>Shows the next reward for experience, or says that all are won.</summary>
public sealed class EventTopPetitButtonNextReward : EventTopButtonNextReward
{
    public override void SetShowNextReward(int nextRewardPoint, ItemEventInfoObject itemInfo) =>
        SetDelegate(_ => EventTopDialogManager.Instance.InNextRewardDialogPetit(nextRewardPoint, itemInfo));

    public override void SetShowAllRewardGot(int eventMaxPoint, int loopInterval) =>
        SetDelegate(_ => EventTopDialogManager.Instance.InAllRewardGotDialogPetit(eventMaxPoint, loopInterval));
}
