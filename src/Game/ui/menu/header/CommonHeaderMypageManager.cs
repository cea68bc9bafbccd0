namespace K7.Game;

public sealed class CommonHeaderMypageManager : Component
{
    public void Init() { }
    public void ChangeScene() { }
    public void In(GameObjectDelegate? finishDel, GameObjectDelegate? updateDel) { }
    public void Off(GameObjectDelegate? finishDel, GameObjectDelegate? updateDel) { }
    public void OnUpdate() { }
    public void OnUpdateOthers() { }
}
