using K7.Engine.Graphics;

namespace TovarLib;

/// <summary>
/// Fades the widget beside it, which covers the screen, in or out over a number of frames. It is off when nothing covers.
/// </summary>
public sealed class Fade : Component
{
    private Widget m_guiTexture = null!;
    private Color m_color = Color.Black;
    private float m_addAlphaPerFrame;
    private Action? m_onFinished;

    public enum enFade
    {
        None,

        /// <summary>The screen comes out from under the colour.</summary>
        In,

        /// <summary>The colour covers the screen.</summary>
        Out,
    }

    public enFade FadeState { get; private set; }

    public void FadeIn(int frames) => Start(enFade.In, frames);

    public void FadeIn(int frames, Action? onFinished)
    {
        SetFinished(onFinished);
        FadeIn(frames);
    }

    public void FadeIn(int frames, object? arg, Action<object?> onFinished) => FadeIn(frames, () => onFinished(arg));

    public void FadeOut(int frames) => Start(enFade.Out, frames);

    public void FadeOut(int frames, Action? onFinished)
    {
        SetFinished(onFinished);
        FadeOut(frames);
    }

    public void FadeOut(int frames, object? arg, Action<object?> onFinished) => FadeOut(frames, () => onFinished(arg));

    public void SetFinished(Action? onFinished) => m_onFinished = onFinished;

    public void SetFinished(object? arg, Action<object?> onFinished) => SetFinished(() => onFinished(arg));

    public void SetBlack() => m_color = Color.Black;

    public void SetWhite() => m_color = Color.White;

    protected override void Wake()
    {
        m_guiTexture = GetComponent<Widget>() ?? Object.AddComponent<Widget>();
        m_guiTexture.Color = Color.Transparent;
    }

    protected override void Tick()
    {
        if (FadeState == enFade.None)
            return;
        var (step, end) = FadeState == enFade.Out ? (m_addAlphaPerFrame, 1f) : (-m_addAlphaPerFrame, 0f);
        var alpha = Math.Clamp(m_guiTexture.Alpha + step, 0, 1);
        m_guiTexture.Color = m_color.WithAlpha(alpha);
        // Sums of a third or a seventh miss the end by a hair.
        if (Math.Abs(alpha - end) > 1e-4f)
            return;
        m_guiTexture.Color = m_color.WithAlpha(end);
        m_guiTexture.Enabled = FadeState == enFade.Out;
        FadeState = enFade.None;
        var onFinished = m_onFinished;
        m_onFinished = null;
        onFinished?.Invoke();
    }

    private void Start(enFade fade, int frames)
    {
        FadeState = fade;
        m_addAlphaPerFrame = 1f / Math.Max(frames, 1);
        m_guiTexture.Alpha = fade == enFade.In ? 1 : 0;
        m_guiTexture.Enabled = true;
    }
}
