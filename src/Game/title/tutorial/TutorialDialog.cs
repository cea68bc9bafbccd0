using K7.Engine.Graphics;
using K7.Engine.Input;

namespace K7.Game;

/// <summary>The pages of a help: a picture above, the text with its buttons below, and for some a cursor afterwards.</summary>
public sealed class TutorialDialog : Component, ICoversScreen
{
    public const int OnColorIndex = 0;
    public const int OffColorIndex = 1;

    [Authored] private AnimetorObject m_filter = null!;
    [Authored] private AnimetorObject m_upper = null!;
    [Authored] private AnimetorObject m_lower = null!;
    [Authored] private Picture m_texture = null!;
    [Authored] private SceneObject m_finger = null!;
    [Authored] private Label m_text = null!;
    [Authored] private Label m_pageLabel = null!;
    [Authored] private ButtonColor m_next = null!;
    [Authored] private ButtonColor m_back = null!;
    [Authored] private SceneObject m_close = null!;
    [Authored] private SceneObject m_linkAnchor = null!;

    /// <summary>Says why the hand points.</summary>
    [Authored] private SceneObject m_linkWords = null!;
    private List<Guide> m_guides = [];
    private int m_page;
    private Action? m_finishDel;
    private bool m_isFilter;
    private bool m_isPointing;

    /// <summary>What closing marks as seen.</summary>
    private TutorialSubDef.ScreenType? m_type;

    /// <param name="tapped">Where on the picture a finger taps, from its middle; zero for nowhere.</param>
    public sealed record Guide(Texture? texture, string text, Vector2 tapped);

    /// <summary>Where a cursor belongs.</summary>
    public SceneObject LinkAnchor => m_linkAnchor;

    /// <summary>The cursor, if the help has one.</summary>
    public SceneObject? Link { get; private set; }

    bool ICoversScreen.IsShown => true;

    public void Setup(List<Guide> guides, SceneObject? link)
    {
        Object.SetActive(false);
        (m_guides, Link) = (guides, link);
        link?.SetActive(false);
        m_linkWords.SetActive(false);
        m_next.OkDel(() => ShowPage(m_page + 1));
        m_back.ClickDel(() => ShowPage(m_page - 1));
        m_close.GetComponentInChildren<BoxCollider>(includeInactive: true)!.Object
            .OnTap(onClose, AppSound.BasicSeCue.Close);
        Object.OnSilentTap(onFilter);
        if (guides[m_page].texture is null)
            m_upper.Self.SetActive(false);
    }

    /// <param name="type">What the server is told as seen when the help is closed; nothing to tell it nothing.</param>
    public void In(Action? finishDel, TutorialSubDef.ScreenType? type)
    {
        Object.SetActive(true);
        (m_finishDel, m_type) = (finishDel, type);
        ShowPage(m_page);
        if (m_upper.Self.ActiveSelf)
            m_upper.In();
        m_lower.In();
        m_isFilter = TutorialMainManager.Instance is not { IsFilter: true };
        if (m_isFilter)
            m_filter.In();
    }

    private void ShowPage(int index)
    {
        m_page = Math.Clamp(index, 0, m_guides.Count - 1);
        var page = m_guides[m_page];
        m_pageLabel.Write(SysString.Format("{0}/{1}", m_page + 1, m_guides.Count));
        m_text.Write(page.text);
        m_texture.Texture = page.texture ?? m_texture.Texture;
        m_finger.SetActive(page.tapped != default);
        m_finger.LocalPosition = new(page.tapped, 0);
        m_next.Select(m_page < m_guides.Count - 1);
        m_back.Select(m_page > 0);
    }

    private void onClose()
    {
        InputRouter.CurrentOrNone?.TakeTimeToRead();
        if (m_type is { } type)
            SysRequestTutorial.SetSub(type, DialogNetworkError.OrTop(close));
        else
            close();
    }

    private void close()
    {
        if (m_upper.Self.ActiveSelf)
            m_upper.Out();
        m_lower.Out(Link is null ? Finish : Point);
        if (Link is null && m_isFilter)
            m_filter.Out();
    }

    private void Point()
    {
        m_isPointing = true;
        Link!.SetActive(true);
        m_linkWords.SetActive(true);
        AnimatorHelper.Get(Link)!.PlayInstead("In");
        m_filter.In();
    }

    private void onFilter()
    {
        if (!m_isPointing)
            return;
        m_isPointing = false;
        m_linkWords.SetActive(false);
        AnimatorHelper.Get(Link)!.PlayInstead("Out");
        m_filter.Out(Finish);
    }

    private void Finish()
    {
        Object.SetActive(false);
        Link?.SetActive(false);
        var finish = m_finishDel;
        m_finishDel = null;
        finish?.Invoke();
    }
}
