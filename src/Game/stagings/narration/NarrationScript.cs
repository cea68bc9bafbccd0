namespace K7.Game;

/// <summary>The narrator's panel. It comes in when its label gets a text, and goes when that is emptied.</summary>
public sealed class NarrationScript : Component
{
    [Authored] public Animator? ctrlNarrationAnimator;
    [Authored] public TextAnimation? NarrationLabelFxText;
    private bool m_hasText;

    public void Pause() => NarrationLabelFxText?.IsPaused = true;

    public void Resume() => NarrationLabelFxText?.IsPaused = false;

    public void PlayAnimation() => NarrationLabelFxText?.Play();

    public void ResetAnimation() => NarrationLabelFxText?.Rewind();

    public void UpdateAnimation(float seconds) => NarrationLabelFxText?.Step(seconds);

    protected override void LateTick()
    {
        if (m_hasText == NarrationLabelFxText is { Text.Length: > 0 })
            return;
        m_hasText = !m_hasText;
        ctrlNarrationAnimator?.Play(m_hasText ? "In" : "Out");
    }
}
