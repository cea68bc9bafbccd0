namespace K7.Game;

/// <summary>Hearts that rise above a small figure. Their motion lets them stop after a moment.</summary>
public sealed class EtudeEffHeart : MonoAutoHierarchy
{
    [Part] private Animator? m_animator;

    /// <summary>Takes the motion away, so that they keep rising.</summary>
    public void EmptyAnimator() => m_animator?.MotionSet = null;
}
