/*
 * Shows one scroll list of title plates per kind and carries a tap on a plate through to the
 * server and back. Change filters the titles of a kind, shows that kind's list and hides the
 * others. A tap opens the confirm dialog, whose buttons claim the reward or put the title on in
 * the first or second place. After the server's answer the data is rebuilt, the current list
 * redrawn and the owner told through UpdateGet or UpdateSet. Init must run first, then Change,
 * because the current list is undefined until a kind has been chosen.
 */
namespace K7.Game;

/// <summary>The plates of the titles, with a list for each kind, and all that follows from a tap on one.</summary>
public sealed class MenuTitleListMainList : CommonAnimatorObject
{
    public static readonly Sys.TitleType[] Kinds = [Sys.TitleType.Main, Sys.TitleType.Event];

    private readonly ListManager m_manager = new();

    [Authored] private ListTitle[] m_list = [];
    [Authored] private Label m_count = null!;
    private MenuTitleListMain m_main = null!;
    private string m_tagName = "";

    public bool IsEnableReceiveReward => Array.Exists(Kinds, type => RewardCount(type) > 0);

    private static MenuTitleListDataManager Data => MenuTitleListDataManager.Instance!;

    /// <summary>
    /// The enum value less one is the index, so the order of m_list must follow the enum: value 1
    /// takes the first list. Before the first Change titleType is 0, which gives index -1 and
    /// throws.
    /// </summary>
    private ListTitle Current => m_list[(int)m_manager.titleType - 1];

    public override void Reset()
    {
        base.Reset();
        // The order in which the scroll views are found becomes the index that Current uses.
        // Inactive ones must be included, since Change leaves just one list active.
        m_list = [.. Object.GetComponentsInChildren<UIScrollViewCamera>(includeInactive: true).Select(ListTitle.Of)];
    }

    public void Init(MenuTitleListMain main, string tagName)
    {
        (m_main, m_tagName) = (main, tagName);
        foreach (var type in Kinds)
            Data.Create(type);
    }

    /// <param name="filter">Whether to show earned titles only.</param>
    /// <param name="download">Whether their plates are fetched first.</param>
    public void Change(Sys.TitleType type, bool filter, Action finish, bool reposition, bool download)
    {
        m_manager.Change(type, filter);
        // Counts over the whole kind and not over the filtered list, so the filter doesn't alter
        // the label: 3 open titles with a Data.Count of 10 read "3/10" either way.
        m_count.Text = $"{Titles(type).Count(title => title.state.open)}/{Data.Count(type)}";
        if (download)
            m_main.Run(Data.DownloadSearch(type, Show));
        else
            Show();

        void Show()
        {
            foreach (var list in m_list)
                list.scroll.SetActive(list == Current);
            // Only OnStart hands over the item prefab and the fill callback. The other branch
            // passes just the new count, so Fill has to look its titles up afresh at each call.
            if (Current.camera.IsRecycle)
                Current.camera.OnFilter(m_manager.Shown.Count, reposition);
            else
                Current.camera.OnStart(
                    AppSceneMenuTitleList.PathItem, m_manager.Shown.Count, m_tagName, (i, item) => Fill(type, i, item), null);
            Current.blankText.SetActive(m_manager.Shown.Count < 1);
            finish();
        }
    }

    public int RewardCount(Sys.TitleType type) => Titles(type).Count(title => title.state.IsReceivable);

    public void AllReceive() => MenuTitleListManager.ConnectRewardGet(
        [.. Kinds.SelectMany(Titles).Where(title => title.state.IsReceivable).Select(title => title.titleId)], rewards =>
        {
            // Runs even when no reward came back, so the list and the owner are brought up to date
            // before the early return.
            Refresh();
            m_main.UpdateGet();
            if (rewards.Length == 0)
                return;
            m_main.CreateAllReceiveDialog();
            m_main.dialog.InAllReceiveReward(rewards);
        });

    private static List<MenuTitleListData> Titles(Sys.TitleType type) => Data.GetList(type) ?? [];

    /// <summary>
    /// Reads by the type its list was started with, not by the current one, so a list keeps drawing
    /// its own kind after the tab has changed.
    /// </summary>
    private void Fill(Sys.TitleType type, int index, SceneObject item) =>
        item.GetComponent<MenuTitleListItemMain>()!.Show(m_manager.ShownOf(type)[index], itemClick);

