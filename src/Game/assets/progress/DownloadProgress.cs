namespace K7.Game;

/// <summary>
/// Base of the two displays of a download: a row for the file at hand, one for all of them, and the speed in five steps.
/// The first progress that it is told shows it.
/// </summary>
public abstract class DownloadProgress : Component
{
    private static readonly PerGame<bool> s_parcentFlag = new();
    private static readonly PerGame<int> s_maxMFCout = new();
    private static readonly PerGame<long> s_maxMFSize = new();

    [Authored] private DownloadProgressRow? m_progressNow;
    [Authored] private DownloadProgressRow? m_progressAll;
    [Authored] private Sprite[] m_speed = [];

    private SmartPointerObject? m_pointer;

    /// <summary>Whether the player fetches everything there is. The displays then count files.</summary>
    public static bool ParcentFlag { get => s_parcentFlag.Value; set => s_parcentFlag.Value = value; }

    /// <summary>How many files everything is.</summary>
    public static int maxMFCout { get => s_maxMFCout.Value; set => s_maxMFCout.Value = value; }

    /// <summary>How many bytes everything is.</summary>
    public static long maxMFSize { get => s_maxMFSize.Value; set => s_maxMFSize.Value = value; }

    public bool IsOn => m_pointer is { IsOn: true };

    protected Procedure m_proc { get; } = new();

    /// <param name="speed">From 0 to 5.</param>
    public void SetProgress(in AppAssetOrder.Info info, int speed)
    {
        Show();
        m_progressNow?.SetShare(info.nowProgress);
        m_progressAll?.SetShare(info.totalProgress);
        if (ParcentFlag)
        {
            m_progressAll?.SetCount(info.finishCount, maxMFCout, maxMFSize);
        }
        else
        {
            m_progressNow?.SetTitle(FixedStringAppStringCmn.ID.Dl_Text01);
            m_progressAll?.SetCount(info.finishCount, info.totalCount, info.totalSizeMax);
        }
        for (var i = 0; i < m_speed.Length; i++)
            m_speed[i].SpriteName = i < speed ? "Sakura_1" : "Sakura_0";
    }

    public void Off()
    {
        if (!IsOn)
            return;
        m_pointer!.Off();
        off();
    }

    /// <summary>The same for the check of what was downloaded, which has no speed and whose sizes don't show.</summary>
    public void SetProgress(
        float nowProgress, long nowSizeMax, float totalProgress, long totalSizeMax, int finishCount, int totalCount)
    {
        m_progressNow?.SetShare(nowProgress);
        m_progressAll?.SetShare(totalProgress);
        if (ParcentFlag)
        {
            m_progressAll?.SetCount(finishCount, maxMFCout, maxMFSize);
            return;
        }
        m_progressNow?.SetTitle(FixedStringAppStringCmn.ID.Dl_Text03);
        m_progressAll?.SetCount(finishCount, totalCount, 0);
    }

    protected void Show()
    {
        if (IsOn)
            return;
        (m_pointer ??= Object.GetOrAddComponent<SmartPointerObject>()).On();
        m_progressNow?.SetShare(0);
        m_progressAll?.SetShare(0);
        m_progressAll?.SetCount(0, 0, 0);
        on();
        AppDownloadProgress.Instance?.ResetSpeed();
    }

    /// <summary>The display was shown.</summary>
    protected virtual void on()
    {
    }

    /// <summary>The display was hidden.</summary>
    protected virtual void off()
    {
    }

    protected override void Tick() => m_proc.Update();
}
