namespace K7.Game;

/// <summary>
/// Mixes tween clips by their weights; what they leave of the whole is the object's own value. Where no clip counts, the
/// object stays at the end of the last one that is over.
/// </summary>
public abstract class TweenMixerBehaviour : CustomBaseMixerBehaviour
{
    public override void ProcessFrame(Playable playable, SceneObject? bound)
    {
        base.ProcessFrame(playable, bound);
        if (bound is null)
            return;
        var (blend, sum) = (Vector4.Zero, 0f);
        CustomTweenBehaviour? finished = null;
        foreach (var input in playable.Inputs)
        {
            var tween = (CustomTweenBehaviour)input.Behaviour!;
            if (director.Time > tween.clip.End)
                finished = tween;
            if (input.Weight == 0)
                continue;
            blend += input.Weight * toMix(tween.GetValue(input.Time, input.Duration), blend);
            sum += input.Weight;
        }
        if (sum != 0)
            write(bound, blend + (1 - sum) * read(bound));
        else
            finished?.Apply(bound, finished.to);
    }

    /// <summary>A clip's value in the form in which values are added up.</summary>
    protected virtual Vector4 toMix(Vector3 value, Vector4 blend) => new(value, 0);

    protected abstract Vector4 read(SceneObject target);

    protected abstract void write(SceneObject target, Vector4 value);
}
