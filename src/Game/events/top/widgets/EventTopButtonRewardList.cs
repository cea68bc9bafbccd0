namespace K7.Game;

/// <summary>Opens the list of the event's rewards.</summary>
public class EventTopButtonRewardList : CommonButton
{
    public virtual void Init(int eventId) => SetDelegate(_ => EventTopDialogManager.Instance.InRewardListDialog(eventId));
}
