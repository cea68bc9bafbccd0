namespace K7.Game;

/// <summary>Leads to the map of an outing that has ended.</summary>
public sealed class EventTopOutingButtonOutingMapFree : CommonButton
{
    public void Init(int eventId) => SetDelegate(_ => AppSceneEventTop.Leave(() => AppSceneOutingMap.Next(eventId, null)));
}
