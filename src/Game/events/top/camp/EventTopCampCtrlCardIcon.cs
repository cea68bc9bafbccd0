namespace K7.Game;

/// <summary>The camp's card. It is grey if the camp has ended without it joining.</summary>
public sealed class EventTopCampCtrlCardIcon : CommonLinkIcon
{
    public void Init(int eventId, bool isOpen)
    {
        var card = TrainingCard.Of(eventId);
        card.ShowAt(this, AppSceneEventTop.kTagName, !isOpen, isLoadAsync: false).EnableFilter(!isOpen && !card.HasJoined);
    }
}
