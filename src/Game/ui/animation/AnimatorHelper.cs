namespace K7.Game;

/// <summary>A callback that receives a scene object.</summary>
public delegate void GameObjectDelegate(SceneObject target);

/// <summary>
/// Plays the named states of one animator and tells when a state has ended. While somebody waits for an end, further plays
/// are refused; <see cref="Stop"/> ends the waiting without a word and leaves the pose.
/// </summary>
public sealed class AnimatorHelper : Component
{
    private readonly Procedure m_proc = new();
    private GameObjectDelegate? m_finishDelegate;
    private GameObjectDelegate? m_updateDelegate;
    private string m_animeName = "";

    public AnimatorHelper() => IsResting = true;

    public Animator? Animator { get; set; }

    /// <summary>Whether a state is being watched on an object that is shown.</summary>
    public bool IsPlay => m_proc.Func is not null && Object.ActiveInHierarchy;

    public bool isAnimationUpdateing => IsPlay && Alive(Animator) && Animator.NormalizedTime < 1;

    /// <summary>The helper on the object, made when the object has an animator; nothing otherwise.</summary>
    public static AnimatorHelper? Get(SceneObject? target)
    {
        if (!Alive(target))
            return null;
        return target.GetComponent<AnimatorHelper>() ?? Make(target.GetComponent<Animator>());
    }

    public static AnimatorHelper? Get(Animator? animator) =>
        Alive(animator) ? animator.GetComponent<AnimatorHelper>() ?? Make(animator) : null;

    /// <summary>Plays the state on every helper and calls <paramref name="finish"/> once all have ended.</summary>
    public static void PlayAll(string stateName, Action? finish, IReadOnlyList<AnimatorHelper> helpers)
    {
        var left = helpers.Count;
        foreach (var helper in helpers)
            helper.Play(stateName, _ =>
            {
                if (--left == 0)
                    finish?.Invoke();
            });
    }

    public void Play(string stateName, GameObjectDelegate? finish = null, GameObjectDelegate? update = null) =>
        Play(stateName, 0, finish, update);

    public void Play(string stateName, float normalizedTime, GameObjectDelegate? finish = null, GameObjectDelegate? update = null)
    {
        if (m_proc.Func is not null && m_finishDelegate is not null)
        {
            App.Assert($"{Object} still plays {m_animeName} and refuses {stateName}.");
            return;
        }
        m_animeName = stateName;
        if (Alive(Animator))
        {
            Animator.Weight = 1;
            Animator.Play(stateName, normalizedTime);
        }
        m_finishDelegate = finish ?? m_finishDelegate;
        m_updateDelegate = update ?? m_updateDelegate;
        m_proc.Func = procPlay;
        IsResting = false;
    }

    /// <summary>Plays in place of what plays now; who waits for that waits in vain.</summary>
    public void PlayInstead(string stateName, GameObjectDelegate? finish = null, GameObjectDelegate? update = null)
    {
        Stop();
        Play(stateName, finish, update);
    }

    /// <summary>The same with touches blocked, until the state ends, is stopped or replaced, or its object is hidden.</summary>
    public void PlayBlocking(string stateName, GameObjectDelegate finish)
    {
        PlayInstead(stateName, finish);
        if (IsRunning)
            AppUICollider.On(this);
    }

    public void Stop()
    {
        AppUICollider.Off(this);
        if (Alive(Animator))
            Animator.Weight = 0;
        m_proc.Func = null;
        m_finishDelegate = null;
        m_updateDelegate = null;
        IsResting = true;
    }

    /// <summary>A target for motions' events that need no answer.</summary>
    public void OnEndEvent()
    {
    }

    protected override void LateTick() => m_proc.Update();

    protected override void Hidden() => AppUICollider.Off(this);

    private static AnimatorHelper? Make(Animator? animator)
    {
        if (!Alive(animator))
            return null;
        var helper = animator.Object.AddComponent<AnimatorHelper>();
        helper.Animator = animator;
        return helper;
    }

    private void procPlay()
    {
        if (Alive(Animator) && Animator.CurrentName != m_animeName)
            return;
        if (Alive(Animator) && Animator.Loops)
        {
            AppUICollider.Off(this); // a loop has no end to wait for
            m_proc.FuncUpdate = procLoop;
            return;
        }
        if (!Alive(Animator) || Animator.NormalizedTime >= 1)
        {
            // The end comes first: the callback may play the next state.
            var finish = m_finishDelegate;
            Stop();
            finish?.Invoke(Object);
            return;
        }
        m_updateDelegate?.Invoke(Object);
    }

    private void procLoop() => m_updateDelegate?.Invoke(Object);
}
