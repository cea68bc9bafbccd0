namespace K7.Game;

public sealed class CommonBgManager : Component
{
    public enum BgQuality { Low, High }

    public static void Download(string tagName) { }
    public void Init() { }
    public void ChangeScene() { }
    public void BgOn() { }
    public void BgOff() { }
    public void BgSetEvent(int event_id) { }
    public void BgChange(Sys.TeamType teamType, bool active) { }
    public void SetBgQuality(BgQuality bgQuality) { }
}
