/*
 * Drives the friends' screen. Setup stores which list comes first, Play requests the data, and
 * only its callback runs setup, which shows that list and wires the sort buttons. SetItem then
 * switches between the lists. The sort order itself is kept by FriendDialogSort; a list hands over
 * its re-sorting callback through SetDialogSort, and onSorted calls it whenever the key or the
 * direction has been chosen.
 */
using static K7.Game.FriendDialogSort;
using ArrowType = K7.Game.CommonSortButtonSet.ArrowType;
using ItemType = K7.Game.AppSceneFriend.ItemType;
using TextId = K7.Game.FixedStringAppStringFriend.ID;

namespace K7.Game;

/// <summary>The friends' screen: four lists under tabs, their order, and how many the shown one has.</summary>
public sealed class FriendMain : LoadingRequestObject
{
    [Authored] private CommonTab m_tab = null!;
    [Authored] private CommonButton m_buttonChat = null!;
    [Authored] private CommonSortButtonSet m_sort = null!;
    [Authored] private AppSceneFriend.AnimatorObject m_info = null!;
    [Authored] private SceneObject m_count = null!;
    [Authored] private Label m_countName = null!;
    [Authored] private Label m_countNum = null!;

    /// <summary>In the order of the tabs.</summary>
    [Authored] private FriendItem[] m_items = [];

    private ItemType m_type;
    private ItemType m_sortType;
    private FriendDialogSort? m_dialogSort;
    private Action? m_afterSort;

    /// <summary>The list that is shown.</summary>
    public FriendItem? Item { get; private set; }

    /// <summary>Says which list is shown first.</summary>
    public void Setup(ItemType type) => m_type = type;

    /// <inheritdoc cref="Setup"/>
    public void SetItemType(ItemType type) => Setup(type);

    /// <summary>
    /// The type is read when the callback runs, so Setup has to be called before the answer
    /// arrives; otherwise the enum's default is shown.
    /// </summary>
    public void Play(bool isChat) => AppSceneFriend.RequestInfo(() => setup(isChat));

    public void Out(Action? finishDel)
    {
        AppUICollider.UntilNextScreen(this);
        m_tab.Out(finishDel);
        m_info.Out();
        m_sort.Out();
        Item?.Out();
    }

    /// <summary>
    /// Does nothing until SetItem has chosen a list.
    /// </summary>
    public void RefreshItem() => Item?.Refresh();

    /// <summary>
    /// The type's number indexes both m_items and the tabs, so those must follow the order of
    /// ItemType.
    /// </summary>
    public void SetItem(ItemType type)
    {
        // Has to be read before Item is assigned: the first list enters with In, each later one
        // with On.
        var isFirst = Item is null;
        Item = m_items[(int)type];
        m_tab.SelectOneButton((int)type);
        foreach (var other in m_items.Where(item => item != Item))
            other.Hide();
        if (isFirst)
            Item.In();
        else
            Item.On();
    }

    public void SetListNumber(string text, int count, int max, bool isShown, bool playOn)
    {
        m_count.SetActive(isShown);
        m_countName.Write(text);
        m_countNum.Text = $"{count}/{max}";
        if (isShown && playOn)
            m_info.On();
    }

    /// <param name="finishDel">Runs when the list has been put into another order.</param>
    public void SetDialogSort(ItemType type, Action finishDel)
    {
        // Comes before the label is written, since it can change the stored key: FriendTerm
        // becomes LastLogin for a list other than friends, and SortName reads the stored key.
        SetSortType(type);
        (m_sortType, m_afterSort) = (type, finishDel);
        m_sort.SetLabel(SortName);
    }

    /// <summary>Binds the lists itself: those that are hidden don't wake, but their tabs and badges must work.</summary>
    protected override void Wake()
    {
        // An item's position picks its tab button, so there must be at least as many buttons as
        // items.
        foreach (var (i, item) in m_items.Index())
            item.Bind(this, m_tab.Button[i]);
        m_buttonChat.SetDelegate(_ => onChat());
    }

    private void setup(bool isChat)
    {
        SetItem(m_type);
        m_sort.SetArrow(GetScendingType() == ScendingType.Ascending ? ArrowType.Up : ArrowType.Down);
        m_sort.SetDelegateMain(onSortTitle);
        m_sort.SetDelegateSub(arrow =>
        {
            // The direction is stored before onSorted runs, because Sort reads it from the store
            // and not from an argument.
            SetScendingType(arrow == ArrowType.Up ? ScendingType.Ascending : ScendingType.Descending);
            onSorted();
        });
        AppUICollider.While(this, done => m_tab.In(done), () =>
        {
            if (isChat)
                onChat();
        });
        m_sort.In();
        m_info.In();
    }

    /// <summary>
    /// The first tap makes the dialog and keeps it in m_dialogSort; later taps only set it up
    /// again. onSorted is handed over just once, which is enough because it looks up m_afterSort
    /// when it runs.
    /// </summary>
    private void onSortTitle() =>
        FriendDialog.Show(
            m_dialogSort, made => CreateInSync(made, onSorted), dialog => (m_dialogSort = dialog).Setup(m_sortType));

    private void onSorted()
    {
        Item?.ResetScrollView();
        m_afterSort?.Invoke();
        m_sort.SetLabel(SortName);
    }

    // There is no service behind the button, and it says so.
    private void onChat() => Proc.Func = () =>
    {
        // Returns while a download runs and waits for the next call; afterwards it clears
        // Proc.Func first, so that the dialog opens once.
        if (AppResourceManager.IsDownload)
            return;
        Proc.Func = null;
        LobiManager.Instance?.OpenChat();
        AppSceneFriend.OpenDialogCommom(SysString.GetFriend(TextId.Fr_Chat), SysString.GetFriend(TextId.Fr_NoChat), null);
    };
}
