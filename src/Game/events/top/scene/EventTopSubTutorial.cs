namespace K7.Game;

/// <summary>The help of a kind of event. It comes by itself until the player has seen it, and after that when they ask.</summary>
public sealed class EventTopSubTutorial
{
    private readonly TutorialSubManager m_subTutorial;
    private bool m_isSub;

    public EventTopSubTutorial(Sys.kEventType eventType)
    {
        var id = eventType switch
        {
            Sys.kEventType.Season => TutorialSubDef.ScreenType.EventCamp_Top,
            Sys.kEventType.Etude => TutorialSubDef.ScreenType.EventEtude_Top,
            Sys.kEventType.Vote => TutorialSubDef.ScreenType.YellEvent_01,
            Sys.kEventType.Petit => TutorialSubDef.ScreenType.StoryCampaign,
            Sys.kEventType.Camp => TutorialSubDef.ScreenType.GrowEvent,
            Sys.kEventType.Outing => TutorialSubDef.ScreenType.OutingEvent,
            Sys.kEventType.Anniv2nd => TutorialSubDef.ScreenType.Anniv2ndEvent,
            Sys.kEventType.RevivalNormal => TutorialSubDef.ScreenType.RevivalEvent_EventTop,
            Sys.kEventType.RevivalSeason => TutorialSubDef.ScreenType.RevivalEvent_EventTop_Season,
            Sys.kEventType.RevivalEtude => TutorialSubDef.ScreenType.RevivalEvent_EventTop_Etude,
            _ => TutorialSubDef.ScreenType.Event_Top,
        };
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
