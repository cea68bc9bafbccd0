namespace K7.Game;

/// <summary>Shows a revival's next reward for keepsakes. Nothing comes after the last one.</summary>
public sealed class EventTopRevivalSeasonButtonNextReward : EventTopSeasonButtonNextReward
{
    public void SetShowAllRewardGot() => SetDelegate(_ => EventTopDialogManager.Instance.InAllRewardGotDialogRevival());
}
