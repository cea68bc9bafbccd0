namespace K7.Game;

/// <summary>Plays a state of its object's animator at once, or as soon as the object is shown.</summary>
public sealed class FooterAnimation : Component
{
    private string? state;

    public Animator? Animator { get; private set; }

    /// <summary>The one on the object, made when the object has an animator; nothing otherwise.</summary>
    public static FooterAnimation? Get(SceneObject? target)
    {
        if (!Alive(target))
            return null;
        return target.GetComponent<FooterAnimation>() ?? Get(target.GetComponent<Animator>());
    }

    public static FooterAnimation? Get(Animator? animator)
    {
        if (!Alive(animator))
            return null;
        var found = animator.Object.GetOrAddComponent<FooterAnimation>();
        found.Animator ??= animator;
        return found;
    }

    public void Play(string stateName) => Animator.OrNone()?.Play(stateName);

    /// <summary>Keeps the state for the next time that the object is shown.</summary>
    public void PlayReserve(string stateName) => state = stateName;

    protected override void Shown()
    {
        if (state is not null)
            Play(state);
    }
}
