/*
 * Moves the bar in and out with named motions and tracks its state, while the button it holds
 * keeps the way back and the text object runs the title and info lines. Init has to come first,
 * since it hooks up the button's touch and records where the info text rests. On a scene change
 * the way back is updated, the next screen decides whether the bar goes in or out, and the texts
 * are emptied.
 */
namespace K7.Game;

/// <summary>The bar under the header: where the player is, what can be done there, and the way back.</summary>
public sealed class CommonTitleBarManager : CommonMenuPart
{
    [Authored] private TitleBarButton m_titleBarButton = null!;
    [Authored] private TitleBarText m_titleBarText = null!;
    private CurrentState m_titleBarState = CurrentState.Off;

    public enum CurrentState
    {
        On,
        Off,
        Play,
    }

    public CurrentState State => m_titleBarState;

    /// <summary>The way back, while the current screen goes out.</summary>
    public Action? Next
    {
        get => m_titleBarButton.Next;
        set => m_titleBarButton.Next = value;
    }

    public void Init()
    {
        m_titleBarButton.Init();
        m_titleBarText.Init();
        Off();
    }

    public void ChangeScene()
    {
        m_titleBarButton.ChangeScene();
        var next = AppSceneManager.NextScreen;
        if (AppScreen.GetHeader(next) != AppScreen.HeaderType.None && AppScreen.GetScene(next) != AppSceneType.SceneType.Mypage)
            In();
        else
            Out();
        // Empty strings rather than null still count as a text, but with nothing else in the list
        // the info area is switched off.
        SetText("", "", "", "");
    }

    public void In(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null)
    {
        if (m_titleBarState == CurrentState.On)
            return;
        Show();
        Play("In", finishDel, updateDel);
    }

    public void Out(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null)
    {
        if (m_titleBarState == CurrentState.Off)
            return;
        // Neither On nor Off while the bar leaves: CanBack is false by now, and a call to In can
        // still bring the bar back.
        m_titleBarState = CurrentState.Play;
        Play("Out", finishDel, updateDel, HideBar);
    }

    public void On(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null)
    {
        Show();
        Play("On", finishDel, updateDel);
    }

    public void Off(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) =>
        Play("Off", finishDel, updateDel, HideBar);

    public void SetText(string? titleText, string? infoText_1, string? infoText_2, string? infoText_3) =>
        m_titleBarText.SetText(titleText, infoText_1, infoText_2, infoText_3);

    public void OnFixedUpdate()
    {
        if (Object.ActiveInHierarchy)
            m_titleBarText.OnFixedUpdate();
    }

    public void AddBack(int enum_id, AppScreen.ScreenType? screenType = null) => m_titleBarButton.AddBack(enum_id, screenType);

    public void SubBack() => m_titleBarButton.SubBack();

    public void ClearBack() => m_titleBarButton.ClearBack();

    public void AddDelegate(Action? areaBackDelegate) => m_titleBarButton.AddDelegate(areaBackDelegate);

    public void ClearDelegateList() => m_titleBarButton.ClearDelegateList();

    public void Back() => m_titleBarButton.Back();

    public bool CanBack() => m_titleBarButton.CanBack();

    private void Show()
    {
        Object.SetActive(true);
        // Set as the motion starts, not when it ends, so a second In during the motion does
        // nothing.
        m_titleBarState = CurrentState.On;
    }

    private void HideBar()
    {
        Hide();
        m_titleBarState = CurrentState.Off;
    }
}
