namespace K7.Game;

/// <summary>Base of the gallery's views, of which one is shown at a time.</summary>
public abstract class MenuVoiceMainBase : Component
{
    [Authored] protected CommonAnimatorObject m_anim = null!;
    protected Component m_mono = null!;
    protected string m_tagName = "";

    public bool isActive => m_anim.Object.ActiveInHierarchy;

    /// <param name="mono">Runs the view's routines, also while it is hidden.</param>
    public virtual void Init(Component mono, string tagName)
    {
        (m_mono, m_tagName) = (mono, tagName);
        active(false);
    }

    /// <summary>Gets ready to come in, for a member.</summary>
    public abstract void SetUp(Action? finish, int charaId);

    public virtual void In(Action? finish)
    {
        setTitle();
        active(true);
        m_anim.In(finish);
    }

    public virtual void Out(Action? finish) => m_anim.Out(() =>
    {
        active(false);
        finish?.Invoke();
    });

    protected virtual void active(bool on) => m_anim.SetActive(on);

    protected abstract void setTitle();

    protected static void SetTitleBar(FixedStringAppStringVoice.ID firstLine) => StaticMenu.Instance?.SetTitleBarText(
        SysString.GetVoice(FixedStringAppStringVoice.ID.Vo_Title01), SysString.GetVoice(firstLine),
        SysString.GetVoice(FixedStringAppStringVoice.ID.Vo_Title01_FlowText02));
}
