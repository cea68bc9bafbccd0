namespace K7.Game;

/// <summary>
/// The title, and below it texts that take turns: each slides in, rests for as long as it takes to read, and goes out to
/// the left. It moves in steps of equal time.
/// </summary>
public sealed class TitleBarText : Component
{
    private const float ScrollSpeed = 2;
    private const float SlideSpeed = 20;
    private const float MarginWidth = 50;
    private const float RestSeconds = 3;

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
    }

    private float X
    {
        get => m_labelInfo.Object.LocalPosition.X;
        set => m_labelInfo.Object.LocalPosition = m_labelInfo.Object.LocalPosition with { X = value };
    }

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
        m_speed = SlideSpeed;
        m_infoState = InfoState.Slide;
        X -= 5000; // as if a text had just gone out: the next step brings the first one in
    }

    public void OnFixedUpdate()
    {
        if (m_infoState == InfoState.Stop)
        {
            m_waitTime += AppTime.fixedDeltaTime;
            if (m_waitTime <= RestSeconds)
                return;
            m_waitTime = 0;
            m_speed = ScrollSpeed;
            m_infoState = InfoState.Scroll;
        }
        else if (X + m_labelInfo.PrintedSize.X + MarginWidth < m_initPos)
        {
            m_labelInfo.TakeTurn(m_infoArray[m_ListNum]);
            m_ListNum = (m_ListNum + 1) % m_infoArray.Count;
            m_speed = SlideSpeed;
            m_infoState = InfoState.Slide;
            X = -m_initPos - m_speed;
        }
        else if (m_infoState == InfoState.Slide && X < m_initPos + m_speed)
        {
            X = m_initPos;
            m_infoState = InfoState.Stop;
        }
        else
        {
            X -= m_speed;
        }
    }
}
