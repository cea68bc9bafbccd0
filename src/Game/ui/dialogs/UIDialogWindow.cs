using System.Numerics;
using K7.Engine.Input;

namespace K7.Game;

/// <summary>
/// The window of a dialog, with the places for its other parts. A template that is missing leaves an empty one.
/// </summary>
public sealed class UIDialogWindow : Component
{
    /// <summary>That of the small window's frame, which no window gets lower than.</summary>
    private const float LeastHeight = 336;

    private const float RibbonRoom = 16;

    [Authored] private SceneObject? m_linkTitle;
    [Authored] private SceneObject? m_linkUI;
    [Authored] private SceneObject? m_linkButton;
    [Authored] private SceneObject? m_linkCrest;
    [Authored] private Animator? m_anime;
    [Authored] private BoxCollider? m_backCollider;
    [Authored] private SceneObject? m_filter;
    [Authored] private Sprite? m_frame;
    private AnimatorHelper? m_animeHelper;
    private UIDialogCrest? m_crest;
    private float m_shortenedBy;
    private string? m_titledFrame;
    private bool m_isPlain;

    public SceneObject linkTitle => m_linkTitle ?? Object;

    public SceneObject linkUI => m_linkUI ?? Object;

    public SceneObject linkButton => m_linkButton ?? Object;

    /// <summary>Dims what lies behind the window.</summary>
    public SceneObject? filter => m_filter;

    /// <summary>Plays In, Out, On and Off.</summary>
    public AnimatorHelper Anime => m_animeHelper ??= AnimatorHelper.Get(m_anime ?? Object.GetOrAddComponent<Animator>())!;

    /// <summary>With or without the ribbon along the upper edge. Without it the content stands higher.</summary>
    public void ShowHeading(bool isShown)
    {
        if (m_frame is null || m_isPlain == !isShown)
            return;
        m_isPlain = !isShown;
        m_titledFrame ??= m_frame.SpriteName;
        m_frame.SpriteName = isShown ? m_titledFrame : "Window";
        linkUI.LocalPosition += new Vector3(0, isShown ? -RibbonRoom : RibbonRoom, 0);
    }

    /// <summary>Makes the window so much lower than its template has it; title and buttons move towards the middle.</summary>
    public void Shorten(float by)
    {
        if (m_frame is null)
            return;
        var step = Math.Min(by - m_shortenedBy, m_frame.Height - LeastHeight);
        if (step == 0)
            return;
        m_shortenedBy += step;
        m_frame.Height -= step;
        linkTitle.LocalPosition -= new Vector3(0, step / 2, 0);
        m_linkCrest?.LocalPosition -= new Vector3(0, step / 2, 0);
        linkButton.LocalPosition += new Vector3(0, step / 2, 0);
    }

    /// <summary>Shows goods above a small or middle window, which sinks to make room for them.</summary>
    public void ShowCrest(IEnumerable<Sys.RewardItem> goods, string tag)
    {
        if (m_linkCrest is null)
            return;
        m_crest ??= AppUIManager.CreateInstance(UIDialogCrest.Path, m_linkCrest, tag).GetComponent<UIDialogCrest>()!;
        m_crest.Show(goods, tag);
        SetCrest(true);
    }

    public void HideCrest() => SetCrest(false);

    /// <summary>Whether touches beside the window are caught.</summary>
    public void EnableBackCollider(bool enable)
    {
        if (m_backCollider is not null)
            m_backCollider.Enabled = enable;
    }

    private void SetCrest(bool isShown)
    {
        if (m_crest is null)
            return;
        m_crest.Object.SetActive(isShown);
        m_linkCrest!.Parent!.LocalPosition = new Vector3(0, isShown ? -UIDialogCrest.Room : 0, 0);
    }
}
