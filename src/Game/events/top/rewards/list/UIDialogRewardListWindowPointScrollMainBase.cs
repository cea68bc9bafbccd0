/*
 * Builds, orders and shows the rows of rewards for points. Init comes first: it stores the event
 * and gives the scroll view the callback that fills a row. Setup or SetupSpot then loads the
 * rewards, may add repeating ones and puts the reached ones last, and onWindow tells the scroll
 * view how many rows there are. Subclasses must choose the order, and may change the unit, the
 * message, the loading and the repeating rewards.
 */
namespace K7.Game;

/// <summary>Base of the lists of rewards for points: what is still to come stands first, what was reached last.</summary>
public abstract partial class UIDialogRewardListWindowPointScrollMainBase : MonoAutoHierarchy
{
    [Part] protected UIScrollViewCamera m_scrollviewCam = null!;
    [Part("Label_Message")] protected Label? m_label;
    protected int m_eventId;
    protected EventKind m_eventType;
    protected int? m_unitNameId;
    protected LoopRewardItemList? m_loopRewardItemList;
    protected List<MEventPointRewardObjectExtension> m_eventRewardList = [];
    private string m_tagName = "";
    private bool m_inited;

    protected EventTraits Traits => EventTraits.Of(m_eventType);

    public void Init(int eventId, string tagName)
    {
        var shown = SysMaster.GetEventObjectPassEventId(eventId);
        (m_eventId, m_tagName, m_unitNameId) = (eventId, tagName, shown?.unit_name_id);
        m_eventType = shown?.Kind ?? EventKind.Normal;
        // Starting the scroll view once is enough, as the callback reads the event, list and unit
        // from the fields each time.
        if (!m_inited)
            m_scrollviewCam.OnStart(UIDialogRewardListItemPoint.Path, 0, tagName, setPointItem, null);
        m_inited = true;
        // Runs after the fields are set, so that a subclass can replace the unit.
        init();
    }

    /// <summary>Lists the rewards of the whole event, by the points that the player has now.</summary>
    public void Setup()
    {
        setupMsgLabel();
        setPointRewardList();
        // On a map, repeating rewards belong to a cleared spot and are added by SetupSpot.
        if (!Traits.HasMap)
            addLoopRewardList();
        sortRewardList();
    }

    /// <summary>Lists those of one spot. Once it is cleared they come round again, and the first tells how far it is.</summary>
    public void SetupSpot(Sys.OutingSpot spot)
    {
        setPointRewardList();
        m_eventRewardList.RemoveAll(row => row.spot_id != (int)spot);
        m_eventRewardList.ForEach(row => row.SetSpotEnable(true));
        var own = SysUser.GetEventOutingSpotObject(m_eventId, (int)spot);
        if (own is { clear_flag: not 0 })
        {
            m_loopRewardItemList = new();
            m_loopRewardItemList.SetLoopSpotRewardItem(m_eventId, spot);
            m_eventRewardList = m_loopRewardItemList.AddLoopRewardItem(m_eventRewardList, m_eventId, own.event_point, spot);
        }
        sortOutingRewardListClear();
        // Has to follow the ordering, which decides the row that stands first: one not yet
        // reached, if there is any.
        m_eventRewardList.FirstOrDefault()?.SetLoopRewardPtFrag(own is { clear_flag: 1 });
    }

    public virtual void onWindow() => m_scrollviewCam.OnFilter(m_eventRewardList.Count, true);

    protected virtual void init()
    {
    }

    protected virtual void setupMsgLabel()
    {
    }

    protected virtual void setPointRewardList() =>
        m_eventRewardList = SysMaster.GetEventPointRewardObjectExtensionList(m_eventId) ?? [];

    protected virtual void addLoopRewardList()
    {
    }

    protected abstract void sortRewardList();

    protected void sortRewardListClear()
    {
        var points = SysUser.GetEventPoint(m_eventId);
        PutLast(row => points >= row.min_event_point);
    }

    /// <summary>
    /// A spot without a record gives null, which compares as false, so its rewards count as still
    /// to come.
    /// </summary>
    protected void sortOutingRewardListClear() =>
        PutLast(row => SysUser.GetEventOutingSpotObject(m_eventId, row.spot_id)?.event_point >= row.min_event_point);

    /// <summary>
    /// Rewards to come keep their order, while reached ones run from the highest down, on a map by
    /// spot first. With 250 points, rows of 100, 200, 300 and 400 become 300, 400, 200, 100.
    /// </summary>
    private void PutLast(Func<MEventPointRewardObjectExtension, bool> isReached) => m_eventRewardList =
    [
        .. m_eventRewardList.Where(row => !isReached(row)),
        .. m_eventRewardList.Where(isReached)
            .OrderByDescending(row => (Traits.HasMap ? row.spot_id : 0, row.min_event_point)),
    ];

    /// <summary>
    /// The index is a place in the ordered list, so the count given to the scroll view must match
    /// that list.
    /// </summary>
    private void setPointItem(int index, SceneObject item) =>
        item.GetComponent<UIDialogRewardListItemPoint>()!.Init(m_eventId, m_eventRewardList[index], m_unitNameId, m_tagName);
}
