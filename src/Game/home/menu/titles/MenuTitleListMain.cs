/*
 * Runs the title screen in three steps that must keep their order: OnAwake readies the parts,
 * Create makes the dialogs and connects the buttons, and OnStart fills the list and brings
 * everything in. Later changes of tab or filter go through ChangeList, and the ways to other
 * screens through LeaveFor, which takes the parts out first.
 */
namespace K7.Game;

/// <summary>The screen of the titles: it wires its five parts to each other, and takes them in and out together.</summary>
public sealed class MenuTitleListMain : Component
{
    [Authored] private UI m_ui = null!;

    /// <summary>
    /// Null until Create, though the list already holds this screen from OnAwake on.
    /// </summary>
    public MenuTitleListDialogManager dialog { get; private set; } = null!;

    public void OnAwake()
    {
        m_ui.tab.Init();
        m_ui.filter.Init();
        m_ui.list.Init(this, AppSceneMenuTitleList.TagName);
        m_ui.allReceive.SetButtonState(m_ui.list.IsEnableReceiveReward);
    }

    public void Create()
    {
        dialog = new MenuTitleListDialogManager();
        dialog.rewardItem.MoveDel(() => LeaveDetailFor(AppScreen.ScreenType.Mypage_Pressent_List));
        dialog.rewardMusic.MoveDel(() => LeaveDetailFor(AppScreen.ScreenType.Menu_Jukebox));
        // The rewards are taken when the dialog has gone out, not at the press.
        dialog.allReceive.SetReceiveReward(() => dialog.allReceive.Out(m_ui.list.AllReceive));
        m_ui.allReceive.OnPress(dialog.allReceive.In);
        // A filter change stays with the same kind of titles, so it asks for no download; a change
        // of tab does.
        m_ui.filter.OnChange(() => ChangeList(reposition: true, download: false));
        m_ui.tab.OnChange(() => ChangeList(reposition: false, download: true));
    }

    /// <summary>
    /// The badges and worn titles are brought up to date after the list has changed and before the
    /// parts come in, so no old state is seen.
    /// </summary>
    public void OnStart() => AppUICollider.While(this, opened => m_ui.list.Change(m_ui.tab.titleType, false, () =>
    {
        UpdateGet();
        UpdateSet();
        In(opened);
    }, reposition: false, download: true), AppSceneMenuTitleList.Instance!.Welcome);

    /// <summary>
    /// The list alone reports the end; the other parts are not waited for.
    /// </summary>
    public void In(Action? finish)
    {
        m_ui.set.In();
        m_ui.filter.In();
        m_ui.tab.In();
        m_ui.list.In(finish);
    }

    public void Out(Action? finish)
    {
        AppUICollider.UntilNextScreen(this);
        m_ui.set.Out();
        m_ui.filter.Out();
        m_ui.tab.Out();
        m_ui.list.Out(finish);
    }

    /// <summary>
    /// Reads the user's record directly, not the states kept in the list's data.
    /// </summary>
    public void UpdateSet() => m_ui.set.Show(SysUser.Instance.title_id, SysUser.Instance.title_id2);

    public void UpdateGet()
    {
        // With 3 rewards waiting, a tab shows its badge with 3; with 0 the badge is hidden.
        foreach (var type in MenuTitleListMainList.Kinds)
        {
            var count = m_ui.list.RewardCount(type);
            m_ui.tab.getTab(type).SetActivePop(count >= 1);
            m_ui.tab.getTab(type).SetPopNum(count);
        }
        m_ui.allReceive.SetButtonState(m_ui.list.IsEnableReceiveReward);
    }

    public void CreateAllReceiveDialog()
    {
        dialog.CreateAllReceiveListDialog();
        dialog.SetAllReceiveRewardText();
        dialog.SetAllReceiveRewardToPresent(() => LeaveFor(AppScreen.ScreenType.Mypage_Pressent_List));
        dialog.SetAllReceiveRewardToJukeBox(() => LeaveFor(AppScreen.ScreenType.Menu_Jukebox));
    }

    private void ChangeList(bool reposition, bool download) => AppUICollider.While(
        this, done => m_ui.list.Change(m_ui.tab.titleType, m_ui.filter.IsFilter, done, reposition, download));

    /// <summary>
    /// The detail dialog closes alongside the screen, without being waited for.
    /// </summary>
    private void LeaveDetailFor(AppScreen.ScreenType screen)
    {
        dialog.confirm.Out(null);
        LeaveFor(screen);
    }

    private void LeaveFor(AppScreen.ScreenType screen) => Out(() => AppSceneManager.Next(screen));

    [Authored]
    private sealed class UI
    {
        public MenuTitleListMainSet set = null!;
        public MenuTitleListMainFilter filter = null!;
        public MenuTitleListMainAllReceive allReceive = null!;
        public MenuTitleListMainTab tab = null!;
        public MenuTitleListMainList list = null!;
    }
}
