namespace K7.Game;

public sealed class CommonTitleBarManager : Component
{
    public enum CurrentState { On, Off, Play }

    public CurrentState State { get; private set; } = CurrentState.Off;
    public Action? Next { get; set; }
    public void Init() { }
    public void ChangeScene() { }
    public void SetText(string? titleText, string? infoText_1, string? infoText_2, string? infoText_3) { }
    public void OnFixedUpdate() { }
    public void AddBack(int enum_id, AppScreen.ScreenType? screenType) { }
    public void SubBack() { }
    public void ClearBack() { }
    public void AddDelegate(Action? areaBackDelegate) { }
    public void ClearDelegateList() { }
    public void Back() { }
    public bool CanBack() => false;
}
