namespace K7.Game;

/// <summary>
/// What stays on the screen while screens change: the headers, the footer, the title bar, the background and the mask around
/// it all. Each part decides by itself, from the screen that is left and the one that is entered, whether it shows. Screens
/// speak to all of them through this one: while a screen sets itself up, it names its title, what the way back closes first,
/// and how it leaves.
/// </summary>
public sealed class StaticMenu : MonoSingleton<StaticMenu>, IRequestWatcher
{
    public const string TagName = "StaticMenu";

    private const string PathCommonHeader = "Prefab/UI/Footer/CommonHeader.prefab";
    private const string PathCommonHeaderMypage = "Prefab/UI/Footer/CommonHeaderMypage.prefab";
    private const string PathCommonFooter = "Prefab/UI/Footer/CommonFooter.prefab";
    private const string PathCommonTitleBar = "Prefab/UI/Footer/CommonTitleBar.prefab";
    private const string PathMaskOutSide = "Prefab/UI/Dialog/Mask_OutSide.prefab";

    private readonly Procedure m_proc = new();
    private CommonHeaderManager m_header = null!;
    private CommonHeaderMypageManager m_headerMypage = null!;
    private CommonFooterManager m_footer = null!;
    private CommonTitleBarManager m_titleBar = null!;
    private CommonBgManager m_bg = null!;
    private SceneObject? m_mask;
    private bool m_hasGoneOut;

    // What the player had before the running request.
    private int m_userCardNum;
    private int m_userMaterialCardNum;
    private int m_beforeDiamondCount;
    private int m_beforeTicketCount;
    private int m_beforeCoinCount;

    /// <summary>
    /// How the current screen goes out; it ends with <see cref="Finish"/>. Without one the footer and the way back leave at once.
    /// </summary>
    public Action? NextSceneCallBack { get; private set; }

    /// <summary>Whether the screen has gone out, and waits for the next one.</summary>
    public bool HasGoneOut => m_hasGoneOut;

    /// <summary>What the menu is made of, but for the background.</summary>
    public static string[] Templates =>
        [PathCommonFooter, PathCommonHeader, PathCommonHeaderMypage, PathCommonTitleBar, PathMaskOutSide];

    /// <summary>Fetches all that the menu is made of.</summary>
    public static void Download()
    {
        CommonBgManager.Download(TagName);
        SysDownload.Download(Templates, TagName);
    }

    /// <summary>Takes the menu down. The start-up chain makes a new one.</summary>
    public static void UnloadResource()
    {
        if (Instance is not { } menu)
            return;
        menu.m_bg.OrNone()?.Object.Destroy(); // it hangs on the back layer
        menu.Object.Destroy();
        AppTagManager.ReleaseTags(TagName);
    }

    /// <summary>The menu keeps no log.</summary>
    public static void Log(string text)
    {
    }

    // While a screen sets itself up ----------------------------------------------------------------------------------

    /// <summary>The title, and up to three texts that follow each other beside it.</summary>
    public void SetTitleBarText(
        string? titleText, string? infoText_1 = null, string? infoText_2 = null, string? infoText_3 = null) =>
        m_titleBar.SetText(titleText, infoText_1, infoText_2, infoText_3);

    /// <summary>
    /// Sets what plays before the footer or the way back leaves the screen. It has to call <see cref="Finish"/> at its end.
    /// </summary>
    public void SetBeginDelegate(Action? nextSceneCallBack) => NextSceneCallBack = nextSceneCallBack;

    /// <summary>Has the footer and the way back wait for the screen to go out.</summary>
    /// <param name="leave">Blocks touches, plays the screen's exit, and then runs what it is handed.</param>
    /// <param name="pageTop">Where the footer's lit button leads.</param>
    public static void SetLeaving(
        Action<Action> leave, AppScreen.ScreenType pageTop = AppScreen.ScreenType.Mypage_Top)
    {
        if (Instance is not { } menu)
            return;
        menu.SetBeginDelegate(() => leave(menu.Finish));
        menu.SetPageTop(() => leave(() => AppSceneManager.Next(pageTop)));
    }

