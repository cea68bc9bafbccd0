namespace K7.Game;

/// <summary>The help on the screen of the candidates.</summary>
public sealed class EventVoteChrSelectTutorialSub(string tagName)
{
    private const TutorialSubDef.ScreenType Help = TutorialSubDef.ScreenType.YellEvent_02;

    private readonly TutorialSubManager m_tutorial = new(Help, tagName);

    public bool isInit { get; private set; }

    public void DownloadResource() => m_tutorial.DownloadResource();

    /// <param name="send">It shows only to who hasn't seen it, and the server learns that they have.</param>
    public void In(Action? finishDel, bool send)
    {
        if (!isInit)
            m_tutorial.Init();
        isInit = true;
        if (!send || SysRequestTutorial.IsSub(Help))
            m_tutorial.In(finishDel, send);
    }
}
