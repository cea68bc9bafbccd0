namespace K7.Game;

/// <summary>Leads to the map of an outing that runs.</summary>
public sealed class EventTopOutingButtonOutingMap : CommonButton
{
    public void Init(int programId, int eventId) => SetDelegate(_ =>
        ActingUtil.RequestSelectProgram(programId, _ => AppSceneEventTop.Leave(() => AppSceneOutingMap.Next(eventId, null))));
}
