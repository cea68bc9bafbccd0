namespace K7.Game;

/// <summary>The help of the cast screen, for a player who hasn't seen it yet.</summary>
public sealed class PerformanceUnitSelTutorialSub(string tagName)
{
    public const TutorialSubDef.ScreenType SceneType = TutorialSubDef.ScreenType.Show_UnitSel;

    private readonly TutorialSubManager? _help = SysRequestTutorial.IsSub(SceneType) ? new(SceneType, tagName) : null;

    public bool isEnable => _help is not null;

    public void DownloadResource() => _help?.DownloadResource();

    public void Init() => _help?.Init();

    public void In(Action? result)
    {
        if (_help is null)
            result?.Invoke();
        else
            _help.In(result);
    }
}