    /// <summary>The screen has gone out: what the player asked for happens now.</summary>
    public void Finish()
    {
        m_hasGoneOut = true;
        m_titleBar.Next?.Invoke();
        m_footer.Next?.Invoke();
    }

    /// <summary>Sets what a tap on the footer's lit button does: the screen goes back to its first page.</summary>
    public void SetPageTop(Action? pageTopDelegate) => m_footer.JumpSceneTop = () =>
    {
        ClearDelegate();
        pageTopDelegate?.Invoke();
    };

    // The way back ---------------------------------------------------------------------------------------------------

    /// <summary>Has the way back do this first, once, and stay on the screen: for pages within it.</summary>
    public void AddDelegate(Action? areaBackDelegate) => m_titleBar.AddDelegate(areaBackDelegate);

    public void ClearDelegate() => m_titleBar.ClearDelegateList();

    /// <summary>Remembers the screen, by default the one that sets itself up, as a place to come back to.</summary>
    /// <param name="enum_id">What the screen needs to find its page again; it receives it in FromBack.</param>
    public void AddBack(int enum_id, AppScreen.ScreenType? screenType = null) => m_titleBar.AddBack(enum_id, screenType);

    /// <summary>Forgets the newest place.</summary>
    public void SubBack() => m_titleBar.SubBack();

    public void ClearBack() => m_titleBar.ClearBack();

    /// <summary>Presses the way back.</summary>
    public void Back() => m_titleBar.Back();

    /// <summary>Whether the player could press it now.</summary>
    public bool CanBack() => m_titleBar.CanBack();

    public CommonTitleBarManager.CurrentState GetBarState() => m_titleBar.State;

    // Headers --------------------------------------------------------------------------------------------------------

    /// <summary>Shows what the player has by now.</summary>
    public void Refresh()
    {
        m_header.OnUpdateOthers();
        m_headerMypage.OnUpdateOthers();
    }

    public void HeaderIn(
        AppScreen.HeaderType headerType, GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null)
    {
        if (headerType == AppScreen.HeaderType.Mypage)
            m_headerMypage.In(finishDel, updateDel);
        else
            m_header.In(headerType, finishDel, updateDel);
    }

    public void HeaderOff(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null)
    {
        m_header.Off(finishDel, updateDel);
        m_headerMypage.Off(finishDel, updateDel);
    }

    /// <summary>Has the header count tickets of this kind.</summary>
    public void ChangeTicket(CommonHeaderManager.TicketType type) => m_header.ChangeTicket(type);

    // Footer ---------------------------------------------------------------------------------------------------------

    public void FooterBadgeSetup(CommonFooterManager.ButtonType type, bool enable, int badgeNum) =>
        m_footer.BadgeSetup(type, enable, badgeNum);

    /// <param name="forceBadge">Turns the badge on without looking.</param>
    public void FooterBadgeCheckStory(bool forceBadge) => m_footer.BadgeCheckStory(forceBadge);

    public void FooterBadgeCheckActing() => m_footer.BadgeCheckActing();

    public void FooterBadgeCheckArbeit() => m_footer.BadgeCheckArbeit();

    public void FooterBadgeCheckScout() => m_footer.BadgeCheckScout();

    public void FooterCampaignCheckMenu() => m_footer.CampaignCheckMenu();

    public CommonFooterManager.CurrentFooter FooterState() => m_footer.CurrentState;

    // Background and mask --------------------------------------------------------------------------------------------

    public void BgOn() => m_bg.BgOn();

    public void BgOff() => m_bg.BgOff();

    /// <summary>Has the background come that the screen will have, while the one before it still stands.</summary>
    public void BgExpect(AppScreen.ScreenType screen) => m_bg.Expect(AppScreen.GetScene(screen), m_hasGoneOut);

    /// <summary>Names the event behind whose screens its own background stands.</summary>
    public void BgSetEvent(int event_id) => m_bg.BgSetEvent(event_id);

    /// <summary>Gives the background the season of a team, and with <paramref name="active"/> shows it at once.</summary>
    public void BgChange(Sys.TeamType teamType, bool active) => m_bg.BgChange(teamType, active);

