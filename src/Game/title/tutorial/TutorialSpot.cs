namespace K7.Game;

/// <summary>The shining frame around what the tutorial shows.</summary>
public sealed class TutorialSpot : TutorialAnimator
{
    public const string ScaleXY_Off = "ScaleXY_Off";
    public const string ScaleXY_Loop = "ScaleXY_Loop";

    /// <summary>The frame's picture reaches this far beyond what it frames, on both sides together.</summary>
    private const float Halo = 32;

    [Authored] private Animator m_animeCursor = null!;
    [Authored] private Animator m_animScaleLoop = null!;
    [Authored] private Widget m_frame = null!;

    /// <param name="at">The target's middle, from the spot's anchor.</param>
    public void Aim(Vector2 at, Vector2 size)
    {
        Object.LocalPosition = new(at, 0);
        m_frame.Size = size + new Vector2(Halo);
    }

    public void Play(string stateName) => m_animeCursor.Play(stateName);

    public void PlayScaleLoop(bool isLoop) => m_animScaleLoop.Play(isLoop ? ScaleXY_Loop : ScaleXY_Off);
}
