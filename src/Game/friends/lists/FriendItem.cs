/*
 * Carries what the friend lists share: loading, sorting, drawing the rows, the tab's badge and the
 * dialogs. Bind has to come first, as it sets the parent and tab that the rest relies on; then In
 * or On shows the list and Hide puts it away. Showing and refreshing both pass through
 * afterDownload, which starts the download, waits through Proc until it is over, and then redraws
 * the rows and calls the subclass's refresh and resetLabel. The scroll view asks setupItem for
 * rows by index into m_rows, a copy of the entries in the order shown. Subclasses supply the kind
 * of list, the row's path and what its buttons do.
 */
using ItemType = K7.Game.AppSceneFriend.ItemType;
using TextId = K7.Game.FixedStringAppStringFriend.ID;

namespace K7.Game;

/// <summary>Base of the four lists. A list is drawn once the pictures of its rows are here.</summary>
public abstract class FriendItem : LoadingRequestObject
{
    [Authored] protected UIScrollViewCamera m_scrollView = null!;
    [Authored] private CommonAnimatorObject m_window = null!;
    [Authored] private Label m_labelBlank = null!;

    /// <summary>What stands beside a single card, and beside two.</summary>
    [Authored] private SceneObject[] m_rest = [];

    private CommonTabButton m_tab = null!;
    /// <summary>
    /// True from Show until Hide. It keeps Hide from clearing the new marks of a list that the
    /// player has not opened.
    /// </summary>
    private bool m_isShow;

    /// <summary>The entries as the rows show them, from the top.</summary>
    private List<FriendData> m_rows = [];

    /// <summary>The entry that was acted on last.</summary>
    public FriendData? Data { get; private set; }
    public FriendMain Parent { get; private set; } = null!;

    /// <summary>
    /// Hides the method of object: called on a list, this gives the kind of list and not its
    /// runtime type.
    /// </summary>
    public new abstract ItemType GetType();

    public abstract string GetPath();

    public List<FriendData> GetFriendData() => AppSceneFriend.DataManager.ListOf(GetType());

    public void Bind(FriendMain parent, CommonTabButton tab)
    {
        (Parent, m_tab) = (parent, tab);
        // A tap on the tab that is already on is ignored, so it doesn't load the list again.
        tab.SetDelegate(state =>
        {
            if (state != CommonTabButton.State.On)
                Parent.SetItem(GetType());
        });
        // Starts with 0 rows; the real number comes from ResetScrollView once the data is there.
        m_scrollView.OnStart(GetPath(), 0, AppSceneFriend.TagName, setupItem, null);
        onAwake();
    }

    public void In()
    {
        Show(true);
        m_window.In();
    }

    public void On()
    {
        Show(false);
        m_window.On();
    }

    public void Out() => m_window.Out();

    /// <summary>Entries are new until the player leaves their tab.</summary>
    public void Hide()
    {
        Object.SetActive(false);
        // Drops a wait that is still running, or the hidden list would be drawn when its download
        // ends.
        Proc.Func = null;
        if (!m_isShow)
            return;
        m_isShow = false;
        GetFriendData().ForEach(entry => entry.isNew = false);
        SetNotice(false);
    }

    public void Refresh() => afterDownload(ResetScrollView, true);

    public void RefreshInit() => afterDownload(ResetScrollView, false);

    /// <summary>The rows stay as they are, unless somebody has come or gone meanwhile.</summary>
    public void FlowerOKRefresh() => afterDownload(() =>
    {
        // Needs each player id to occur once, since ToDictionary throws on a duplicate.
        var fresh = GetFriendData().ToDictionary(entry => entry.playerId);
        // Equal counts, with each old id found again, mean the same people. Rows 5, 3, 9 against
        // fresh data 9, 5, 3 stay in the order 5, 3, 9 and only swap in the new entries, so
        // setupItem later sees the new flower flags. Against 5, 3 the list is drawn anew.
        if (fresh.Count == m_rows.Count && m_rows.TrueForAll(row => fresh.ContainsKey(row.playerId)))
            m_rows = m_rows.ConvertAll(row => fresh[row.playerId]);
        else
            ResetScrollView();
    }, true);

