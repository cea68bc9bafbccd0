/*
 * Wires the home screen's blog, message, present, mission and friend buttons and decides which
 * badges show. Initialize calls SetUpButtons after it has stored _mypageAnnounce, because the news
 * and friend badges read that field, and then calls setBlogDelegate. Until the tutorial is clear,
 * SetUpButtons hides its badges and attaches no taps, while the blog button follows its own open
 * state. ShowPresents also runs on every turn of autoLooping, so it keeps the last count in
 * m_presents.
 */
using K7.Engine.Input;
using TovarLib;
using BlogOpenType = K7.Game.AppSceneMypage.BlogOpenType;
using ScreenType = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

/// <summary>The round buttons of the home screen, and their badges.</summary>
public sealed partial class MypageMain
{
    private const int MostOnBadge = 99;

    [Authored] private BoxCollider m_btnBlog = null!;
    [Authored] private SceneObject m_blogDisp = null!;
    [Authored] private BoxCollider m_btnMessage = null!;
    [Authored] private SceneObject m_messageDisp = null!;
    [Authored] private BoxCollider m_btnPresent = null!;
    [Authored] private SceneObject m_presentDisp = null!;
    [Authored] private Label m_presentLabelNum = null!;
    [Authored] private BoxCollider m_btnMission = null!;
    [Authored] private WidgetColorContainer m_missionBtnBase = null!;
    [Authored] private SceneObject m_missionDisp = null!;
    [Authored] private SceneObject m_missionNewbie = null!;
    [Authored] private Label m_missionLabelNum = null!;
    [Authored] private BoxCollider m_btnFriend = null!;
    [Authored] private SceneObject m_friendDisp = null!;

    private MypageBlog? m_mypageBlog;
    /// <summary>
    /// Null until the first count has been written, so even a first count of 0 sets the badge and
    /// its label.
    /// </summary>
    private int? m_presents;

    /// <summary>
    /// OpenTasks subtracts the cleared rows from the larger of the two row counts. With 10 master
    /// rows and 4 player rows, 3 of them cleared, 10 - 3 = 7 are open. With no player rows all 10
    /// are open, and without master rows the result is 0.
    /// </summary>
    public static int getTaskLimitedCount() =>
        OpenTasks(SysMaster.Instance.m_task_limited?.Length, SysUser.Instance.u_task_limited?.Count(row => row.clear_flag != 0),
            SysUser.Instance.u_task_limited?.Length);

    public static int getTaskDailyCount() =>
        OpenTasks(SysMaster.Instance.m_task_daily?.Length, SysUser.Instance.u_task_daily?.Count(row => row.clear_flag != 0),
            SysUser.Instance.u_task_daily?.Length);

    public static int getTaskWeeklyCount() =>
        OpenTasks(SysMaster.Instance.m_task_weekly?.Length, SysUser.Instance.u_task_weekly?.Count(row => row.clear_flag != 0),
            SysUser.Instance.u_task_weekly?.Length);

    public static int getTaskApplovinCount() => VideosLeft(MissionApplovinId);

    /// <summary>A mission for which the player has no row yet is open, too.</summary>
    private static int OpenTasks(int? total, int? cleared, int? begun) =>
        total is null ? 0 : Math.Max(total.Value, begun ?? 0) - (cleared ?? 0);

    private static int VideosLeft(int place) => SysRequestOfferwall.GetOfferwallListObject(place)?.leave ?? 0;

    private void SetUpButtons()
    {
        // Hidden before the tutorial check, so that the early return, and the rookie branch of
        // SetUpMissions, which never touches m_missionDisp, leave no badge standing.
        foreach (var badge in (ReadOnlySpan<SceneObject>)[m_messageDisp, m_presentDisp, m_missionDisp, m_friendDisp])
            badge.SetActive(false);
        if (!SysUser.TutorialClear)
            return;

        m_messageDisp.SetActive(_mypageAnnounce is { news_flag: 1 } && HasUnreadNews);
        m_btnMessage.Object.OnTap(OpenNews);

        ShowPresents();
        m_btnPresent.Object.OnTap(() => LeaveFor(ScreenType.Mypage_Pressent_List));

        SetUpMissions();

        m_friendDisp.SetActive(_mypageAnnounce is { friend_flag: 1 } or { friend_accept_flag: 1 });
        m_btnFriend.Object.OnTap(() => LeaveFor(ScreenType.Mypage_Friend_List));
    }

    /// <summary>Their number can change without leaving home: what is bought from its header waits there.</summary>
    private void ShowPresents()
    {
        // Read afresh from SysUser, not from _mypageAnnounce, so an announce object that has been
        // replaced since Initialize is noticed.
        var presents = SysUser.Instance.u_mypage_announce?.box_count ?? 0;
        // The loop asks on every frame; an unchanged count leaves the badge and label alone.
        if (m_presents == presents || !SysUser.TutorialClear)
            return;
        m_presents = presents;
        m_presentDisp.SetActive(presents >= 1);
        m_presentLabelNum.Text = $"{Math.Min(presents, MostOnBadge)}";
    }

    private void SetUpMissions()
    {
        // A rookie gets the newbie mark in place of a number, so the task counts aren't computed.
        var isRookie = !AppSceneMypage.TaskRookieAllClear();
        m_missionNewbie.SetActive(isRookie);
        m_missionBtnBase.ApplyColorIndex = 0;
        if (isRookie)
        {
            m_btnMission.Object.OnTap(() => AppSceneManager.Next(ScreenType.Mypage_Mission_Rookie));
            return;
        }
        var count = getTaskLimitedCount() + getTaskDailyCount() + getTaskWeeklyCount() + getTaskApplovinCount();
        m_missionDisp.SetActive(count > 0);
        m_missionLabelNum.Text = $"{count}";
        m_btnMission.Object.OnTap(() => LeaveFor(ScreenType.Mypage_Mission_Daily));
    }

    private void setBlogDelegate()
    {
        var state = Scene.GetBlogOpenType();
        m_btnBlog.Object.SetActive(state != BlogOpenType.Close);
        m_blogDisp.SetActive(state == BlogOpenType.NewOpen);
        m_btnBlog.Object.OnTap(blogOpenAction);
    }

    private void blogOpenAction()
    {
        // Read again at the tap, as the state may have changed since setBlogDelegate ran.
        // ReadMainStory gets the dialog on its conditions and then falls out at the next check.
        var state = Scene.GetBlogOpenType();
        if (state == BlogOpenType.ReadMainStory)
            Dialogs.CreateBlogConditionsDialog(state);
        if (state is not (BlogOpenType.NewOpen or BlogOpenType.ReadedOpen or BlogOpenType.ClearMissionRookie))
            return;
        // Without a latest blog nothing is saved, but the page still opens.
        if (AppSceneMypage.LatestBlog is { } blog)
        {
            AppSaveDataManager.SetInt(AppSceneMypage.MypageMain_SAVEDATA_BLODID, blog.blog_id);
            AppSaveDataManager.Save();
        }
        // Created at the first tap and reused by later ones.
        if (m_mypageBlog is null)
        {
            m_mypageBlog =
                AppUIManager.CreateInstance(AppSceneMypage.BLOG_PREFAB_PATH, App.UI.Front, Tag).GetComponent<MypageBlog>()!;
            m_mypageBlog.Initialize(() => m_blogDisp.SetActive(false));
        }
        m_mypageBlog.In(null);
    }
}
