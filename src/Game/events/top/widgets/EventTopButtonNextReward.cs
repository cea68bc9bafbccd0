namespace K7.Game;

/// <summary>Shows the next reward, or says that all are won.</summary>
public class EventTopButtonNextReward : CommonButton
{
    public virtual void SetShowNextReward(int nextRewardPoint, ItemEventInfoObject itemInfo) =>
        SetDelegate(_ => EventTopDialogManager.Instance.InNextRewardDialog(nextRewardPoint, itemInfo));

    public virtual void SetShowAllRewardGot(int eventMaxPoint, int loopInterval) =>
        SetDelegate(_ => EventTopDialogManager.Instance.InAllRewardGotDialog(eventMaxPoint, loopInterval));
}
