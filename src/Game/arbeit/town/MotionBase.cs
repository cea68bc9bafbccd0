using System.Collections;

namespace K7.Game;

/// <summary>One animator of a worker: body, face or the way it looks.</summary>
/// <param name="mono">Runs what waits for the end of a motion.</param>
public sealed class MotionBase(Animator animator, Component mono)
{
    public double NormalizedTime => animator.NormalizedTime;

    public void Play(string? state, double time, float blend, Action? result) => anim(state, time, blend, result);

    public void anim(string? state, double time, float blend, Action? result) => anim(animator, state, time, blend, result);

    /// <param name="state">Nothing leaves things as they are.</param>
    /// <param name="blend">The seconds of the cross-fade; 0 jumps.</param>
    public void anim(Animator animator, string? state, double time, float blend, Action? result)
    {
        if (state is not null)
            animator.Play(state, time, blend);
        if (result is not null)
            mono.Run(AwaitEnd(animator, result));
    }

    /// <summary>Plays so that the waiting can be called off, as by <see cref="Stop"/>. Until then it refuses others.</summary>
    public void animHelper(Animator animator, string state, float time, Action? result)
    {
        var helper = AnimatorHelper.Get(animator)!;
        if (time >= 1)
            helper.Stop();
        helper.Play(state, time, _ => result?.Invoke());
    }

    /// <summary>Plays in place of what plays, and can be called off.</summary>
    public void Speak(string state, Action? result)
    {
        Stop();
        animHelper(animator, state, 0, result);
    }

    /// <summary>Nobody waits any more; the figure goes on breathing.</summary>
    public void Stop()
    {
        AnimatorHelper.Get(animator)!.Stop();
        animator.Weight = 1;
    }

    private static IEnumerator AwaitEnd(Animator animator, Action result)
    {
        yield return Wait.Until(() => !animator.IsAlive || animator.NormalizedTime >= 1);
        result();
    }
}
