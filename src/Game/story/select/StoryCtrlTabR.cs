/*
 * Wires the tabs to a page-changing coroutine handed in by StorySelectMain, and keeps their look
 * and unread badges up to date. OnAwake has to run first, since it sets the click handlers and the
 * first counts. After that StorySelectMain calls SetSprite as pages change and the Badge methods
 * once episodes have been read. Tabs are found by position: Pages and m_buttons run in parallel,
 * and an episode page is first turned into its group page.
 */
using System.Collections;
using K7.Engine.Input;
using K7.Engine.Text;
using TovarLib;
using Page = K7.Game.AppSceneStory.StoryPageType;

namespace K7.Game;

/// <summary>The five tabs at the right, with the number of unread episodes behind each.</summary>
public sealed class StoryCtrlTabR : MonoAutoHierarchy
{
    private const string Lit = "TabBtn_1", Unlit = "TabBtn_0";

    /// <summary>
    /// Holds just what GroupPageOf can return. A group page missing here would give index -1 in
    /// TabOf and throw.
    /// </summary>
    private static readonly Page[] Pages = [Page.Main01, Page.Back01, Page.Cross, Page.Mini01, Page.Event01];

    private readonly KeptDialog<UIDialogSimple> m_endEventDialog = new(() => UIDialogManager.CreateSimple_LMi(
        UIDialog.Icon.Caution, SysString.GetActing(FixedStringAppStringActing.ID.Ac_Dialog_Title03),
        "[323232]There are currently no Event stories available.", SysString.Close, StorySelectDialogManager.Close, App.UI.Front,
        AppSceneStory.TagName));

    [Part] private Animator? m_animator;
    [Part("Tab_*")] private Button[] m_buttons = []; // in the order of the pages
    [Part("Tab_Event01/*")] private WidgetColorContainer? m_baseColorContainer;
    [Part("Tab_Event01/*")] private Label? m_eventlabel;

    public delegate IEnumerator tabClickDelegate(Page page);

    public void OnAwake(tabClickDelegate tabClick)
    {
        // Read once, so the choice between the dialog and the page change stays as it was when the
        // screen was built.
        var hasEvents = setBase();
        foreach (var page in Pages)
            TabOf(page).SetDelegate(page == Page.Event01 && !hasEvents ? Noevent : () => Run(tabClick(page)));
        unreadCount();
    }

    /// <summary>Lights the tab of a page, and no other.</summary>
    public void SetSprite(Page page)
    {
        foreach (var tab in m_buttons)
            tab.SetSprite(tab == TabOf(page) ? Lit : Unlit);
    }

    public void In(string animationName, GameObjectDelegate? finish, GameObjectDelegate? update)
    {
        SetActive(true);
        AnimatorHelper.Get(m_animator)!.PlayInstead(animationName, finish, update);
    }

    /// <summary>
    /// The tabs are hidden only when the animation has ended, and finish runs after that.
    /// </summary>
    public void Out(string animationName, GameObjectDelegate? finish, GameObjectDelegate? update) =>
        AnimatorHelper.Get(m_animator)!.PlayInstead(animationName, target =>
        {
            SetActive(false);
            finish?.Invoke(target);
        }, update);

    public void BadgeMain() => Count(Page.Main01, SysUser.Instance.u_story_episode?.Count(row => row.read_flag == 0));

    public void BadgeEvent() => Count(Page.Event01, SysUser.Instance.u_story_event_episode?.Count(row => row.read_flag == 0));

    public void Noevent() => m_endEventDialog.In();

    /// <summary>
    /// Main02 becomes Main01 and so button 0; Camp becomes Cross and so button 2.
    /// </summary>
    private Button TabOf(Page page) => m_buttons[Array.IndexOf(Pages, StorySelectUtil.GroupPageOf(page))];

    /// <summary>Greys the events' tab out when there is nothing behind it.</summary>
    private bool setBase()
    {
        // Without the label or the colours there is nothing to grey out, and true leaves the tab
        // its normal click.
        if (m_eventlabel is null || m_baseColorContainer is null)
            return true;
        var hasEvents = AppSceneStory.Instance!.mEventStorInfoList.Count > 0;
        if (!hasEvents)
            m_eventlabel.Effect = TextEffect.None;
        m_baseColorContainer.ApplyColorIndex = hasEvents ? 0 : 1;
        return hasEvents;
    }

    private void unreadCount()
    {
        var user = SysUser.Instance;
        BadgeMain();
        Count(Page.Back01, user.u_story_backstage_episode?.Count(row => row.read_flag == 0));
        // A cross story counts once at least one of its two cards has been obtained: unread with
        // flags 0 and 1 adds 1, with 0 and 0 nothing.
        Count(Page.Cross, (user.u_story_camp_backstage ?? []).Count(row => row.read_flag == 0)
            + (user.u_story_cross_backstage ?? []).Count(row =>
                row.read_flag == 0 && (row.cross_card1_get_flag == 1 || row.cross_card2_get_flag == 1)));
        Count(Page.Mini01, 0);
        BadgeEvent();
    }

    /// <summary>
    /// A list that is null arrives here as null and shows as 0, as does any count during the
    /// tutorial.
    /// </summary>
    private void Count(Page page, int? unread) =>
        TabOf(page).m_pop.Show(AppSceneStory.Instance!.storyTutorialInfo.tutorialFlag ? 0 : unread ?? 0);

    [Authored]
    public sealed class Button
    {
        [Part] public BoxCollider m_collider = null!;
        [Part] public Sprite m_sprite = null!;
        [Part] public UILabelColorContainer m_labelColor = null!;
        [Part] public UnreadBadge m_pop = null!;

        /// <summary>
        /// Subscribes with +=, so an action set earlier is not taken off here.
        /// </summary>
        public void SetDelegate(Action action) => AppClickSoundEventTab.Get(m_collider.Object).Clicked += _ => action();

        public void SetSprite(string name) => (m_sprite.SpriteName, m_labelColor.ApplyColorIndex) = (name, name == Lit ? 1 : 0);
    }
}
