/*
 * Shows pages of a picture and a text, with colliders for back, next and close. Init comes first:
 * it stores the pages, wires the colliders, fills page 1 and hides the object. In then plays the
 * entrance, and the close collider plays the exit and runs the callback that In was given. The
 * number of explanations, not of pictures, decides how many pages there are.
 */
using K7.Engine.Graphics;
using K7.Engine.Input;
using TovarLib;

namespace K7.Game;

/// <summary>Explains something page by page, each with a picture and a text.</summary>
public sealed class UIDialogTutorial : CommonAnimatorObject
{
    [Authored] private Picture? m_texture;
    [Authored] private Label? m_labelPage;
    [Authored] private Label? m_labelMain;
    [Authored] private BoxCollider m_colBack = null!;
    [Authored] private BoxCollider m_colNext = null!;
    [Authored] private BoxCollider m_colClose = null!;
    [Authored] private WidgetColorContainer? m_widgetContainerBack;
    [Authored] private WidgetColorContainer? m_widgetContainerNext;
    private Action? finishDel;
    private string[] m_path = [];
    private string[] m_explanation = [];
    private string m_tagName = "";
    private int m_currentPageNum;

    public void Init(string[] path, string[] explanation, string tagName)
    {
        (m_path, m_explanation, m_tagName) = (path, explanation, tagName);
        // May ask for a page outside the range, as the next one below; ShowPage clamps it.
        Wire(m_colBack, AppBasicCueSheet.ClickPlay, () => ShowPage(m_currentPageNum - 1));
        Wire(m_colNext, AppBasicCueSheet.OkPlay, () => ShowPage(m_currentPageNum + 1));
        Wire(m_colClose, AppBasicCueSheet.ClosePlay, Out);
        ShowPage(1);
        Object.SetActive(false);
    }

    /// <param name="outFinishDel">Runs once the player has closed the panel.</param>
    public void In(Action? outFinishDel)
    {
        finishDel = outFinishDel;
        Play(null, "In");
    }

    private void Out() => Play(() =>
    {
        // Hidden before the callback runs, so a callback that shows the panel again isn't undone.
        Object.SetActive(false);
        finishDel?.Invoke();
    }, "Out");

    private void ShowPage(int page)
    {
        // Pages count from 1. With 3 explanations, 0 becomes 1 and 4 becomes 3. The inner Max is
        // for an empty array, as Math.Clamp throws when the upper bound is below the lower.
        m_currentPageNum = Math.Clamp(page, 1, Math.Max(1, m_explanation.Length));
        var index = m_currentPageNum - 1;
        // A page without a path keeps the picture shown before it.
        if (m_texture is not null && index < m_path.Length)
            m_texture.Texture = AppResourceManager.Load<Texture>(m_path[index], m_tagName);
        m_labelPage?.Write(SysString.Format("{0}/{1}", m_currentPageNum, m_explanation.Length));
        if (index < m_explanation.Length)
            m_labelMain?.Write(m_explanation[index]);
        // A single page turns both directions off.
        Enable(m_colBack, m_widgetContainerBack, m_currentPageNum > 1);
        Enable(m_colNext, m_widgetContainerNext, m_currentPageNum < m_explanation.Length);
    }

    private static void Enable(BoxCollider collider, WidgetColorContainer? colors, bool enable)
    {
        collider.Enabled = enable;
        if (colors is not null)
            colors.ApplyColorIndex = enable ? 0 : 1;
    }

    private static void Wire(BoxCollider collider, Action sound, Action press) =>
        collider.Object.GetOrAddComponent<TouchListener>().Clicked = _ =>
        {
            sound();
            press();
        };
}
