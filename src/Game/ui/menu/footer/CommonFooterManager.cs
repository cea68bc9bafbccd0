using K7.Engine.Input;
using AreaType = K7.Game.AppScreen.AreaType;
using ScreenType = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

/// <summary>
/// The bar with the seven areas of the game. It lights the area that the player is in, leads to the others, and tells by
/// badges and balloons where there is something new.
/// </summary>
public sealed partial class CommonFooterManager : CommonMenuPart, IBindable
{
    private const string SpriteNameButton = "BtnFt0{0}_{1}";
    private const string True = "1";
    private const string False = "0";

    /// <summary>Where each button leads, and the area on whose screens it is lit.</summary>
    private static readonly (ButtonType Button, ScreenType Screen, AreaType Area)[] Areas =
    [
        (ButtonType.Mypage, ScreenType.Mypage_Top, AreaType.Mypage),
        (ButtonType.Story, ScreenType.Story_Main_Top, AreaType.Story),
        (ButtonType.Member, ScreenType.Member_Top, AreaType.Member),
        (ButtonType.Acting, ScreenType.Acting_Main, AreaType.Acting),
        (ButtonType.Arbeit, ScreenType.Arbeit_Top, AreaType.Arbeit),
        (ButtonType.Scout, ScreenType.Scout_Top, AreaType.Scout),
        (ButtonType.Menu, ScreenType.Menu_Top, AreaType.Menu),
    ];

    [Part("Btn_#")] private Button[] m_button = [];
    private Button? m_currentOnButton;

    public enum ButtonType
    {
        Mypage = 1,
        Story,
        Member,
        Acting,
        Arbeit,
        Scout,
        Menu,
    }

    public enum CurrentFooter
    {
        On,
        Off,
    }

    /// <summary>Whether the footer shows; it changes as soon as the footer sets off.</summary>
    public CurrentFooter CurrentState { get; private set; } = CurrentFooter.Off;

    /// <summary>The way to another area, while the current screen goes out.</summary>
    public Action? Next { get; set; }

    /// <summary>What a tap on the lit button does.</summary>
    public Action? JumpSceneTop { get; set; }

    public static ScreenType getSceneType(ButtonType type)
    {
        foreach (var area in Areas)
            if (area.Button == type)
                return area.Screen;
        return ScreenType.None_Top;
    }

    public void Reset()
    {
        PartBinding.Bind(this);
        foreach (var (i, button) in m_button.Index())
            button.buttonType = ButtonType.Mypage + i;
    }

    public void Init()
    {
        foreach (var button in m_button)
        {
            if (button.col is { } area)
                AppClickSoundEventClick.Get(area.Object).Clicked += _ => Tap(button);
            button.Init();
        }
        RestoreBadges();
        Off();
    }

    public void ChangeScene()
    {
        var next = AppSceneManager.NextScreen;
        if (AppScreen.GetScene(next) != AppSceneType.SceneType.None)
        {
            JumpSceneTop = null;
            Light(AppScreen.GetArea(next));
        }
        if (AppScreen.GetHeader(next) != AppScreen.HeaderType.None)
        {
            In();
            return;
        }
        // A lesson goes on with the music of the screen on which its unit was chosen.
        if (next is not (ScreenType.Member_Viewer or ScreenType.Acting_Lesson_Game) && AppScreen.GetArea(next)
            is not (AreaType.DownloadShort or AreaType.DownloadLong or AreaType.Title or AreaType.Mypage))
            AppBgmManager.PlayStop();
        Out();
    }

    public void In(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null)
    {
        if (CurrentState == CurrentFooter.On)
            return;
        CurrentState = CurrentFooter.On;
        if (SysUser.TutorialClear)
            ShowCampaigns();
        else
            HideBadges();
        Object.SetActive(true);
        Play("In", finishDel, updateDel);
    }

    public void Out(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null)
    {
        if (CurrentState == CurrentFooter.Off)
            return;
        CurrentState = CurrentFooter.Off;
        Play("Out", finishDel, updateDel, Hide);
    }

    public void On(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null)
    {
        CurrentState = CurrentFooter.On;
        Object.SetActive(true);
        Play("On", finishDel, updateDel);
    }

    public void Off(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null)
    {
        CurrentState = CurrentFooter.Off;
        Play("Off", finishDel, updateDel, Hide);
    }

    private void Light(AreaType area)
    {
        m_currentOnButton?.SetFace(False);
        m_currentOnButton = null;
        foreach (var row in Areas)
            if (row.Area == area)
                m_currentOnButton = Find(row.Button);
        m_currentOnButton?.SetFace(True);
    }

    private void Tap(Button button)
    {
        // On its way out, or double-clicked was what lay above it.
        if (CurrentState == CurrentFooter.Off || InputRouter.Current.IsAfterthought)
            return;
        if (button == m_currentOnButton)
        {
            JumpSceneTop?.Invoke();
        }
        else if (StaticMenu.Instance?.NextSceneCallBack is { } leaveScreen)
        {
            Next = Go;
            leaveScreen();
        }
        else
        {
            Go();
        }
        if (button.buttonType == ButtonType.Scout)
            FooterBadgeScoutDone();

        void Go() => AppSceneManager.Next(getSceneType(button.buttonType));
    }

    private Button? Find(ButtonType type) => Array.Find(m_button, button => button.buttonType == type);
}
