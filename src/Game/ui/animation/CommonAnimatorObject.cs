namespace K7.Game;

/// <summary>
/// Base of what comes in and goes out by the states In, Out, On and Off, and blocks touches meanwhile unless told
/// otherwise. A level of the blocker that a play has to give back is given back once: at its end, when another play takes
/// its place, or when the object is hidden.
/// </summary>
public class CommonAnimatorObject : MonoAutoHierarchy
{
    [Authored] protected Animator? m_anime;
    [Authored] protected string anim_in = "In";
    [Authored] protected string anim_out = "Out";
    [Authored] protected string anim_on = "On";
    [Authored] protected string anim_off = "Off";
    private AnimatorHelper? m_animeHelper;
    private Action? m_finishDel;
    private Vector3 m_defaultLocalScale;
    private bool m_colliderOff;

    public AnimatorHelper? Anime => m_animeHelper ??= AnimatorHelper.Get(m_anime);

    public override void Reset()
    {
        base.Reset();
        m_anime = GetComponent<Animator>();
        if (m_anime is null)
            setHierarchy(ref m_anime, "Ctrl", false);
    }

    /// <summary>Gives the four states other names; one that is left out keeps its own.</summary>
    public void SetStateNames(string? inName = null, string? outName = null, string? onName = null, string? offName = null) =>
        (anim_in, anim_out, anim_on, anim_off) = (inName ?? anim_in, outName ?? anim_out, onName ?? anim_on, offName ?? anim_off);

    /// <param name="finish">Runs at the end, but not when another play came between.</param>
    /// <param name="colliderOff">Whether the end gives back a level of the blocker.</param>
    /// <param name="colliderOn">Whether the start takes one.</param>
    public void In(Action? finish = null, bool colliderOff = true, bool colliderOn = true) =>
        Play(finish, anim_in, colliderOff, colliderOn);

    /// <inheritdoc cref="In"/>
    public void Out(Action? finish = null, bool colliderOff = true, bool colliderOn = true) =>
        Play(finish, anim_out, colliderOff, colliderOn);

    /// <inheritdoc cref="In"/>
    public void On(Action? finish = null, bool colliderOff = true, bool colliderOn = true) =>
        Play(finish, anim_on, colliderOff, colliderOn);

    /// <inheritdoc cref="In"/>
    public void Off(Action? finish = null, bool colliderOff = true, bool colliderOn = true) =>
        Play(finish, anim_off, colliderOff, colliderOn);

    /// <inheritdoc cref="In"/>
    public void Play(Action? finish, string stateName, bool colliderOff = true, bool colliderOn = true)
    {
        if ((stateName == anim_in || stateName == anim_on) && !Object.ActiveInHierarchy)
            Object.SetActive(true);
        Anime?.Stop();
        GiveBack();
        // A level that is taken and given back by one play is the play's own; any other is the screen's.
        var isOwn = colliderOn && colliderOff;
        m_colliderOff = colliderOff && !isOwn;
        if (colliderOn && !isOwn)
            AppUICollider.On();
        m_finishDel = finish;
        if (Anime is not { } anime)
            onFinish();
        else if (isOwn)
            anime.PlayBlocking(stateName, _ => onFinish());
        else
            anime.Play(stateName, _ => onFinish());
        // Nobody sees a hidden object move, and its end may never come.
        if (!Object.ActiveInHierarchy)
            GiveBack();
    }

    /// <summary>Hides the object by its scale: all below it stays awake and keeps its state.</summary>
    public void SetActiveScale(bool enable)
    {
        if (!enable)
        {
            if (Object.LocalScale != default)
                m_defaultLocalScale = Object.LocalScale;
            Object.LocalScale = default;
        }
        else if (m_defaultLocalScale != default)
        {
            Object.LocalScale = m_defaultLocalScale;
        }
    }

    protected override void Hidden() => GiveBack();

    private void onFinish()
    {
        GiveBack();
        m_finishDel?.Invoke();
    }

    private void GiveBack()
    {
        if (m_colliderOff)
            AppUICollider.Off();
        m_colliderOff = false;
    }
}
