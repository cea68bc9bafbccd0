using K7.Engine.Input;

namespace K7.Game;

/// <summary>
/// What chat and feed share: a telephone that comes in at the left, in the middle or at the right, with a list that
/// scrolls.
/// </summary>
public abstract class StoryPhone : Component
{
    [Authored] protected Animator m_animator = null!;
    [Authored] protected Animator m_animatorLinkItem = null!;
    [Authored] protected Animator m_animatorCtrlFilter = null!;
    [Authored] protected ScrollView m_scrollView = null!;
    [Authored] protected SceneObject m_linkItem = null!;
    [Authored] private BoxCollider m_glass = null!;

    /// <summary>The screen, by which the list is dragged.</summary>
    public BoxCollider Glass => m_glass;

    /// <summary>"Left", "Right" or any other word; nothing while it is closed.</summary>
    protected string? Position { get; set; }

    public abstract void Reposition();

    /// <summary>Stops it wherever it is.</summary>
    public void Stop()
    {
        Position = null;
        foreach (var animator in new[] { m_animator, m_animatorLinkItem, m_animatorCtrlFilter })
            AnimatorHelper.Get(animator)!.Stop();
        m_scrollView.Stop();
    }

    public void PlayOut(string mode, Action onFinish) =>
        AnimatorHelper.Get(m_animator)!.PlayInstead(mode == StorySetting.Off ? "LimeNGUI_Off" : "LimeNGUI_Out", _ => onFinish());

    /// <param name="mode">"Off" shows it at once.</param>
    protected void PlayIn(string? position, string mode, Action? onFinish)
    {
        Reposition();
        AnimatorHelper.Get(m_animator)!.PlayInstead(
            mode == StorySetting.Off ? "LimeNGUI_On" : "LimeNGUI_In", _ => onFinish?.Invoke());
        var state = position switch
        {
            "Left" => "LimePos_L",
            "Right" => "LimePos_R",
            _ => "LimePos_C",
        };
        AnimatorHelper.Get(m_animatorLinkItem)!.PlayInstead(state);
        AnimatorHelper.Get(m_animatorCtrlFilter)!.PlayInstead(state);
        Position = position;
    }
}
