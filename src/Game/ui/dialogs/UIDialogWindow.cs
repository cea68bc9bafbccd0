using K7.Engine.Input;

namespace K7.Game;

/// <summary>The window of a dialog, with the places for its other parts. A template that is missing leaves an empty one.</summary>
public sealed class UIDialogWindow : Component
{
    [Authored] private SceneObject? m_linkTitle;
    [Authored] private SceneObject? m_linkUI;
    [Authored] private SceneObject? m_linkButton;
    [Authored] private Animator? m_anime;
    [Authored] private BoxCollider? m_backCollider;
    [Authored] private SceneObject? m_filter;
    private AnimatorHelper? m_animeHelper;

    public SceneObject linkTitle => m_linkTitle ?? Object;

    public SceneObject linkUI => m_linkUI ?? Object;

    public SceneObject linkButton => m_linkButton ?? Object;

    /// <summary>Dims what lies behind the window.</summary>
    public SceneObject? filter => m_filter;

    /// <summary>Plays In, Out, On and Off.</summary>
    public AnimatorHelper Anime => m_animeHelper ??= AnimatorHelper.Get(m_anime ?? Object.GetOrAddComponent<Animator>())!;

    /// <summary>Whether touches beside the window are caught.</summary>
    public void EnableBackCollider(bool enable)
    {
        if (m_backCollider is not null)
            m_backCollider.Enabled = enable;
    }
}
