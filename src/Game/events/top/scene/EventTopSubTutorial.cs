namespace K7.Game;

/// <summary>The help of a kind of event. It comes by itself until the player has seen it, and after that when they ask.</summary>
public sealed class EventTopSubTutorial
{
    private readonly TutorialSubManager m_subTutorial;
    private bool m_isSub;

    public EventTopSubTutorial(EventKind kind)
    {
        var id = EventLook.Of(kind).Help;
        m_subTutorial = new(id, AppSceneEventTop.kTagName);
        m_isSub = SysRequestTutorial.IsSub(id);
    }

    public void DownLoad() => m_subTutorial.DownloadResource();

    public void Init() => m_subTutorial.Init();

    public void In() => m_subTutorial.In(() => m_isSub = false, m_isSub);

    public void FirstTimeIn()
    {
        if (m_isSub)
            In();
    }
}
