using SceneType = K7.Game.AppSceneType.SceneType;

namespace K7.Game;

/// <summary>
/// The background behind all screens with a header: the stage at home in the season of the featured member, a flat picture
/// of it for slow machines, and the backgrounds of events. All are made at the start and only switched; the pictures
/// of those that don't show wait in their files.
/// </summary>
public sealed class CommonBgManager : Component
{
    private const string PathBg = "Prefab/3D/Mypage/Mypage_Bg.prefab";
    private const string PathBgEffect01 = "Prefab/Effect/Mypage/Eff_Mypage_Bg01.prefab";
    private const string PathBgEffect02 = "Prefab/Effect/Mypage/Eff_Mypage_Bg02.prefab";
    private const string PathBgEffect03 = "Prefab/Effect/Mypage/Eff_Mypage_Bg03.prefab";
    private const string PathBgEffect04 = "Prefab/Effect/Mypage/Eff_Mypage_Bg04.prefab";
    private const string PathSimpleBg = "Prefab/3D/Mypage/Mypage_Bg_Simple.prefab";
    private const string PathEventBg = "Prefab/3D/Event/Event_Bg.prefab";
    private const string PathEventVoteBg = "Prefab/3D/Event/Event_Vote_Bg.prefab";
    private const string kPathEventAnnivBg = "Prefab/3D/Event/Event_Anniv_Bg.prefab";
    private const string PathEventPetitBg = "Prefab/3D/Event/Event_Petit_Bg.prefab";
    private const string SaveKey = "BgType";

    /// <summary>What the backgrounds are made of, but for their pictures.</summary>
    public static readonly string[] Templates =
    [
        PathBg, PathBgEffect01, PathBgEffect02, PathBgEffect03, PathBgEffect04,
        PathEventBg, PathEventVoteBg, kPathEventAnnivBg, PathEventPetitBg, PathSimpleBg,
    ];

    private SceneObject m_bg3D = null!;
    private SceneObject[] m_bgSeason = [];
    private SceneObject m_bgEvent = null!;
    private SceneObject m_bgEventVote = null!;
    private SceneObject m_bgEventAnniv = null!;
    private SceneObject m_bgEventPetit = null!;
    private SceneObject m_bgSimple = null!;
    private SceneObject? m_currentBgPrefab;
    private BgQuality m_currentBgQuality;
    private Sys.TeamType m_currentBgType;
    private int m_event_id;

    public enum BgQuality
    {
        Low,
        High,
    }

    private static MEventObject? EventOf(int event_id) => SysMaster.GetEventObjectPassEventId(event_id);

    public static void Download(string tagName)
    {
        SysDownload.Download([.. Templates, PostEffect_Circle.ShaderPath], tagName);
        BgSimple.Download(tagName);
        BgEvent.Download(tagName);
        BgPetitEvent.Download(tagName);
    }

    /// <summary>The season of a team, as the team that has its name.</summary>
    public static Sys.TeamType GetSeason(Sys.TeamType teamType) => teamType switch
    {
        Sys.TeamType.Summer or Sys.TeamType.SummerEnsemble => Sys.TeamType.Summer,
        Sys.TeamType.Autumn or Sys.TeamType.AutumnEnsemble => Sys.TeamType.Autumn,
        Sys.TeamType.Winter or Sys.TeamType.WinterEnsemble => Sys.TeamType.Winter,
        _ => Sys.TeamType.Spring,
    };

    public void Init()
    {
        var pictures = GameRun.Current.Platform.Pictures;
        var before = pictures.Ticket;
        m_bg3D = AppUIManager.CreateInstance(PathBg, App.UI.D3D, StaticMenu.TagName);
        m_bgSeason = [Create(PathBgEffect01), Create(PathBgEffect02), Create(PathBgEffect03), Create(PathBgEffect04)];
        m_bgEvent = Create(PathEventBg);
        m_bgEventVote = Create(PathEventVoteBg);
        m_bgEventAnniv = Create(kPathEventAnnivBg);
        m_bgEventPetit = Create(PathEventPetitBg);
        m_bgSimple = Create(PathSimpleBg);
        m_currentBgQuality = (BgQuality)SysOption.GetOptionProduction();
        BgChange((Sys.TeamType)AppSaveDataManager.GetInt(SaveKey, (int)Sys.TeamType.Spring), false);
        BgOff();
        // Each fills the screen, and most won't show today.
        pictures.Withdraw(before);
    }

    /// <summary>Has the pictures come that the scene will have behind it. Those of an event come when it is named.</summary>
    /// <param name="isBare">Whether the screen before has gone out, so that its room can already become the next one's.</param>
    public void Expect(SceneType scene, bool isBare)
    {
        if (AppSceneType.IsEventScene(scene))
            return;
        Fetch(scene);
        if (isBare && m_currentBgQuality == BgQuality.High)
            EnterRoom(scene);
    }

