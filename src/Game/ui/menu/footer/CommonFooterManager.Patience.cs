using K7.Engine.Input;

namespace K7.Game;

public sealed partial class CommonFooterManager
{
    /// <summary>After so many seconds nobody waits any more for what they have tapped.</summary>
    private const float Patience = 3;

    private readonly List<BoxCollider> m_touched = [];

    /// <summary>
    /// The button that was tapped while a screen came or went. The bar stays bright meanwhile, so the tap counts as soon as it can.
    /// </summary>
    private (Button Button, Vector2 At, float Until)? m_kept;

    protected override void Wake() => InputRouter.Current.Everywhere.Pressed += Keep;

    protected override void Destroyed() => InputRouter.CurrentOrNone?.Everywhere.Pressed -= Keep;

    protected override void Tick()
    {
        if (m_kept is not var (button, at, until) || IsBlocked())
            return;
        m_kept = null;
        // It may have led here already, and something else may lie above it now.
        if (AppTime.time > until || CurrentState == CurrentFooter.Off || button == m_currentOnButton
            || InputRouter.Current.TopmostAt(at) != button.col)
            return;
        AppBasicCueSheet.ClickPlay();
        Tap(button);
    }

    private static bool IsBlocked() => AppSceneManager.IsChanging || AppUICollider.IsOn || AppScreenCollider.IsOn;

    private void Keep(SceneObject touched, bool pressed)
    {
        if (!pressed)
            return;
        m_kept = null;
        if (CurrentState == CurrentFooter.Off || !SysUser.TutorialClear || !IsBlocked())
            return;
        var router = InputRouter.Current;
        router.AllAt(router.Position, m_touched);
        if (Array.Find(m_button, button => button.col is { } area && m_touched.Contains(area)) is { } button)
            m_kept = (button, router.Position, AppTime.time + Patience);
    }
}
