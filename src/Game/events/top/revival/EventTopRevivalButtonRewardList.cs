namespace K7.Game;

/// <summary>Opens the list of a revival's rewards.</summary>
public sealed class EventTopRevivalButtonRewardList : EventTopButtonRewardList
{
    public override void Init(int eventId) => SetDelegate(_ => EventTopDialogManager.Instance.InRewardListDialogRevival(eventId));
}
