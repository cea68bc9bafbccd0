namespace K7.Game;

/// <summary>Opens the status of the camp's card.</summary>
public sealed class EventTopCampButtonConfirmRewardCard : CommonButton
{
    public void Init(int eventId) => SetDelegate(_ => EventTopDialogManager.Instance.InCampRewardCardDialog(eventId));
}