    /// <summary>
    /// Doesn't filter again: the count is that of the list made by the last Change, and false keeps
    /// the list from being repositioned.
    /// </summary>
    private void Refresh()
    {
        Data.ReCreate();
        Current.camera.OnFilter(m_manager.Shown.Count, false);
    }

    /// <summary>
    /// One dialog object serves all titles, so the three actions are set anew at each tap, each
    /// bound to the tapped title.
    /// </summary>
    private void itemClick(MenuTitleListData title) => m_main.dialog.confirm.Set(title)
        .EventGet(() => connectGet(title)).EventMain(() => connectMain(title)).EventSub(() => connectSub(title)).In();

    /// <summary>The title's dialog stays open below the notice, and offers to put the title on afterwards.</summary>
    private void connectGet(MenuTitleListData title) => MenuTitleListManager.ConnectRewardGet([title.titleId], rewards =>
    {
        // The first reward alone picks the notice and its wording, while Goods below receives them
        // all. An empty answer skips the notice and goes straight to Received.
        if (rewards is not [{ type: var type, option_id: var option, num: var num }, ..])
        {
            Received();
            return;
        }
        var name = MenuTitleListData.Reward.GetName(type, option);
        MenuTitleListDialogBaseReward notice = MenuTitleListData.Reward.IsTypeMusic(type)
            ? m_main.dialog.rewardMusic.Set(name)
            : m_main.dialog.rewardItem.Set(
                name, MenuTitleListData.Reward.GetRewardNum(type, option, num), MenuTitleListData.Reward.GetSuffix(type, option));
        notice.Goods(rewards);
        notice.InDel(Received).In();

        void Received()
        {
            Refresh();
            m_main.UpdateGet();
            m_main.dialog.confirm.BtnChange(title);
        }
    });

    // A title that is worn in the other place changes places with the one here.
    private void connectMain(MenuTitleListData title) =>
        Wear(title, title.titleId, title.state.sub ? SysUser.Instance.title_id : SysUser.Instance.title_id2);

    /// <summary>
    /// With 7 in the first place and 9 in the second, asking for 7 as second sends (9, 7). The
    /// Value is there because the confirm dialog disables this button for the first title while the
    /// second place is empty.
    /// </summary>
    private void connectSub(MenuTitleListData title) =>
        Wear(title, title.state.main ? SysUser.Instance.title_id2!.Value : SysUser.Instance.title_id, title.titleId);

    /// <summary>
    /// The notice waits until the confirm dialog has gone out, which itself waits for the server's
    /// success.
    /// </summary>
    private void Wear(MenuTitleListData title, int mainId, int? subId) =>
        MenuTitleListManager.ConnectTitleSet(mainId, subId, () => m_main.dialog.confirm.Out(() => TellWorn(title)));

    private void TellWorn(MenuTitleListData title) => m_main.dialog.set.Set(title.titleName).InDel(() =>
    {
        Refresh();
        m_main.UpdateSet();
    }).In();

    [Authored]
    private sealed class ListTitle
    {
        public SceneObject scroll = null!;
        public UIScrollViewCamera camera = null!;
        public SceneObject blankText = null!;

        public static ListTitle Of(UIScrollViewCamera camera) => new()
        {
            camera = camera,
            scroll = camera.Object.Parent!.Parent!,
            blankText = camera.Object.Parent.Parent!.Find("Label_Blank")!,
        };
    }

    /// <summary>Which kind is on, and which titles each kind's list shows.</summary>
    private sealed class ListManager
    {
        private readonly Dictionary<Sys.TitleType, List<MenuTitleListData>> m_shown = [];

        public Sys.TitleType titleType { get; private set; }

        public List<MenuTitleListData> Shown => m_shown[titleType];

        public List<MenuTitleListData> ShownOf(Sys.TitleType type) => m_shown[type];

        /// <summary>
        /// Sets titleType before filtering, and FindAll makes a new list, so the source data keeps
        /// all its titles. Shown throws for a kind that has never been through here.
        /// </summary>
        public void Change(Sys.TitleType type, bool filter) =>
            m_shown[titleType = type] = Titles(type).FindAll(title => !filter || title.state.open);
    }
}
