using System.Collections;
using K7.Engine.Graphics;
using static K7.Game.AppSceneEtudeMain;

namespace K7.Game;

/// <summary>
/// Walks an etude from the link skills over both troupes' acts to the result. It decides nothing, and is steered by two things
/// only: a tap anywhere, whose meaning changes as it goes, and the skip button.
/// </summary>
public sealed partial class EtudeMainManager : Component
{
    private const float MusicFade = 2, UnderAnAct = 0.3f;
    private const float SinkDelay = 2.5f, SinkTime = 1, RiseTime = 0.5f, VerdictTime = 3.3f;
    private const int TapPriority = -5;

    private EtudeMain m_etudeMain = null!;
    private EtudeMainResult m_etudeMainResult = null!;
    private EtudeMainFlux m_etudeMainFlux = null!;
    private EtudeTapArea m_tapArea = null!;
    private LinkSkillCutIn? m_linkSkills;
    private Action? m_tapAreaAction, m_tapSkipStopAction, m_buttonSkipStopAction;
    private bool m_tapSkipFlag, m_buttonSkipFlag;
    private List<EtudeLinkSkill.InnerEtudeLinkSkill> m_innerEtudeLinkSkillList = [];
    private EtudeMainResult.InnerEtudeMainResult m_innerEtudeMainResult = null!;
    private InnerEtudeMainManager m_innerEtudeMainManager = null!;

    private InnerEtudeMainManager Inner => m_innerEtudeMainManager;

    public IEnumerator OnInit(
        InnerEtudeMainManager manager, EtudeMain.InnerEtudeMain gauges, EtudeMainResult.InnerEtudeMainResult result,
        List<EtudeLinkSkill.InnerEtudeLinkSkill> links, EtudeMainFlux.InnerEtudeMainFlux steps,
        EtudeMainAll.InnerEtudeMainAll cast)
    {
        (m_innerEtudeMainManager, m_innerEtudeLinkSkillList, m_innerEtudeMainResult) = (manager, links, result);
        m_etudeMainFlux = Object.AddComponent<EtudeMainFlux>();
        m_etudeMain = Create<EtudeMain>(Path_EtudeMain);
        var lights = Create<PerformanceRenderTexMain>(Path_UIRootRenderTex);
        var stage = Create<EtudeMainAll>(Path_All);
        AppUIManager.CreateInstance(Path_EtudeSpotLight, lights.panelRenderTexObj!, TagName);
        m_etudeMain.SetClick(SkipAll);
        m_tapArea = Create<EtudeTapArea>(Path_TapArea);
        m_tapArea.SetClick(() => m_tapAreaAction?.Invoke());
        yield return null;

        yield return CreateLinkSkills();
        gauges.m_iEnumerator = m_etudeMainFlux.Play040EnmReact();
        yield return m_etudeMain.OnInit(gauges);
        yield return stage.OnInit(cast);
        steps.m_linkBalloonObj = m_etudeMain.LinkBalloon;
        steps.m_charactorObjs = [stage.SdChrMy01, stage.SdChrEnm02, stage.SdChrMy03];
        steps.m_setActiveIcon = m_etudeMain.SetActiveIcon;
        yield return m_etudeMainFlux.OnInit(steps);

        if (Inner.m_imgBgpath != "")
            stage.SetTexture(AppResourceManager.Load<Texture>(Inner.m_imgBgpath, TagName));
        yield return m_etudeMainFlux.Play000Wait();
    }

    public void OnStart()
    {
        Inner.m_appCueSheet?.setFadeOutTime(MusicFade);
        SetVolume(Inner.m_appCueSheetVolume);
        Inner.m_appCueSheet?.playBgm(Inner.m_appCueName);
        Run(onStart());
    }

    private static IEnumerator changeVolumeMinus(float beforeVolume, float afterVolume, Action<float> action)
    {
        yield return Wait.Seconds(SinkDelay);
        yield return Ramp(beforeVolume, afterVolume, SinkTime, action);
    }

    private static IEnumerator changeVolumeAdd(float beforeVolume, float afterVolume, Action<float> action) =>
        Ramp(beforeVolume, afterVolume, RiseTime, action);

