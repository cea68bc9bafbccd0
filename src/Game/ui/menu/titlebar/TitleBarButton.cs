using K7.Engine.Input;
using SceneType = K7.Game.AppSceneType.SceneType;
using ScreenType = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

/// <summary>
/// The way back. It first closes what the screen has opened within itself, newest first; then it leads to the screen before
/// in this area, and from the first one home.
/// </summary>
public sealed class TitleBarButton : Component
{
    /// <summary>Scenes at which every way back begins anew.</summary>
    private static readonly SceneType[] RisetList =
    [
        SceneType.Title, SceneType.Mypage, SceneType.DownloadShortTop, SceneType.DownloadShortWait, SceneType.DownloadLong,
        SceneType.LoginBonus, SceneType.Movie, SceneType.Present,
    ];

    private readonly List<ScreenInfo> m_infoList = [];
    private readonly List<Action?> m_delList = [];
    [Authored] private BoxCollider m_col = null!;

    /// <summary>The way back, while the current screen goes out.</summary>
    public Action? Next { get; set; }

    /// <summary>The places to come back to, the current screen last.</summary>
    public IReadOnlyList<ScreenInfo> BackList => m_infoList;

    public void Init() => m_col.Object.GetOrAddComponent<TouchListener>().Clicked = _ => Back();

    public void ChangeScene()
    {
        ClearDelegateList();
        var next = AppSceneManager.NextScreen;
        if (Array.IndexOf(RisetList, AppScreen.GetScene(next)) >= 0
            || AppScreen.GetArea(AppSceneManager.CurrentScreen) != AppScreen.GetArea(next))
            ClearBack();
    }

    public void AddBack(int enum_id, ScreenType? screenType = null)
    {
        var screen = screenType ?? AppSceneManager.NextScreen;
        // Whoever comes to a place again has left all that came after it.
        var known = m_infoList.FindIndex(info => SceneOf(info) == AppScreen.GetScene(screen));
        if (known >= 0)
            m_infoList.RemoveRange(known, m_infoList.Count - known);
        if (m_infoList is [.., var newest] && AreSiblings(SceneOf(newest), AppScreen.GetScene(AppSceneManager.CurrentScreen)))
            SubBack();
        m_infoList.Add(new ScreenInfo(screen, enum_id));
    }

    public void SubBack()
    {
        if (m_infoList.Count > 0)
            m_infoList.RemoveAt(m_infoList.Count - 1);
    }

    public void ClearBack() => m_infoList.Clear();

    public void AddDelegate(Action? areaBackDelegate) => m_delList.Add(areaBackDelegate);

    public void ClearDelegateList() => m_delList.Clear();

    public void Back()
    {
        AppBasicCueSheet.ClosePlay();
        if (m_delList is [.., var closePage])
        {
            m_delList.RemoveAt(m_delList.Count - 1);
            closePage?.Invoke();
        }
        else if (StaticMenu.Instance?.NextSceneCallBack is { } leaveScreen)
        {
            Next = GoBack;
            leaveScreen();
        }
        else
        {
            GoBack();
        }
    }

    public bool CanBack() =>
        StaticMenu.Instance?.GetBarState() == CommonTitleBarManager.CurrentState.On && !AppAndroidBackManager.IsOverlapInList(m_col);

    private void GoBack()
    {
        if (m_infoList is [.., var before, _])
        {
            // The screen before names itself again when it is there.
            m_infoList.RemoveRange(m_infoList.Count - 2, 2);
            if (SceneOf(before) != AppScreen.GetScene(AppSceneManager.NextScreen))
            {
                AppSceneManager.Back(before.screenType, before.enum_id);
                return;
            }
        }
        AppSceneManager.Next(ScreenType.Mypage_Top);
    }

    private static SceneType SceneOf(ScreenInfo info) => AppScreen.GetScene(info.screenType);

    private static bool AreSiblings(SceneType one, SceneType other)
    {
        foreach (var group in AppSceneType.SameHierarchySceneList)
            if (group.Contains(one) && group.Contains(other))
                return true;
        return false;
    }

    /// <summary>A place to come back to.</summary>
    /// <param name="enum_id">What the screen needs to find its page again.</param>
    public sealed record ScreenInfo(ScreenType screenType, int enum_id);
}
