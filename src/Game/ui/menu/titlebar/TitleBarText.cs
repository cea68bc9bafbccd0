namespace K7.Game;

/// <summary>
/// The title, and below it texts that take turns. Each rests for as long as it takes to read. One that fits then fades into the
/// next, or stays if there is none; one that is longer than the bar runs out to the left, and the next slides in after it.
/// They move in steps of equal time.
/// </summary>
public sealed class TitleBarText : Component
{
    private const float ScrollSpeed = 2;
    private const float SlideSpeed = 20;
    private const float MarginWidth = 50;
    private const float RestSeconds = 3;
    private const float FadeSeconds = 0.25f;

    private readonly List<string> m_infoArray = [];
    [Authored] private Label m_labelTitle = null!;
    [Authored] private Label m_labelInfo = null!;
    [Authored] private SceneObject? m_infoBase;
    private float m_initPos;
    private float m_speed;
    private InfoState m_infoState;
    private int m_ListNum;
    private float m_waitTime;

    private enum InfoState
    {
        Slide,
        Scroll,
        Stop,
        FadeOut,
        FadeIn,
    }

    private float X
    {
        get => m_labelInfo.Object.LocalPosition.X;
        set => m_labelInfo.Object.LocalPosition = m_labelInfo.Object.LocalPosition with { X = value };
    }

    private bool Fits => m_labelInfo.PrintedSize.X < -2 * m_initPos;

    public void Init()
    {
        m_initPos = X;
        m_labelTitle.Text = m_labelInfo.Text = "";
    }

    public void SetText(string? titleText, string? infoText_1, string? infoText_2, string? infoText_3)
    {
        m_ListNum = 0;
        m_waitTime = 0;
        m_infoArray.Clear();
        foreach (var text in (ReadOnlySpan<string?>)[infoText_1, infoText_2, infoText_3])
            if (text is not null)
                m_infoArray.Add(text);
        if (m_infoArray.Count == 0)
            m_infoArray.Add("");
        m_infoBase?.SetActive(m_infoArray.Exists(text => text != ""));
        m_labelTitle.Text = titleText ?? "";
        m_labelInfo.Text = m_infoArray[0];
        m_labelInfo.Alpha = 1;
        X = m_initPos;
        m_infoState = InfoState.Stop;
        m_ListNum = 1 % m_infoArray.Count;
    }

    public void OnFixedUpdate()
    {
        switch (m_infoState)
        {
            case InfoState.Stop:
                m_waitTime += AppTime.fixedDeltaTime;
                if (m_waitTime <= RestSeconds || m_infoArray.Count == 1 && Fits)
                    return;
                m_waitTime = 0;
                m_speed = ScrollSpeed;
                m_infoState = Fits ? InfoState.FadeOut : InfoState.Scroll;
                break;
            case InfoState.FadeOut:
                if (FadeTo(0))
                    ShowNext(m_initPos, InfoState.FadeIn);
                break;
            case InfoState.FadeIn:
                if (FadeTo(1))
                    m_infoState = InfoState.Stop;
                break;
            case var _ when X + m_labelInfo.PrintedSize.X + MarginWidth < m_initPos:
                m_speed = SlideSpeed;
                ShowNext(-m_initPos - m_speed, InfoState.Slide);
                break;
            case InfoState.Slide when X < m_initPos + m_speed:
                X = m_initPos;
                m_infoState = InfoState.Stop;
                break;
            default:
                X -= m_speed;
                break;
        }
    }

    private void ShowNext(float x, InfoState state)
    {
        m_labelInfo.TakeTurn(m_infoArray[m_ListNum]);
        m_ListNum = (m_ListNum + 1) % m_infoArray.Count;
        X = x;
        m_infoState = state;
    }

    /// <returns>Whether it is done.</returns>
    private bool FadeTo(float alpha)
    {
        var step = AppTime.fixedDeltaTime / FadeSeconds;
        m_labelInfo.Alpha = Math.Clamp(m_labelInfo.Alpha + (alpha == 0 ? -step : step), 0, 1);
        return m_labelInfo.Alpha == alpha;
    }
}
