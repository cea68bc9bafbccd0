/*
 * Plays a sign's "InOut" and "Off" states, by way of the engine's shared animation manager except
 * in Stop, which also orders the animator itself, while Init and SetPosition place and mirror it.
 */
namespace K7.Game;

/// <summary>The sign of a feeling beside a figure's head.</summary>
public sealed class StoryEmoMain : Component
{
    private const int No_Note = 4;
    private const float PosY_Note = -25;

    [Authored] public Animator animator = null!;
    [Authored] public SceneObject crlPos = null!;

    /// <summary>
    /// Resting in "Off" counts as not playing, even if the animator itself is still running.
    /// </summary>
    public bool IsPlay => AnimatorHelper.Get(animator) is { IsPlay: true } && animator.CurrentName != "Off";

    private static StoryAnimationManager Animations => StoryEngine.Instance!.animationManager;

    public void Init(int number)
    {
        if (number == No_Note && AppView.IsAspectOver)
            Object.LocalPosition = new Vector3(0, PosY_Note, 0);
    }

    /// <param name="isRight">Mirrors it to the other side of the head.</param>
    /// <param name="isReverse">Mirrors what it shows.</param>
    public void SetPosition(bool isRight, bool isReverse)
    {
        // Sets x to 1 or -1 outright instead of flipping it, so repeated calls with the same
        // values change nothing.
        Object.LocalScale = Object.LocalScale with { X = isRight ? -1 : 1 };
        crlPos.LocalScale = crlPos.LocalScale with { X = isReverse ? -1 : 1 };
    }

    public void Play(string waitType, Action? onFinish) => Animations.Play(waitType, animator, "InOut", onFinish);

    public void Off() => Animations.Play(StorySetting.WaitType.Wait, animator, "Off", null);

    public void Stop()
    {
        Animations.Stop(animator);
        animator.Play("Off");
    }
}
