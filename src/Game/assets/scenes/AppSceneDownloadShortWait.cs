using System.Collections;

namespace K7.Game;

/// <summary>A moment between the short and the long download, in which the old scene goes without a fade.</summary>
public sealed class AppSceneDownloadShortWait : AppScene<AppSceneDownloadShortWait>
{
    private const string TagName = "DownloadShortWait";

    private readonly Procedure m_proc = new();

    public override IEnumerator DownloadResource()
    {
        yield return null;
    }

    public override IEnumerator Init()
    {
        AppUIManager.CreateInstance(AppSceneDownloadShortTop.CurtainPath, App.UI.Main, TagName);
        yield return null;
    }

    public override void UpdateStart() => m_proc.Func = () =>
    {
        m_proc.Func = null;
        AppSceneManager.Next(AppScreen.ScreenType.DownloadLong);
    };

    public override void UnloadResource() => AppTagManager.ReleaseTags(TagName);

    protected override void Tick() => m_proc.Update();
}
