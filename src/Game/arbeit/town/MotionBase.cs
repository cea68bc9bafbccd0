using System.Collections;

namespace K7.Game;

/// <summary>One animator of a worker: body, face or the way it looks.</summary>
/// <param name="mono">Runs what waits for the end of a motion.</param>
public sealed class MotionBase(Animator anim, Component mono)
{
    public double NormalizedTime => anim.NormalizedTime;

    /// <param name="state">Nothing leaves things as they are.</param>
    /// <param name="blend">The seconds of the cross-fade; 0 jumps.</param>
    public void Play(string? state, double time, float blend, Action? result)
    {
        if (state is not null)
            anim.Play(state, time, blend);
        if (result is not null)
            mono.Run(AwaitEnd(result));
    }

    /// <summary>Plays so that <see cref="Stop"/> can call the waiting off.</summary>
    public void animHelper(string state, float time, Action? result)
    {
        Stop();
        AnimatorHelper.Get(anim)!.Play(state, time, _ => result?.Invoke());
    }

    /// <summary>Nobody waits any more; the figure goes on breathing.</summary>
    public void Stop()
    {
        AnimatorHelper.Get(anim)!.Stop();
        anim.Weight = 1;
    }

    private IEnumerator AwaitEnd(Action result)
    {
        yield return Wait.Until(() => !anim.IsAlive || anim.NormalizedTime >= 1);
        result();
    }
}
