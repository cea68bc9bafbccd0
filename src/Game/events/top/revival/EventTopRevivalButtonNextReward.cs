namespace K7.Game;

/// <summary>Shows a revival's next reward. Nothing comes after the last one.</summary>
public sealed class EventTopRevivalButtonNextReward : EventTopButtonNextReward
{
    public void SetShowAllRewardGot() => SetDelegate(_ => EventTopDialogManager.Instance.InAllRewardGotDialogRevival());
}