    public void ChangeScene()
    {
        // Any screen may lead home without a fade, so home's pictures are never put away.
        Fetch(SceneType.Mypage);
        if (StaticMenu.Instance?.FooterState() != CommonFooterManager.CurrentFooter.On)
        {
            BgOff();
            return;
        }
        var (left, entered) = (AppScreen.GetScene(AppSceneManager.CurrentScreen), AppScreen.GetScene(AppSceneManager.NextScreen));
        EnterRoom(entered);
        if (left == SceneType.EventTop && entered == SceneType.Digest)
            return;
        if (!AppSceneType.IsEventScene(entered))
        {
            BgOffEvent();
            BgOn();
        }
        else if (!AppSceneType.IsEventScene(left))
        {
            BgOnEvent(entered == SceneType.EventTop);
        }
        else if (EventLook.Of(EventOf(m_event_id)).Background == EventBackground.Anniversary)
        {
            var background = m_bgEventAnniv.GetComponent<BgEvent>();
            if (left == SceneType.EventTop)
                background?.OutAnniv2nd();
            else if (entered == SceneType.EventTop)
                background?.InAnniv2nd();
        }
    }

    public void BgOn()
    {
        if (m_currentBgQuality == BgQuality.High)
        {
            m_currentBgPrefab?.SetActive(true);
            m_bg3D.SetActive(true);
        }
        else
        {
            m_bgSimple.SetActive(true);
        }
    }

    public void BgOff()
    {
        m_bg3D.SetActive(false);
        foreach (var season in m_bgSeason)
            season.SetActive(false);
        m_bgSimple.SetActive(false);
        BgOffEvent();
    }

    /// <summary>Its first screen is about to be entered, with no fade to hide a background that is late.</summary>
    public void BgSetEvent(int event_id)
    {
        m_event_id = event_id;
        Drawable.FetchAll(PrepareEventBg());
    }

    public void BgChange(Sys.TeamType teamType, bool active)
    {
        var season = GetSeason(teamType);
        if (season == m_currentBgType)
            return;
        m_currentBgType = season;
        AppSaveDataManager.SetInt(SaveKey, (int)season);
        AppSaveDataManager.Save();
        m_bgSimple.GetComponent<BgSimple>()?.ChangeSprite(season);
        m_currentBgPrefab?.SetActive(false);
        m_currentBgPrefab = m_bgSeason[season - Sys.TeamType.Spring];
        if (active)
            SetBgQuality(m_currentBgQuality);
    }

    public void SetBgQuality(BgQuality bgQuality)
    {
        m_currentBgQuality = bgQuality;
        m_bgSimple.SetActive(bgQuality == BgQuality.Low);
        m_bg3D.SetActive(bgQuality == BgQuality.High);
        m_currentBgPrefab?.SetActive(bgQuality == BgQuality.High);
    }

    /// <param name="isNextEventTop">Whether the event's own first screen is entered, or one of the others.</param>
    public void BgOnEvent(bool isNextEventTop)
    {
        BgOff();
        var background = PrepareEventBg();
        background?.SetActive(true);
        if (background != m_bgEventAnniv)
            return;
        if (isNextEventTop)
            m_bgEventAnniv.GetComponent<BgEvent>()?.OnAnniv2nd();
        else
            m_bgEventAnniv.GetComponent<BgEvent>()?.OffAnniv2nd();
    }

    public void BgOffEvent()
    {
        m_bgEvent.SetActive(false);
        m_bgEventVote.SetActive(false);
        m_bgEventAnniv.SetActive(false);
        m_bgEventPetit.SetActive(false);
    }

    /// <summary>The event's background, given its picture; nothing for an event without a play.</summary>
    private SceneObject? PrepareEventBg()
    {
        var shown = EventOf(m_event_id);
        switch (EventLook.Of(shown).Background)
        {
            case EventBackground.Vote:
                return m_bgEventVote;
            case EventBackground.Anniversary:
                return m_bgEventAnniv;
            case EventBackground.Own:
                m_bgEventPetit.GetComponent<BgPetitEvent>()?.SetTexture(shown!.event_resource_no);
                return m_bgEventPetit;
            case var _ when shown is { program_id: null }:
                return null;
            default:
                m_bgEvent.GetComponent<BgEvent>()?.SetTexture(TeamOf(shown));
                return m_bgEvent;
        }
    }

    /// <summary>Whose play the event is about; a revival is about that of the event it brings back.</summary>
    private static Sys.ProgramTeamType TeamOf(MEventObject? shown)
    {
        var program = shown?.program_id ?? 0;
        if (shown is { Traits.IsRevival: true })
            program = SysMaster.GetEventRevivalObject(shown.event_id)?.original_program_id ?? program;
        return (Sys.ProgramTeamType)(SysMaster.GetProgramObject(program)?.team_type ?? (int)Sys.ProgramTeamType.Spring);
    }

    private void EnterRoom(SceneType scene) => m_bg3D.GetComponent<Rooms>()?.Enter(scene, isSeen: m_bg3D.ActiveInHierarchy);

    private void Fetch(SceneType scene)
    {
        var isHigh = m_currentBgQuality == BgQuality.High;
        Drawable.FetchAll(isHigh ? m_currentBgPrefab : m_bgSimple);
        if (isHigh)
            m_bg3D.GetComponent<Rooms>()?.Fetch(scene);
    }

    private SceneObject Create(string path) => AppUIManager.CreateInstance(path, Object, StaticMenu.TagName);
}
