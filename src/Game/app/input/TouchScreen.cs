using K7.Engine.Input;

namespace K7.Game;

/// <summary>
/// Lies over the whole screen and waits for a touch. It lets all touches through until its collider is switched on, by the
/// caller or by coming in with an action set, and again once it goes out. What it says is not seen while a dialog that opened
/// later is to be answered first.
/// </summary>
public sealed class TouchScreen : MonoAutoHierarchy
{
    private static readonly App.UI[] Layers = [App.UI.Front, App.UI.Fore, App.UI.Overlay];

    [Part] private BoxCollider? m_collider;
    [Part] private Animator? m_anime;
    private AnimatorHelper? m_animeHel;
    private bool m_hasAction;

    /// <summary>What the prompt came in above.</summary>
    private readonly List<ICoversScreen> m_below = [];

    public BoxCollider? Collider => m_collider;

    public AnimatorHelper? Anime => m_animeHel ??= AnimatorHelper.Get(m_anime);

    public void In(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) =>
        Show("In", finishDel, updateDel);

    public void Out(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) =>
        Hide("Out", finishDel, updateDel);

    public void On(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) =>
        Show("On", finishDel, updateDel);

    public void Off(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) =>
        Hide("Off", finishDel, updateDel);

    /// <summary>Sets what a touch does.</summary>
    public void SetDelegate(Action? action)
    {
        m_hasAction = action is not null;
        m_collider?.Object.OnSilentTap(action);
    }

    /// <summary>Comes in, takes one touch with a click, and goes out.</summary>
    public void WaitForTouch(Action touched)
    {
        SetActive(true);
        SetDelegate(() =>
        {
            AppBasicCueSheet.ClickPlay();
            SetDelegate(null);
            Out();
            touched();
        });
        In();
    }

    /// <summary>Takes one touch with a click, without showing itself.</summary>
    public void Arm(Action touched)
    {
        SetDelegate(() =>
        {
            AppBasicCueSheet.ClickPlay();
            Disarm();
            touched();
        });
        m_collider?.Enabled = true;
    }

    /// <summary>Lets all touches through again.</summary>
    public void Disarm()
    {
        SetDelegate(null);
        m_collider?.Enabled = false;
    }

    protected override void Tick() => Object.Alpha = IsCovered() ? 0 : 1;

    private bool IsCovered()
    {
        foreach (var layer in Layers)
        {
            if (ICoversScreen.AnyOn(layer, m_below))
                return true;
        }
        return false;
    }

    private void Show(string state, GameObjectDelegate? finishDel, GameObjectDelegate? updateDel)
    {
        if (m_hasAction)
            m_collider?.Enabled = true;
        m_below.Clear();
        foreach (var layer in Layers)
            ICoversScreen.Collect(layer, m_below);
        Anime?.PlayInstead(state, finishDel, updateDel);
    }

    private void Hide(string state, GameObjectDelegate? finishDel, GameObjectDelegate? updateDel)
    {
        m_collider?.Enabled = false;
        Anime?.PlayInstead(state, finishDel, updateDel);
    }
}
