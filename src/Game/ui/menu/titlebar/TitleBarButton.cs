using K7.Engine.Input;

namespace K7.Game;

/// <summary>
/// The way back. It first closes what the screen has opened within itself, newest first; then it leads to the screen before
/// in this area, and from the first one home.
/// </summary>
public sealed class TitleBarButton : Component
{
    private readonly BackStack m_infoList = new();
    private readonly List<Action?> m_delList = [];
    [Authored] private BoxCollider m_col = null!;

    /// <summary>The way back, while the current screen goes out.</summary>
    public Action? Next { get; set; }

    public void Init() => m_col.Object.GetOrAddComponent<TouchListener>().Clicked += _ => Back();

    public void ChangeScene()
    {
        ClearDelegateList();
        m_infoList.ChangeScene(AppSceneManager.CurrentScreen, AppSceneManager.NextScreen);
    }

    public void AddBack(int enum_id, AppScreen.ScreenType? screenType = null) =>
        m_infoList.Add(screenType ?? AppSceneManager.NextScreen, enum_id, AppSceneManager.CurrentScreen);

    public void SubBack() => m_infoList.RemoveLast();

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
        StaticMenu.Instance?.GetBarState() == CommonTitleBarManager.CurrentState.On
            && !AppAndroidBackManager.IsOverlapInList(m_col);

    private void GoBack()
    {
        if (m_infoList.GoBack(AppSceneManager.NextScreen) is { } before)
            AppSceneManager.Back(before.screenType, before.enum_id);
        else
            AppSceneManager.Next(AppScreen.ScreenType.Mypage_Top);
    }
}
