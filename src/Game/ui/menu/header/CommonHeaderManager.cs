namespace K7.Game;

public sealed class CommonHeaderManager : Component
{
    public enum TicketType { Normal, Spring, Summer, Autumn, Winter, Mix }

    public void Init() { }
    public void ChangeScene() { }
    public void In(AppScreen.HeaderType headerType, GameObjectDelegate? finishDel, GameObjectDelegate? updateDel) { }
    public void Off(GameObjectDelegate? finishDel, GameObjectDelegate? updateDel) { }
    public void OnUpdate() { }
    public void OnUpdateOthers() { }
    public void ChangeTicket(TicketType type) { }
}
