namespace K7.Game;

/// <summary>Leads to the choice of another revival, once the player has said that they mean it.</summary>
public sealed class EventTopRevivalButtonEvSelect : CommonButton
{
    public void Init(int eventId) => SetDelegate(_ => EventTopDialogManager.Instance.InRevivalEvSelectDialog(
        () => AppSceneEventTop.Leave(() => AppSceneRevivalEventSelect.SceneNext(eventId))));
}
