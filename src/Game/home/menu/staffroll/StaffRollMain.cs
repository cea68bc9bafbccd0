namespace K7.Game;

/// <summary>
/// Base of the rolls of credits. A title page rises and waits, the names pass, and a closing motion plays out the music. All of
/// it goes by the music's time, so it stands while that does. A tap or the back key offers to skip, and at the end leads on.
/// </summary>
public abstract class StaffRollMain : MonoAutoHierarchy
{
    /// <summary>Seconds that the names take when there is no music to tell.</summary>
    private const float SilentScrollTime = 60;

    private readonly Procedure m_proc = new();

    [Authored] private SceneObject m_ctrlAll = null!;
    [Authored] private ScrollData m_data = null!;
    [Authored] private LastData m_last = null!;
    private StaffRollDialogManager m_dialogManager = null!;
    private StaffRollMusic m_bgmManager = null!;
    private Action? m_onPressUpFunc;
    private float m_titleScrollTime;
    private float m_aidleTime;
    private float m_periodTime;
    private float m_defaultY;
    private float m_dispHeigt;

    /// <summary>Seconds of music since the start.</summary>
    public float TotalTime { get; private set; }

    public float IntroTime { get; private set; }

    public float MusicTime { get; private set; }

    protected ScrollData Data => m_data;

    protected LastData Last => m_last;

    private float ScrollTime => MusicTime - IntroTime - m_aidleTime;

    public void onAwake()
    {
        init();
        create();
        setting(AppSceneStaffRoll.Instance!.LoadAsset());
        m_defaultY = m_ctrlAll.LocalPosition.Y;
        MoveTo(-m_dispHeigt);
    }

    public void onStart()
    {
        m_bgmManager.Play();
        m_onPressUpFunc = TapSkipEvent;
        TouchManager.Instance!.OnPress += onPress;
        AppAndroidBackManager.SetDelegate(() => m_onPressUpFunc?.Invoke());
        m_proc.Func = UpdateIntro;
    }

    public virtual void nextScene()
    {
        m_bgmManager.Stop();
        AppSceneStaffRoll.Instance!.Leave();
    }

    protected virtual void init()
    {
        m_dialogManager = new StaffRollDialogManager();
        m_dispHeigt =
            AppView.IsAspectOver ? AppView.DefaultScreenY : AppView.DefaultScreenX * AppView.heightFull / AppView.widthFull;
    }

    protected virtual void setting(StaffRollDataScriptableObject asset)
    {
        foreach (var (label, credit) in Data.subTarget.GetComponentsInChildren<Label>(includeInactive: true).Zip(asset.labelList))
            label.Text = credit.body;
        var music = asset.bgmList.FirstOrDefault() ?? new();
        m_bgmManager = new StaffRollMusic(music);
        (m_titleScrollTime, IntroTime, m_aidleTime) = (music.titleScrollTime, music.introTime, music.aidleTime);
        MusicTime = m_bgmManager.Length > IntroTime + m_aidleTime
            ? m_bgmManager.Length
            : IntroTime + SilentScrollTime + m_aidleTime;
    }

    protected virtual void prevUpdate()
    {
    }

    protected virtual void lateUpdate()
    {
    }

    protected override void Tick()
    {
        prevUpdate();
        m_proc.Update();
        lateUpdate();
    }

    protected override void Paused(bool paused)
    {
        if (m_onPressUpFunc is null)
            return;
        m_bgmManager.Pause();
        if (!paused)
            AskToSkip();
    }

    // The music has no other owner, however the roll comes to its end.
    protected override void Destroyed()
    {
        m_bgmManager?.Stop();
        TouchManager.Instance?.OnPress -= onPress;
    }

    protected virtual void create() => m_dialogManager.CreateSkipDialog(
        SysString.GetCommon(FixedStringAppStringCmn.ID.Skip_Confirm),
        SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_Staffroll_Text01), SysString.OK, SysString.Cancel,
        ok: () =>
        {
            AppUICollider.UntilNextScreen(this);
            nextScene();
        },
        cancel: () =>
        {
            Object.Pace = null;
            m_bgmManager.Resume();
            m_onPressUpFunc = TapSkipEvent;
        });

    // The phases -------------------------------------------------------------------------------------------------------------

    private void UpdateIntro()
    {
        setTime();
        MoveTo((Math.Min(m_periodTime / m_titleScrollTime, 1) - 1) * m_dispHeigt);
        if (m_periodTime >= m_titleScrollTime)
            m_proc.Func = UpdateIntroEndWait;
    }

    private void UpdateIntroEndWait()
    {
        setTime();
        if (m_periodTime < IntroTime)
            return;
        m_periodTime = 0;
        m_proc.Func = UpdateScroll;
    }

    private void UpdateScroll()
    {
        setTime();
        MoveTo(Math.Min(m_periodTime / ScrollTime, 1) * Data.GetWidgetLength());
        if (m_periodTime > ScrollTime)
            UpdateScrollEnd();
    }

    private void UpdateScrollEnd()
    {
        (m_proc.Func, m_onPressUpFunc) = (null, null);
        Last.Finish(() => m_onPressUpFunc = TapEndEvent);
    }

    private void setTime()
    {
        var step = m_bgmManager.Step();
        TotalTime += step;
        m_periodTime += step;
    }

    private void MoveTo(float offset) => m_ctrlAll.LocalPosition = m_ctrlAll.LocalPosition with { Y = m_defaultY + offset };

    // Taps -------------------------------------------------------------------------------------------------------------------

    private void onPress(TouchManager.TouchData data, SceneObject target, bool pressed)
    {
        if (!pressed)
            m_onPressUpFunc?.Invoke();
    }

    private void TapSkipEvent()
    {
        AppBasicCueSheet.ClickPlay();
        m_bgmManager.Pause();
        AskToSkip();
    }

    private void TapEndEvent()
    {
        m_onPressUpFunc = null;
        AppBasicCueSheet.ClickPlay();
        nextScene();
    }

    /// <summary>The figures hold still, too, or they would be ahead of their names afterwards.</summary>
    private void AskToSkip()
    {
        m_onPressUpFunc = null;
        Object.Pace = 0;
        m_dialogManager.SkipIn(null);
    }

    /// <summary>Where the names begin, and below that the point that ends in the middle of the screen.</summary>
    [Authored]
    protected sealed class ScrollData
    {
        public SceneObject subTarget = null!;
        public SceneObject endTarget = null!;

        public float GetWidgetLength() => -subTarget.LocalPosition.Y - endTarget.LocalPosition.Y;
    }

    [Authored]
    protected sealed class LastData
    {
        public Animator animator = null!;

        public void Finish(Action finished) => animator.Move("In", finished);
    }
}