    public void ResetScrollView()
    {
        // The sort has to precede the copy, because the rows take their order from it.
        FriendDialogSort.Sort(GetFriendData());
        m_rows = [.. GetFriendData()];
        m_scrollView.OnFilter(m_rows.Count, false);
        m_labelBlank.Object.SetActive(m_rows.Count == 0);
        // Entry 0 is on with exactly one row and entry 1 with exactly two. With no rows, or more
        // rows than entries, all are off.
        for (var i = 0; i < m_rest.Length; i++)
            m_rest[i].SetActive(m_rows.Count == i + 1);
    }

    /// <summary>The badge on the list's tab.</summary>
    public void SetNotice(bool isOn) => m_tab.SetActivePop(isOn);

    protected static string Text(TextId id) => SysString.GetFriend(id);

    protected static void Enable(CommonButton button, bool isOn)
    {
        button.SetGreyedOut(!isOn);
        button.EnableCollider(isOn);
    }

    /// <summary>A question before something is done to all rows.</summary>
    protected static KeptDialog<UIDialogSimple> Question(TextId title, Func<string> text, Action yes)
    {
        // The button callbacks refer to the dialog that is only being made here. They run on a
        // later tap, when kept has its value.
        KeptDialog<UIDialogSimple> kept = null!;
        return kept = new(() => UIDialogManager.CreateSimple_NoYes(
            UIDialog.Icon.Caution, Text(title), text(), _ => kept.Out(), _ => kept.Out(yes), App.UI.Front,
            AppSceneFriend.TagName));
    }

    protected void onNotice() => SetNotice(GetFriendData().Exists(entry => entry.isNew));

    /// <summary>
    /// Remembers the entry in Data before the dialog opens, so the choice is known by the time of
    /// an answer.
    /// </summary>
    protected void confirm(FriendData data, AppSceneFriend.RequestType type) =>
        AppSceneFriend.OpenDialogConfirm(Data = data, type);

    protected abstract void onAwake();

    /// <summary>Brings the list's own buttons up to date.</summary>
    protected abstract void refresh();

    protected abstract void resetLabel(bool playOn);

    protected abstract void onItemMain(FriendData data, FriendScrollItem item);

    protected virtual void onItemSub(FriendData data, FriendScrollItem item)
    {
    }

    protected virtual void onItemDetail(FriendData data, FriendScrollItem item) => AppSceneFriend.OpenDialogInfo(data, GetType());

    private void Show(bool init)
    {
        Parent.SetDialogSort(GetType(), refresh);
        Object.SetActive(true);
        m_isShow = true;
        // The first showing passes playOn as false, a return to the list passes true.
        afterDownload(ResetScrollView, !init);
    }

    /// <summary>
    /// A new call takes the place of a wait that is still running, so only the last resetRows is
    /// carried out.
    /// </summary>
    private void afterDownload(Action resetRows, bool playOn)
    {
        AppSceneFriend.DataManager.Download(GetType());
        Proc.FuncUpdate = () =>
        {
            if (AppResourceManager.IsDownload)
                return;
            // Cleared before the steps below, so that they run once and a function they put into
            // Proc is not wiped out.
            Proc.Func = null;
            resetRows();
            refresh();
            resetLabel(playOn);
        };
    }

    /// <summary>
    /// The index is valid as long as the scroll view's count matches m_rows; ResetScrollView sets
    /// both together and FlowerOKRefresh keeps the count.
    /// </summary>
    private void setupItem(int index, SceneObject row)
    {
        var item = row.GetComponent<FriendScrollItem>()!;
        item.SetItemDelegate(null, onItemDetail, onItemMain, onItemSub);
        item.Setup(m_rows[index]);
        // Only in the friends list does the second button depend on the flower. In the other lists
        // it is left as it is.
        if (GetType() == ItemType.Friend)
            item.EnableButtonSub(m_rows[index].flower_active_flag == 0);
    }
}