    public void BgHighQuality(int isHigh) => m_bg.SetBgQuality((CommonBgManager.BgQuality)isHigh);

    public void MaskOn() => m_mask.OrNone()?.SetActive(true);

    public void MaskOff() => m_mask.OrNone()?.SetActive(false);

    // What happens to the menu ---------------------------------------------------------------------------------------

    /// <summary>The old screen has gone, the next one is about to be built.</summary>
    public void ChangeScene()
    {
        var (left, entered) = (AppSceneManager.CurrentScreen, AppSceneManager.NextScreen);
        if (entered == AppScreen.ScreenType.Story_Game)
            MaskOff();
        else
            MaskOn();
        if (left is AppScreen.ScreenType.Acting_Lesson_Game or AppScreen.ScreenType.Story_Game
            || entered == AppScreen.ScreenType.Title_Top)
            FooterBadgeCheckStory(false);
        FooterBadgeCheckArbeit();

        m_footer.ChangeScene();
        m_header.ChangeScene();
        m_headerMypage.ChangeScene();
        m_titleBar.ChangeScene();
        m_bg.ChangeScene(); // looks whether the footer shows

        m_hasGoneOut = false;
        NextSceneCallBack = null;
        m_footer.Next = null;
        m_titleBar.Next = null;
    }

    public void BeforeRequest(enApiType apiType)
    {
        m_userCardNum = m_userMaterialCardNum = 0;
        if (apiType != enApiType.CardstorageMove)
        {
            m_userCardNum = SysUser.CardCount;
            m_userMaterialCardNum = MaterialCardCount;
        }
        if (SysUser.Instance.u_status is null)
            return;
        m_beforeDiamondCount = SysUser.DiamondCount;
        m_beforeTicketCount = SysUser.TicketCount;
        m_beforeCoinCount = SysUser.CoinCount;
    }

    public void AfterRequest(enApiType apiType)
    {
        // Cards that come back from the storage are not new.
        if (apiType != enApiType.CardstorageMove)
        {
            if (SysUser.CardCount > m_userCardNum)
            {
                FooterBadgeSetup(CommonFooterManager.ButtonType.Member, true, 1);
                FooterBadgeCheckStory(false);
            }
            if (MaterialCardCount > m_userMaterialCardNum)
                FooterBadgeSetup(CommonFooterManager.ButtonType.Member, true, 1);
        }
        if (SysUser.Instance.u_status is null)
            return;
        if (SysUser.DiamondCount != m_beforeDiamondCount || SysUser.TicketCount != m_beforeTicketCount
            || SysUser.CoinCount != m_beforeCoinCount)
            Refresh();
    }

    protected override void onAwake()
    {
        m_header = Create<CommonHeaderManager>(PathCommonHeader);
        m_header.Init();
        m_headerMypage = Create<CommonHeaderMypageManager>(PathCommonHeaderMypage);
        m_headerMypage.Init();
        m_footer = Create<CommonFooterManager>(PathCommonFooter);
        m_footer.Init();
        m_titleBar = Create<CommonTitleBarManager>(PathCommonTitleBar);
        m_titleBar.Init();
        m_mask = AppUIManager.CreateInstance(PathMaskOutSide, App.UI.System, TagName);
        m_bg =
            new SceneObject(nameof(CommonBgManager), AppUIManager.GetPanel(App.UI.Back)!.Object).AddComponent<CommonBgManager>();
        m_bg.Init();
        m_proc.Func = () =>
        {
            m_header.OnUpdate();
            m_headerMypage.OnUpdate();
        };
        SysRequest.Watch(this, isFirst: true);
    }

    protected override void onDestroy() => SysRequest.Unwatch(this);

    protected override void Tick() => m_proc.Update();

    protected override void FixedTick() => m_titleBar.OnFixedUpdate();

    private static int MaterialCardCount
    {
        get
        {
            var count = 0;
            foreach (var row in SysUser.Instance.u_card_material ?? [])
                count += row?.num ?? 0;
            return count;
        }
    }

    private static T Create<T>(string path) where T : Component, new() =>
        AppUIManager.CreateInstance(path, App.UI.Footer, TagName).GetOrAddComponent<T>();
}
