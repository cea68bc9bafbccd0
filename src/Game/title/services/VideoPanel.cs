namespace K7.Game;

/// <summary>A rewarded video over the whole screen, with the seconds that are left and a button to leave early.</summary>
public sealed class VideoPanel : Component, ICoversScreen
{
    [Authored] private float m_seconds = 5;
    [Authored] private Label m_countdown = null!;
    [Authored] private Sprite m_progress = null!;
    [Authored] private CommonButton m_close = null!;
    private Action<bool>? m_ended;
    private float m_played;
    private int m_shownSeconds;

    bool ICoversScreen.IsShown => true;

    /// <param name="ended">Hears once whether the video was watched to its end.</param>
    public void Play(Action clicked, Action<bool> ended)
    {
        m_ended = ended;
        m_close.SetDelegate(_ => End(false));
        Object.OnSilentTap(clicked);
    }

    protected override void Tick()
    {
        m_played += AppTime.deltaTime;
        m_progress.FillAmount = m_played / m_seconds;
        var left = (int)MathF.Ceiling(m_seconds - m_played);
        if (left <= 0)
            End(true);
        else if (left != m_shownSeconds)
            m_countdown.Text = SysString.Format("Your reward in {0}", m_shownSeconds = left);
    }

    private void End(bool isWatched)
    {
        var ended = m_ended;
        m_ended = null;
        ended?.Invoke(isWatched);
    }
}
