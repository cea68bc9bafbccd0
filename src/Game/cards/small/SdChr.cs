namespace K7.Game;

/// <summary>
/// A member or anybody else of the troupe: looks around, answers a touch each time in another way, and falls asleep when nobody
/// cares.
/// </summary>
internal sealed class SdChr : SdChrBase
{
    private readonly SdActPlayer m_actWait;
    private readonly SdActPlayer m_actEmotion;
    private readonly SdActPlayer m_actSleep;
    private readonly CardDetailSdChrDataSet m_data;
    private int m_countToSleep;
    private bool m_isWaiting;

    public SdChr(SceneObject parent, string tagName) : base(SysPath.SdChr.Prefab.SdChr, parent, tagName)
    {
        // The acts of the card detail come with a template of their own.
        var acts = AppResourceManager.Load<SceneObject>(SysPath.SdChr.Anime.SdChr, tagName)?.GetComponent<Animator>();
        if (acts is not null && Figure.ctrlActAnimator is { } animator)
            animator.MotionSet = acts.MotionSet;
        m_data = AppResourceManager.Load<CardDetailSdChrDataSet>(SysPath.SdChr.Asset.CardDetailSdChr, tagName) ?? new();
        var emotions = new SdEmotions(Figure.linkEmoObj ?? Figure.Object, tagName);
        m_actWait = new SdActPlayer(m_data.actWait, Figure, emotions, AnimeWait);
        m_actEmotion = new SdActPlayer(m_data.actEmotion, Figure, emotions, AnimeWait);
        m_actSleep = new SdActPlayer(m_data.actSleep, Figure, emotions, AnimeWait);
    }

    public override void AnimeWait()
    {
        m_countToSleep = AppRandom.Shared.Next(m_data.waitCountMin, Math.Max(m_data.waitCountMin + 1, m_data.waitCountMax));
        m_isWaiting = true;
        m_actWait.Start();
    }

    public override void TimeUpdate()
    {
        if (!m_isWaiting || m_actWait.Rounds < m_countToSleep)
            return;
        m_isWaiting = false;
        m_actSleep.Start();
    }

    public override void TouchAction()
    {
        m_isWaiting = false;
        m_actEmotion.Start();
    }

    public override void AnimeStop()
    {
        m_isWaiting = false;
        m_actEmotion.Stop();
        m_actSleep.Stop();
    }
}
