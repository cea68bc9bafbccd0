/*
 * Builds the page of the latest blog entry and plays its opening and closing. Initialize wires the
 * close button and calls blogSetting, which appends a title, paragraphs and photos below
 * m_linkItem. The scene must have loaded blogScriptableObject by then, or the page has just its
 * icon and date. In and Out show and hide the finished page.
 */
using K7.Engine.Graphics;
using K7.Engine.Input;
using static K7.Game.AppSceneMypage;

namespace K7.Game;

/// <summary>The blog's latest entry, as a page that scrolls.</summary>
public sealed class MypageBlog : Component, ICoversScreen
{
    [Authored] private Animator m_dialogAnimation = null!;
    [Authored] private Picture m_blogIcon = null!;
    [Authored] private Label m_dialogLimit = null!;
    [Authored] private BoxCollider m_dialogBtn = null!;
    [Authored] private ScrollView m_scrollView = null!;
    [Authored] private SceneObject m_linkItem = null!;
    [Authored] private BoxCollider m_dialogFilter = null!;

    /// <summary>
    /// Stays true while the exit plays, since Out deactivates the object at the end.
    /// </summary>
    bool ICoversScreen.IsShown => Object.ActiveSelf;

    /// <param name="action">Runs when the player closes it.</param>
    public void Initialize(Action? action)
    {
        // The caller's action runs first, then the exit starts; a null action leaves just the
        // exit.
        m_dialogBtn.Object.OnTap(action + (() => Out(null)), AppSound.BasicSeCue.Close);
        blogSetting();
    }

    public void blogSetting()
    {
        if (LatestBlog is not { } blog)
            return;
        m_blogIcon.Texture = AppResourceManager.Load<Texture>(SysString.Format(BLOG_ICON_PATH, blog.chara_id), TagName);
        m_dialogLimit.Text = SysString.Format(
            SysString.GetMypage(FixedStringAppStringMypage.ID.Mp_Dialog_Text08),
            Comm.Utils.ToLocalString(blog.ed_date, "MM/dd HH:mm"));
        if (AppSceneMypage.Instance?.blogScriptableObject?.argDataList is [var first, .. var rows])
        {
            var head = Add<MypageBlogTitle>(BLOG_ITEM_TITLE_PATH);
            (head.title.Text, head.name.Text) = (first.text, SysString.GetCharaFullName(blog.chara_id));
            foreach (var row in rows)
            {
                Add<MypageBlogText>(BLOG_ITEM_TEXT_PATH).text.Text = row.text;
                // The closing paragraph keeps its text but gets no photo, and later rows are
                // dropped. Its photo wasn't downloaded either.
                if (row.hide)
                    break;
                Add<MypageBlogImg>(BLOG_ITEM_IMG_PATH).Initialize(row.number);
            }
        }
        // The layout needs all the items in place, so it comes after the loop and before the
        // scroll position is reset.
        m_linkItem.GetComponent<Table>()!.LayOut();
        m_scrollView.ResetPosition();
    }

    public void In(Action? action)
    {
        // The object must be active before its animation can play.
        Object.SetActive(true);
        AnimatorHelper.Get(m_dialogAnimation)!.PlayBlocking("In", _ =>
        {
            action?.Invoke();
            m_dialogFilter.Enabled = true;
        });
    }

    public void Out(Action? action) => AnimatorHelper.Get(m_dialogAnimation)!.PlayBlocking("Out", _ =>
    {
        action?.Invoke();
        m_dialogFilter.Enabled = false;
        Object.SetActive(false);
    });

    private T Add<T>(string path) where T : class => AppUIManager.CreateInstance(path, m_linkItem, TagName).GetComponent<T>()!;
}