    private static IEnumerator Ramp(float from, float to, float seconds, Action<float> action)
    {
        for (var time = AppTime.deltaTime; time < seconds; time += AppTime.deltaTime)
        {
            action(float.Lerp(from, to, time / seconds));
            yield return null;
        }
        action(to);
    }

    private IEnumerator CreateLinkSkills()
    {
        if (m_innerEtudeLinkSkillList.Count == 0)
            yield break;
        m_linkSkills = new(Create<EtudeLinkSkillTitle>(Path_LinkSkillTitle).Object);
        foreach (var (i, link) in m_innerEtudeLinkSkillList.Index())
        {
            var panel = Create<EtudeLinkSkill>(Path_LinkSkill);
            panel.Object.Name = $"linkSkillPanel_0{i}";
            yield return panel.OnInit(link);
            panel.Reposition();
            m_linkSkills.Add(panel);
        }
    }

    private IEnumerator onStart()
    {
        m_tapAreaAction = SkipByTap;
        yield return Intro();
        // A tap has skipped only the intro.
        m_tapSkipFlag = m_buttonSkipFlag;
        yield return RivalsAct();
        m_tapAreaAction = () => Inner.m_appCueSheetSe?.playSe(SeEtude03, TapPriority, null);
        yield return OwnAct();
        yield return Verdict();
        yield return Points();
        yield return Wait.Seconds(1);
        m_tapArea.Object.SetActive(false);
        resultOrder(OrderType.eventRewardDialog);
    }

    private IEnumerator Intro()
    {
        yield return SkillCutIn();
        if (m_tapSkipFlag)
            m_etudeMain.On();
        else
            m_etudeMain.In();
        yield return UnlessTapped(m_etudeMainFlux.Play010AllIn(), m_etudeMainFlux.Stop010AllIn);
        yield return UnlessTapped(m_etudeMainFlux.Play020EnmIn(), m_etudeMainFlux.Stop020EnmIn);
    }

    private IEnumerator SkillCutIn()
    {
        if (m_linkSkills is not { } links || m_innerEtudeLinkSkillList.Count > LinkSkillCutIn.MostPanels)
            yield break;
        var cutIn = Run(links.Play());
        yield return UnlessTapped(cutIn, () =>
        {
            cutIn.Stop();
            links.Hide();
        });
    }

    private IEnumerator RivalsAct()
    {
        var steps = m_etudeMainFlux;
        if (!m_tapSkipFlag)
        {
            SinkMusic(() => m_tapSkipFlag);
            yield return UnlessTapped(steps.Play021EnmEtude(), () =>
            {
                steps.Stop021EnmEtude();
                steps.Stop022EnmOut();
            });
        }
        if (!m_tapSkipFlag)
        {
            RaiseMusic(() => m_tapSkipFlag);
            var fill = Run(m_etudeMain.SetGaugeEnemy());
            yield return UnlessTapped(steps.Play022EnmOut(), () =>
            {
                steps.Stop022EnmOut();
                fill.Stop();
                m_etudeMain.StopGaugeEnemy();
            });
        }
        if (!m_tapSkipFlag)
            yield break;
        SetVolume(Inner.m_appCueSheetVolume);
        m_etudeMain.SetTapSkipGuage();
    }

    private IEnumerator OwnAct()
    {
        var steps = m_etudeMainFlux;
        yield return UnlessSkipped(steps.Play030MyIn(), steps.Stop030MyIn);
        yield return UnlessSkipped(steps.Play031MyWait(), steps.Stop031MyWait);
        if (m_buttonSkipFlag)
            yield break;
        SinkMusic(() => m_buttonSkipFlag);
        yield return UnlessSkipped(steps.Play031MyEtude(), () =>
        {
            steps.Stop031MyEtude();
            steps.Stop032MyOut();
        });
        if (m_buttonSkipFlag)
            yield break;
        RaiseMusic(() => m_buttonSkipFlag);
        var fill = Run(m_etudeMain.SetGaugeMySelf());
        yield return UnlessSkipped(steps.Play032MyOut(), () =>
        {
            steps.Stop032MyOut();
            fill.Stop();
            m_etudeMain.StopGaugeMySelf();
        });
    }

