namespace K7.Game;

/// <summary>Left alone for five or seven seconds, a worker shows off, nods off, and wakes with a start.</summary>
public sealed class MotionWait
{
    private static readonly MotionTimeRate[] m_timeRateList = [new(50, 5), new(50, 7)];

    private readonly ArbeitMapMainCharactorMotion m_motion;
    private readonly MotionAct[] m_act;
    private float m_currentTime;
    private float m_waitTime;

    /// <summary>The step that is being acted, or -1 in the pause before.</summary>
    private int m_step = -1;

    public MotionWait(ArbeitMapMainCharactorMotion motion, Dictionary<string, EmoIconScript> icons)
    {
        m_motion = motion;
        m_act = [new(icons["Emo07"], "Emo07_In", 2), new(icons["Emo12"], "Emo12_In", 10), new(null, "", 2.34f)];
        Reset();
    }

    private sealed record MotionTimeRate(int rate, float waitTime);

    private sealed record MotionAct(EmoIconScript? emoScript, string animeEmo, float finishEmoTime);

    public bool IsStop { get; private set; }

    public void TimeUpdate(float delta)
    {
        if (IsStop || (m_currentTime += delta) < (m_step < 0 ? m_waitTime : m_act[m_step].finishEmoTime))
            return;
        if (m_step < 0)
        {
            // The motions of the later steps follow by themselves.
            m_motion.Walk.Play("Act_601_Arbeit_A_001", 0, 0, null);
            m_motion.Face.Play("Face_Arbeit_A_1", 0, 0, null);
        }
        if (m_step < m_act.Length - 1)
        {
            Begin(m_step + 1);
            return;
        }
        m_motion.Wait();
        Reset();
    }

    public void Stop()
    {
        if (m_step >= 0)
            m_motion.Face.Play(ArbeitMapMainCharactorMotion.FaceState, 0, 0, null);
        Begin(-1);
        IsStop = true;
    }

    public void Reset()
    {
        Stop();
        (IsStop, m_waitTime) = (false, lotteryTime());
    }

    /// <summary>Written out, since a town at rest must not allocate.</summary>
    private static float lotteryTime()
    {
        var (first, second) = (m_timeRateList[0], m_timeRateList[1]);
        return (AppRandom.Shared.Next(1, first.rate + second.rate) <= first.rate ? first : second).waitTime;
    }

    private void Begin(int step)
    {
        if (m_step >= 0)
            m_act[m_step].emoScript?.Object.SetActive(false);
        (m_step, m_currentTime) = (step, 0);
        if (step < 0 || m_act[step].emoScript is not { } icon)
            return;
        icon.Object.SetActive(true);
        icon.ctrlFukiBaseAnimator?.Play(m_act[step].animeEmo);
    }
}
