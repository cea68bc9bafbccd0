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

    /// <summary>What a celebration's ribbon, the buttons and the space between them take of its panel.</summary>
    private const float AroundText = 152;

    /// <summary>What a panel under a ribbon needs less than a window with a title.</summary>
    private const float TitleBar = 66;

    /// <summary>Where the window stands while something is celebrated: to the right, above the lower edge of the screen.</summary>
    private const float Aside = 196, Foot = -304, Top = 314, Width = 660;

    [Authored] private SceneObject? m_linkTitle;
    [Authored] private SceneObject? m_linkUI;
    [Authored] private SceneObject? m_linkButton;
    [Authored] private SceneObject? m_linkPrizes;
    [Authored] private SceneObject? m_linkStage;
    [Authored] private Animator? m_anime;
    [Authored] private BoxCollider? m_backCollider;
    [Authored] private SceneObject? m_filter;
    [Authored] private Sprite? m_frame;
    private AnimatorHelper? m_animeHelper;
    private Celebration? m_stage;
    private Prizes? m_prizes;
    private Win? m_win;
    private float m_width, m_height, m_shortenedBy, m_textHeight;
    private string m_titledFrame = "", m_tag = "";
    private bool m_isPlain;

    public SceneObject linkTitle => m_linkTitle ?? Object;

    public SceneObject linkUI => m_linkUI ?? Object;

    public SceneObject linkButton => m_linkButton ?? Object;

    /// <summary>Dims what lies behind the window.</summary>
    public SceneObject? filter => m_filter;

    /// <summary>Plays In, Celebrate, Out, On and Off.</summary>
    public AnimatorHelper Anime => m_animeHelper ??= AnimatorHelper.Get(m_anime ?? Object.GetOrAddComponent<Animator>())!;

    public bool IsCelebration => m_win is not null;

    /// <summary>Whether somebody who is to celebrate isn't there yet.</summary>
    public bool AwaitsSomebody => IsCelebration && m_stage!.AwaitsSomebody;

    public bool IsRare => m_win is { IsRare: true, IsPromise: false };

    /// <summary>
    /// With or without the ribbon along the upper edge. Without it the content stands higher. A celebration begins here, with these
    /// words on a ribbon of its own.
    /// </summary>
    public void ShowHeading(string text)
    {
        m_isPlain = text == "";
        Arrange();
        if (!IsCelebration)
            return;
        m_prizes!.Title = text;
        m_stage!.In();
    }

    /// <summary>
    /// Makes the window so much lower than its template has it; title and buttons move towards the middle. Tells how much it was
    /// in the end.
    /// </summary>
    public float Shorten(float by)
    {
        if (m_frame is null)
            return 0;
        if (by != m_shortenedBy)
        {
            m_shortenedBy = by;
            Arrange();
        }
        return Math.Min(by, Math.Max(0, m_height - LeastHeight));
    }

    /// <summary>Tells of a text that is all there is. What it celebrates then has the room that the panel doesn't need.</summary>
    public void Fit(float textHeight)
    {
        if (m_frame is null || textHeight == m_textHeight)
            return;
        m_textHeight = textHeight;
        if (!IsCelebration)
            return;
        Arrange();
        PutPrizes();
    }

    /// <summary>
    /// Makes a celebration of the dialog, until it next goes: the window becomes a panel at the side of a dark stage.
    /// </summary>
    public void Celebrate(Win win, string tag)
    {
        if (m_linkPrizes is null || m_linkStage is null)
            return;
        m_stage ??= AppUIManager.CreateInstance(Celebration.Path, m_linkStage, tag).GetComponent<Celebration>()!;
        (m_win, m_tag) = (win, tag);
        Arrange();
        PrizesOf(tag).SetActive(true);
        PutPrizes();
        m_stage.Show(win, tag);
    }

    public Prizes PrizesOf(string tag) => m_prizes ??=
        AppUIManager.CreateInstance(Prizes.Path, m_linkPrizes ?? Object, tag).GetComponent<Prizes>()!;

    /// <summary>The stage goes with the window.</summary>
    public void End() => m_stage?.Out();

    public void ForgetCelebration()
    {
        if (m_win is null)
            return;
        m_win = null;
        m_prizes!.SetActive(false);
        m_stage!.SetActive(false);
        Arrange();
    }

    /// <summary>Whether touches beside the window are caught.</summary>
    public void EnableBackCollider(bool enable)
    {
        if (m_backCollider is not null)
            m_backCollider.Enabled = enable;
    }

    private void PutPrizes() => m_prizes!.Show(m_win!, Top - Foot - m_frame!.Height, m_tag);

    /// <summary>Puts everything where it belongs in a window of this height.</summary>
    private void Arrange()
    {
        if (m_frame is null)
            return;
        if (m_height == 0)
            (m_width, m_height, m_titledFrame) = (m_frame.Width, m_frame.Height, m_frame.SpriteName);
        var height = Math.Max(Math.Min(LeastHeight, m_height), m_height - m_shortenedBy) - (IsCelebration ? TitleBar : 0);
        if (IsCelebration && m_textHeight > 0)
            height = Math.Min(height, m_textHeight + AroundText);
        (m_frame.Width, m_frame.Height) = (IsCelebration ? Width : m_width, height);
        m_frame.SpriteName = IsCelebration ? "Panel" : m_isPlain ? "Window" : m_titledFrame;
        linkTitle.SetActive(!IsCelebration);
        linkTitle.LocalPosition = new Vector3(0, height / 2 - 31, 0);
        linkButton.LocalPosition = new Vector3(0, 55 - height / 2, 0);
        linkUI.LocalPosition = new Vector3(0, IsCelebration ? 26 : m_isPlain ? 11 + RibbonRoom : 11, 0);
        m_linkPrizes?.LocalPosition = new Vector3(0, height / 2 - 3, 0);
        m_frame.Object.Parent!.LocalPosition = IsCelebration ? new Vector3(Aside, Foot + height / 2, 0) : default;
    }
}