    private IEnumerator Verdict()
    {
        m_etudeMain.SkipButtonOff();
        if (m_buttonSkipFlag)
            m_etudeMain.SetSkipGuage();
        Inner.m_appCueSheet?.stop();
        m_tapAreaAction = null;
        Run(m_etudeMainFlux.Play050Result());
        yield return Wait.Seconds(VerdictTime);
        yield return UntilTapOr(() => !m_etudeMainFlux.IsPlaying050Result);
    }

    private IEnumerator Points()
    {
        var panel = m_etudeMainResult = Create<EtudeMainResult>(Path_EtudeMain_Result);
        yield return panel.OnInit(m_innerEtudeMainResult);
        yield return Wait.For(panel.In);
        var (total, have) = (Run(panel.IEPointEffectTotal), Run(panel.IEPointEffectHave));
        yield return UntilTapOr(() => total.IsDone && have.IsDone);
        if (!m_etudeMainResult.IsPointEffectTotal && !m_etudeMainResult.IsPointEffectHave)
            yield break;
        total.Stop();
        have.Stop();
        panel.SetPointTotal();
        panel.SetPointHave();
    }

    private IEnumerator UntilTapOr(Func<bool> isOver)
    {
        m_tapAreaAction = () => m_tapAreaAction = null;
        yield return Wait.Until(() => m_tapAreaAction is null || isOver());
        m_tapAreaAction = null;
    }

    // A stop action goes with its step. Later it would bring that step's last frame back.

    private IEnumerator UnlessTapped(object step, Action stop)
    {
        if (m_tapSkipFlag)
            yield break;
        m_tapSkipStopAction = stop;
        yield return step;
        m_tapSkipStopAction = null;
    }

    private IEnumerator UnlessSkipped(IEnumerator step, Action stop)
    {
        if (m_buttonSkipFlag)
            yield break;
        m_buttonSkipStopAction = stop;
        yield return step;
        m_buttonSkipStopAction = null;
    }

    private void SkipByTap()
    {
        (var stop, m_tapSkipStopAction, m_tapSkipFlag) = (m_tapSkipStopAction, null, true);
        stop?.Invoke();
    }

    private void SkipAll()
    {
        SkipByTap();
        (var stop, m_buttonSkipStopAction, m_buttonSkipFlag) = (m_buttonSkipStopAction, null, true);
        stop?.Invoke();
    }

    private void SinkMusic(Func<bool> isSkipped) =>
        Run(changeVolumeMinus(Inner.m_appCueSheetVolume, Inner.m_appCueSheetVolume * UnderAnAct, VolumeUnless(isSkipped)));

    private void RaiseMusic(Func<bool> isSkipped) =>
        Run(changeVolumeAdd(Inner.m_appCueSheetVolume * UnderAnAct, Inner.m_appCueSheetVolume, VolumeUnless(isSkipped)));

    private Action<float> VolumeUnless(Func<bool> isSkipped) => volume =>
    {
        if (!isSkipped())
            SetVolume(volume);
    };

    private void SetVolume(float volume) => Inner.m_appCueSheet?.volume(volume);

    public sealed class InnerEtudeMainManager
    {
        public int m_programId, m_cardIdLead;
        public int? m_eventPointNameId, m_unitNameId;
        public string m_imgBgpath = "";
        public ItemEventInfoRootObject? m_eventReward;
        public List<AppSceneDigestMain.ItemInfo>? m_getFirstItemList;
        public required DigestData.GuestInfo m_guestInfo;
        public required ActAftermath m_aftermath;
        public AppCueSheet? m_appCueSheetSe, m_appCueSheet;
        public string m_appCueName = "";
        public float m_appCueSheetVolume; // the player's option, to which the music comes back
        public bool m_tippingFlag;
        public required EtudeChanceManager m_etudeChanceManager;
        public AppCueSheet? m_appCueSheetEtudeChance;
    }
}
