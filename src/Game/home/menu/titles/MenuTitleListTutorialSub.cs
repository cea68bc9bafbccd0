namespace K7.Game;

/// <summary>The help of the list of titles, if the player hasn't seen it yet.</summary>
public sealed class MenuTitleListTutorialSub(string tagName)
{
    public const TutorialSubDef.ScreenType sceneType = TutorialSubDef.ScreenType.Title;

    private readonly TutorialSubManager? m_tutorial = SysRequestTutorial.IsSub(sceneType) ? new(sceneType, tagName) : null;

    public bool isEnable => m_tutorial is not null;

    public void Download() => m_tutorial?.DownloadResource();

    public void Init() => m_tutorial?.Init();

    public void In(Action finish)
    {
        if (m_tutorial is null)
            finish();
        else
            m_tutorial.In(finish);
    }
}
