namespace K7.Game;

/// <summary>The help of the chance bonus, for a player who hasn't seen it yet.</summary>
public sealed class EtudeChanceTutorialSub(string tagName)
{
    private const TutorialSubDef.ScreenType Help = TutorialSubDef.ScreenType.TipChance;

    private readonly TutorialSubManager? m_tutorial = SysRequestTutorial.IsSub(Help) ? new(Help, tagName) : null;
    private bool isInit;

    public void DownloadResource() => m_tutorial?.DownloadResource();

    public void In(Action result)
    {
        if (m_tutorial is null || !SysRequestTutorial.IsSub(Help))
        {
            result();
            return;
        }
        if (!isInit)
            m_tutorial.Init();
        isInit = true;
        m_tutorial.In(result);
    }
}
