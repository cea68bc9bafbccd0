/*
 * Moves a widget's alpha between 0 and 1 over a given time. Fade stores the order and takes the
 * first step at once; Tick adds up the time and hands over to ForceEndFade when it is full.
 * ForceEndFade, which is also the way to cut a fade short, sets the last alpha, rests and calls
 * the callback.
 */
namespace K7.Game;

/// <summary>Fades one widget in or out. A new fade takes the place of the one that runs, whose end is then never told.</summary>
public sealed class StoryFadePlayer : Component
{
    public const float ALPHA_VIEW = 1, ALPHA_HIDE = 0;

    private Component? m_component;
    private float m_fadeTime;
    private float m_currentTime;
    private Action? onFinishFade;

    public StoryFadePlayer() => IsResting = true;

    public enum FadeType
    {
        FadeIn,
        FadeOut,
        None,
    }

    public string waitType { get; private set; } = "";

    public FadeType fadeType { get; private set; } = FadeType.None;

    public bool isPlaying => !IsResting && Object.ActiveInHierarchy;

    public static StoryFadePlayer Get(SceneObject target) => target.GetOrAddComponent<StoryFadePlayer>();

    public static void changeAlpha(Component? component, float alpha)
    {
        if (component is Widget widget)
            widget.Alpha = alpha;
    }

    public void Fade(string waitType, FadeType type, Component component, float fadeTime, Action? onFinish)
    {
        (this.waitType, fadeType, m_component, m_fadeTime, onFinishFade) = (waitType, type, component, fadeTime, onFinish);
        (m_currentTime, IsResting) = (0, false);
        // A fade time of 0 ends within this call, so onFinish can run before Fade returns.
        Tick();
    }

    public void SkipFade() => ForceEndFade();

    public void ForceEndFade()
    {
        if (IsResting)
            return;
        IsResting = true;
        // Must come before fadeType is cleared, since Apply treats None like a fade out.
        Apply(1);
        // Taken out and cleared before the call, so a callback may start a new fade here.
        var finish = onFinishFade;
        (fadeType, onFinishFade) = (FadeType.None, null);
        finish?.Invoke();
    }

    protected override void Tick()
    {
        m_currentTime += AppTime.deltaTime;
        if (m_currentTime >= m_fadeTime)
            ForceEndFade();
        else
            Apply(m_currentTime / m_fadeTime);
    }

    /// <summary>
    /// Half a second into a fade of 2, done is 0.25: alpha 0.25 fading in, 0.75 fading out.
    /// </summary>
    private void Apply(float done) =>
        changeAlpha(m_component, fadeType == FadeType.FadeIn
            ? float.Lerp(ALPHA_HIDE, ALPHA_VIEW, done)
            : float.Lerp(ALPHA_VIEW, ALPHA_HIDE, done));
}
