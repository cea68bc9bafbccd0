/*
 * Shows the help pages if they are still due, and otherwise runs finish at once, so the caller can
 * go on either way.
 */
namespace K7.Game;

/// <summary>The help pages on jobs, which show once.</summary>
public sealed class ArbeitUnitSelTutorialSub(string tagName)
{
    public const TutorialSubDef.ScreenType SceneType = TutorialSubDef.ScreenType.Arbeit;

    private readonly TutorialSubManager m_tutorial = new(SceneType, tagName);
    private bool isInit;

    public void DownloadResource() => m_tutorial.DownloadResource();

    public void In(Action? finish)
    {
        if (!SysRequestTutorial.IsSub(SceneType))
        {
            finish?.Invoke();
            return;
        }
        // Init is put off until the pages are first needed and isn't repeated afterwards.
        if (!isInit)
            m_tutorial.Init();
        isInit = true;
        m_tutorial.In(finish, true);
    }
}
