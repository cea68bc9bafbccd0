/*
 * Picks which small banners the home screen shows and remembers where each one's link leads.
 * Initialize runs bannerInit, which gathers the candidate rows, lets setbannerDelegate choose one
 * or two set methods, and runs them to fill the inherited bannerObjList. The links are then read
 * into m_links, one per banner and in the same order, before the items are made. GetPopType and
 * GetBannerEventId look up m_links with the inherited bannerScrollNumber, so the two lists must
 * stay in step.
 */
namespace K7.Game;

/// <summary>
/// The small banners of the home screen. They come in sets, by the screen to which they lead: events and revivals while there
/// are any, else the rookie missions, else the help.
/// </summary>
public sealed class MypageSubBanner : MypageBannerBase
{
    private const int DisplayType = 2;
    private const ulong Events = AppScreen.ScreenId_Mypage_EventTop, Revivals = AppScreen.ScreenId_Mypage_RevivalEventSelect;

    private readonly List<MMypageBannerObject> m_bannerCacheList = [];
    private Action? m_bannerCallBack;
    private bool m_revivalEventOpen;

    /// <summary>What each banner's link says, read once: it is asked for at every turn.</summary>
    private (AppSceneMypage.PopType Pop, int EventId)[] m_links = [];

    /// <summary>
    /// The cast turns a negative index into a huge one (-1 becomes 4294967295), so one comparison
    /// covers both ends. Outside the list, or before the links are read, the answer is the pair's
    /// default, with event 0.
    /// </summary>
    private (AppSceneMypage.PopType Pop, int EventId) CenteredLink =>
        (uint)bannerScrollNumber < m_links.Length ? m_links[bannerScrollNumber] : default;

    private static UEventRevivalSelectObject? ChosenRevival => SysUser.Instance.u_event_revival_select;

    public override void Initialize(Action? tapBannerAction, Action? changeBannerAction)
    {
        base.Initialize(tapBannerAction, changeBannerAction);
        bannerInit();
    }

    /// <summary>
    /// Meant to run once: it appends to the cache, which nothing here empties, so a second run
    /// would hold each row twice.
    /// </summary>
    public void bannerInit()
    {
        m_bannerCacheList.AddRange((SysMaster.Instance.m_mypage_banner ?? []).Where(row => row.display_type == DisplayType));
        setbannerDelegate();
        m_bannerCallBack?.Invoke();
        m_links = [.. bannerObjList.Select(ReadLink)];
        CreateBannerItem(AppSceneMypage.BANNER_ITEM2_PATH, "subBanner", 260);
    }

    /// <summary>Chooses the sets.</summary>
    public void setbannerDelegate()
    {
        if (SysMaster.Instance.m_event is not { Length: > 0 } events)
        {
            m_bannerCallBack = AppSceneMypage.TaskRookieAllClear() ? helpBanner : rookieBanner;
            return;
        }
        // Judged by the first revival row alone: its event must be known and have an end flag of
        // 0. It must be set before the chosen sets run, because checkEventOpen reads it.
        m_revivalEventOpen = SysMaster.Instance.m_event_revival is [var first, ..]
            && SysMaster.GetEventObjectPassEventId(first.event_id) is { event_ed_flag: 0 };
        if (!m_revivalEventOpen || ChosenRevival is not null)
        {
            m_bannerCallBack = eventBanner;
            return;
        }
        // Delegates run in the order they are added, so revival banners stand before those of
        // ended events.
        m_bannerCallBack = revivalBanner;
        // An event that has ended keeps its banner for as long as its rewards can be had.
        if (events.Any(row => !row.Traits.IsRevival && row.event_ed_flag == 1 && IsStillThere(row)))
            m_bannerCallBack += eventBanner;
    }

    public void rookieBanner() => setBannerObjList(AppScreen.ScreenId_Mypage_Mission_Rookie);

    public void revivalBanner() => setBannerObjList(Revivals);

    public void eventBanner() => setBannerObjList(Events);

    public void helpBanner() => setBannerObjList(AppScreen.ScreenId_Menu_Help);

    /// <summary>
    /// A row's own transition_link wins over the screen named in its url. Rows for events and
    /// revivals must also pass checkEventOpen; the other sets are taken as they are.
    /// </summary>
    public void setBannerObjList(ulong screenId) => bannerObjList.AddRange(m_bannerCacheList.Where(row =>
        ((ulong?)row.transition_link ?? ScreenIn(row.url)) == screenId
            && (screenId is not (Events or Revivals) || checkEventOpen(row))));

    public bool checkEventOpen(MMypageBannerObject banner)
    {
        if (banner.transition_type == (int)TransitionType.NextScene)
            return false;
        if (TransitionSearch(banner.url, Search.Type) != AppSceneMypage.LinkRevival)
            return true;
        // The number means different things: on a link to the selection screen it is an
        // event_revival_id, otherwise the event_id of the revival already chosen. A link without a
        // number is null, equals neither, and hides the banner.
        var param = ParamOf(banner);
        if (ScreenIn(banner.url) == Revivals)
            return ChosenRevival is null && m_revivalEventOpen
                && SysMaster.Instance.m_event_revival!.Any(row => row.event_revival_id == param);
        return ChosenRevival is { } chosen && chosen.event_id == param
            && SysMaster.GetEventObjectPassEventId(chosen.event_id) is { } revived && IsStillThere(revived);
    }

    public AppSceneMypage.PopType GetPopType() => CenteredLink.Pop;

    /// <summary>The event of the banner in the middle; 0 when it has none.</summary>
    public int GetBannerEventId() => CenteredLink.EventId;

    private static (AppSceneMypage.PopType, int) ReadLink(MMypageBannerObject banner)
    {
        if (banner.transition_link is not null)
            return default;
        var isEvent = TransitionSearch(banner.url, Search.Type) is AppSceneMypage.LinkEvent or AppSceneMypage.LinkRevival;
        return (ScreenIn(banner.url) == Revivals ? AppSceneMypage.PopType.Open : AppSceneMypage.PopType.None,
            isEvent ? ParamOf(banner) ?? 0 : 0);
    }

    private static int? ParamOf(MMypageBannerObject banner) =>
        AppSceneMypage.NumberIn(TransitionSearch(banner.url, Search.Param));

    /// <summary>
    /// The end moment itself still counts as open.
    /// </summary>
    private static bool IsStillThere(MEventObject row) => SysRequest.StringToDate(row.ed_date) >= AppUser.Date;
}
