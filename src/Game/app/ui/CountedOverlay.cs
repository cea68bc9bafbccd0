using System.Runtime.CompilerServices;

namespace K7.Game;

/// <summary>
/// Base of the blockers and indicators: shown as long as anybody still wants them. Each level belongs to somebody and ends with
/// them at the latest. The levels live here and not in the display, so that a display that is deleted and made anew shows the
/// right thing and none is lost.
/// </summary>
public abstract class CountedOverlay<T> : MonoSingleton<T>, IResidentPiece where T : CountedOverlay<T>
{
    private readonly List<OverlayLevel> m_levels = [];

    public static bool IsOn => Instance is { } overlay && overlay.m_levels.Exists(static level => !level.IsOver);

    /// <summary>The eldest first.</summary>
    public static IReadOnlyList<OverlayLevel> Levels => Instance?.m_levels ?? [];

    public abstract string ResidentTag { get; }

    protected abstract string TemplatePath { get; }

    protected SceneObject? m_ui { get; private set; }

    /// <summary>Takes a level for the screen that is shown, with which it ends. Every call is matched by one <c>Off</c>.</summary>
    public static void On()
    {
        object? screen = AppSceneManager.CurrentGameObject?.GetComponent<IAppScene>();
        Instance?.Add(new(screen ?? Instance, nameof(On), outlastsHiding: true, isPlain: true));
    }

    /// <summary>Gives back what was taken without an owner.</summary>
    public static void Off(int count = 1)
    {
        for (; count > 0 && Instance?.m_levels.FindLast(static level => level.IsPlain) is { } level; count--)
            Instance.Drop(level);
    }

    /// <summary>
    /// Takes the owner's level, of which it has one at most. A component's comes back by itself when that is hidden or dies.
    /// </summary>
    public static void On(object owner, [CallerMemberName] string from = "")
    {
        if (Instance is { } overlay && !overlay.m_levels.Exists(level => level.Owner == owner))
            overlay.Add(new(owner, from));
    }

    /// <summary>Gives the owner's level back, if it has one, and never somebody else's.</summary>
    public static void Off(object owner)
    {
        if (Instance?.m_levels.Find(level => level.Owner == owner) is { } level)
            Instance.Drop(level);
    }

    /// <summary>Lasts until the routine or request is over, in whatever way it ends.</summary>
    public static void While(IWait wait, [CallerMemberName] string from = "")
    {
        if (!wait.IsDone)
            Instance?.Add(new(wait, from));
    }

    /// <summary>
    /// Lasts from now until something calls back, and then goes on: <c>While(this, done => panel.In(done), Greet)</c>. Should the
    /// owner be hidden or die before, it ends there.
    /// </summary>
    public static void While(Component owner, Action<Action> start, Action? then = null, [CallerMemberName] string from = "")
    {
        var level = new OverlayLevel(owner, from);
        Instance?.Add(level);
        start(() =>
        {
            Instance?.Drop(level);
            then?.Invoke();
        });
    }

    public void Create(string tag)
    {
        m_ui = AppUIManager.CreateInstance(TemplatePath, App.UI.System, tag);
        Show(m_levels.Count > 0);
    }

    public void Delete()
    {
        m_ui.OrNone()?.SetActive(false);
        m_ui = null;
    }

    protected void Add(OverlayLevel level)
    {
        m_levels.Add(level);
        Show(true);
    }

    protected void DropAll()
    {
        m_levels.Clear();
        Show(false);
    }

    protected virtual void Show(bool isOn) => m_ui.OrNone()?.SetActive(isOn);

    protected override void LateTick()
    {
        if (m_levels.RemoveAll(static level => level.IsOver) > 0)
            Show(m_levels.Count > 0);
    }

    private void Drop(OverlayLevel level)
    {
        if (m_levels.Remove(level))
            Show(m_levels.Count > 0);
    }
}
