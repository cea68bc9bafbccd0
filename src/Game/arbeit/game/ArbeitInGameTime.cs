namespace K7.Game;

/// <summary>The clock of the tap game. It shows whole seconds, cut off, so a game of thirty ends after twenty-nine.</summary>
public sealed class ArbeitInGameTime(InGameDataMaster master)
{
    public const int CountDown = 5;

    public Action? CountDownStartEvent;

    private int m_countDown = CountDown;

    public float CurrentTime { get; private set; }

    public int RemainTime { get; private set; }

    /// <summary>For one update, each time that one of the last seconds begins.</summary>
    public bool IsCountDownMoment { get; private set; }

    public float GameTime => master.GetTime();

    public bool IsCountDownStart => RemainTime == CountDown;

    public bool IsCountDown => RemainTime <= CountDown;

    public bool IsEnd => RemainTime < 1;

    public void Init() => (RemainTime, m_countDown, CurrentTime, IsCountDownMoment) = (0, CountDown, 0, false);

    public void Update(float delta)
    {
        CurrentTime += delta;
        RemainTime = (int)(GameTime - CurrentTime);
        IsCountDownMoment = RemainTime == m_countDown;
        if (IsCountDownMoment)
            m_countDown = RemainTime - 1;
    }
}
