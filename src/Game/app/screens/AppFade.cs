namespace K7.Game;

/// <summary>The cover over everything while one screen gives way to another.</summary>
public sealed class AppFade : MonoSingleton<AppFade>
{
    [Authored] private Animator m_animator = null!;
    [Authored] private SceneObject m_root = null!;
    private FadeType m_fadeType;

    public enum FadeType
    {
        Off,
        On,
        Out,
        In,
    }

    /// <summary>Whether anything is covered.</summary>
    public static bool IsFade => Instance is { m_fadeType: not FadeType.Off };

    public static bool IsDone => Instance is not { m_fadeType: FadeType.In or FadeType.Out };

    public static void FadeIn(Action? finishedDel) => Instance?.Play(FadeType.In, "In", finishedDel, FadeOn);

    public static void FadeOut(Action? finishedDel) => Instance?.Play(FadeType.Out, "Out", finishedDel, FadeOff);

    public static void FadeOn() => Instance?.Hold(FadeType.On, "On");

    public static void FadeOff() => Instance?.Hold(FadeType.Off, "Off");

    protected override void onAwake() => m_root.SetActive(false);

    private void Play(FadeType type, string state, Action? finishedDel, Action then)
    {
        m_fadeType = type;
        m_root.SetActive(true);
        AnimatorHelper.Get(m_animator)!.Play(state, _ =>
        {
            finishedDel?.Invoke();
            then();
        });
    }

    private void Hold(FadeType type, string state)
    {
        m_fadeType = type;
        m_root.SetActive(type == FadeType.On);
        var helper = AnimatorHelper.Get(m_animator)!;
        helper.Stop();
        helper.Play(state);
    }
}
