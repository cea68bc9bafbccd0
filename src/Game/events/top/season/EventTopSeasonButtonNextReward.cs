namespace K7.Game;

/// <summary>Shows the next reward for keepsakes, or says that all are won.</summary>
public class EventTopSeasonButtonNextReward : CommonButton
{
    public void SetShowNextReward(int nextRewardPoint, int unitNameId, ItemEventInfoObject itemInfo) =>
        SetDelegate(_ => EventTopDialogManager.Instance.InNextRewardDialogSeason(nextRewardPoint, unitNameId, itemInfo));

    public void SetShowAllRewardGot(int eventMaxPoint, int loopInterval, int unitNameId) =>
        SetDelegate(_ => EventTopDialogManager.Instance.InAllRewardGotDialogSeason(eventMaxPoint, loopInterval, unitNameId));
}
