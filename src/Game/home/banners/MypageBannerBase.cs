/*
 * Moves a ring of banners and keeps its dots in step. A subclass fills bannerObjList and then
 * calls CreateBannerItem, which makes an item and a dot for each entry, so one index serves all
 * three lists. Arrows and the timer go through bannerScroll, a pull by hand through
 * SetCenterBanner; both relight the dots and report the change. Relighting also asks for the
 * pictures of the middle banner and its neighbours, which is how the others are left until they
 * are needed.
 */
using K7.Engine.Input;

namespace K7.Game;

/// <summary>Banners that go round in a window, with a dot for each. One is in the middle, and a tap means that one.</summary>
public abstract class MypageBannerBase : BannerDownloadBase
{
    private const string DotOff = "Mp_Point_0", DotOn = "Mp_Point_1";

    [Part("Ctrl_Point")] private SceneObject m_ctrlPoint = null!;
    [Part("Ctrl_Point/*")] private Grid m_bannerGrid = null!;
    [Part("Point")] private Sprite m_bannerGridPint = null!;
    [Part] private ScrollView m_bannerScrollView = null!;
    [Part] private UICenterOnChild m_bannerScrollViewGrid = null!;
    [Part("Strip")] private BoxCollider m_bannerScrollCollider = null!;

    private SceneObject[] m_bannerList = [];
    private Sprite[] m_bannerPintList = [];
    /// <summary>
    /// The place of the lit dot. IsNear measures from it, so it also decides which pictures are
    /// wanted.
    /// </summary>
    private int m_bannerPintBeforeNumber;
    private Action? m_changeBannerAction;
    private bool repositionFlag;

    protected MypageBannerBase() => IsResting = true;

    public enum Direction
    {
        Right,
        Left,
    }

    public List<MMypageBannerObject> bannerObjList { get; } = [];

    /// <summary>The place of the banner in the middle.</summary>
    public int bannerScrollNumber { get; set; }

    public bool IsHeld => m_bannerScrollView.IsPressed;

    /// <summary>
    /// Null when there are no banners. The getters then give 0, null or an empty string, and as 0
    /// is no TransitionType, a tap does nothing.
    /// </summary>
    private MMypageBannerObject? Centered => bannerObjList.ElementAtOrDefault(bannerScrollNumber);

    /// <param name="changeBannerAction">Runs whenever another banner comes to the middle.</param>
    public virtual void Initialize(Action? tapBannerAction, Action? changeBannerAction)
    {
        m_changeBannerAction = changeBannerAction;
        m_bannerScrollCollider.Object.OnTap(tapBannerAction);
    }

    public int GetTapBannerTransitionType() => Centered?.transition_type ?? 0;

    public long? GetTapBannerTransitionLink() => Centered?.transition_link;

    public string GetTapBannerUrl() => Centered?.url ?? "";

    public int GetTapBannerID() => Centered?.banner_id ?? 0;

    public void Auto() => BannerScrollDirection(Direction.Right);

    public void BannerScrollDirection(Direction direction)
    {
        // May step one place beyond either end; bannerScroll brings it back into range.
        bannerScrollNumber += direction == Direction.Left ? -1 : 1;
        bannerScroll();
    }

    /// <summary>Brings <see cref="bannerScrollNumber"/> to the middle; beyond one end comes the other.</summary>
    public void bannerScroll()
    {
        var count = m_bannerList.Length;
        if (count == 0)
            return;
        reposition();
        // With 4 banners, -1 becomes 3 and 4 becomes 0. It jumps to the opposite end and doesn't
        // count on round the ring: 6 would also become 0, not 2.
        bannerScrollNumber = bannerScrollNumber < 0 ? count - 1 : bannerScrollNumber >= count ? 0 : bannerScrollNumber;
        // Comes after the wrap, since whoever listens may look up the banner by its number.
        m_changeBannerAction?.Invoke();
        setBannerPintColor(m_bannerPintBeforeNumber, bannerScrollNumber);
        // If this reports the same banner through onCenter, SetCenterBanner finds the number
        // already set and returns, so the change isn't announced twice.
        m_bannerScrollViewGrid.CenterOn(m_bannerList[bannerScrollNumber]);
    }

    /// <param name="bannerName">What the files of the pictures begin with.</param>
    /// <param name="itemSize">From one banner to the next.</param>
    public void CreateBannerItem(string itemPath, string bannerName, int itemSize)
    {
        // bannerObjList has to be complete by now; entries added later get neither item nor dot.
        var count = bannerObjList.Count;
        m_ctrlPoint.SetActive(count > 1);
        m_bannerScrollCollider.GetComponent<DragScrollView>()!.Enabled = count > 1;
        if (count == 0)
            return;
        // Adds to the present width: 6 banners give 6 * 13 - 52 = 26 more, 7 give 39.
        if (count > 5)
            m_ctrlPoint.FindDeep("FrameTab")!.GetComponent<Sprite>()!.Width += count * 13 - 52;

        var holder = m_bannerScrollViewGrid.Object;
        (m_bannerList, m_bannerPintList) = (new SceneObject[count], new Sprite[count]);
        for (var i = 0; i < count; i++)
        {
            // The lambda below is asked again later. It needs its own copy, because all lambdas
            // would share the loop's i, which ends at count.
            var place = i;
            m_bannerList[i] = AppUIManager.CreateInstance(itemPath, holder, AppSceneMypage.TagName);
            var item = m_bannerList[i].GetComponent<MypageBennerItem>()!;
            Run(BannerResorceDownload(
                item.imgBnr, item.indicator, bannerName + i, AppSceneMypage.BANNER_DEFAULT_PATH, bannerObjList[i].banner_url,
                AppSceneMypage.TagName, () => IsNear(place)));
            // The first dot is the one already in the layout, and serves as the pattern for the
            // rest.
            m_bannerPintList[i] = i == 0 ? m_bannerGridPint : CopyDot();
        }
        // The neighbours stay on: they have to be there when the player pulls them into the window.
        var round = holder.AddComponent<UIWrapContent>();
        (round.itemSize, round.cullContent) = (itemSize, false);
        m_bannerScrollViewGrid.onCenter = SetCenterBanner;
        holder.GetComponent<Grid>()!.LayOut();
        m_bannerPintList[0].SpriteName = DotOn;
        m_bannerGrid.LayOut();
    }

    public void setBannerPintColor(int before, int after)
    {
        if (m_bannerPintList.Length == 0)
            return;
        // Off before on, so that a dot stays lit when both places are the same, as with a single
        // banner.
        m_bannerPintList[before].SpriteName = DotOff;
        m_bannerPintList[after].SpriteName = DotOn;
        // Has to be set before the loop, as IsNear measures from it.
        m_bannerPintBeforeNumber = after;
        for (var i = 0; i < m_bannerList.Length; i++)
            if (IsNear(i))
                Expect(m_bannerList[i].GetComponent<MypageBennerItem>()!.imgBnr);
    }

    public void reposition()
    {
        // The layout is done once, at the first bannerScroll that has banners; later calls return
        // here.
        if (repositionFlag)
            return;
        repositionFlag = true;
        m_bannerScrollViewGrid.GetComponent<Grid>()!.LayOut();
        m_bannerScrollViewGrid.GetComponent<UIWrapContent>()?.WrapContent();
    }

    /// <summary>The player has pulled this banner to the middle.</summary>
    public void SetCenterBanner(SceneObject obj)
    {
        // An object that isn't in the list gives -1 and is ignored, as is the banner already in
        // the middle.
        var place = Array.IndexOf(m_bannerList, obj);
        if (place < 0 || place == bannerScrollNumber)
            return;
        setBannerPintColor(m_bannerPintBeforeNumber, place);
        bannerScrollNumber = place;
        m_changeBannerAction?.Invoke();
    }

    /// <summary>Whether the player can pull it into the window now.</summary>
    private bool IsNear(int place)
    {
        // The distance is taken round the ring. With 6 banners and place 0 in the middle, place 5
        // is 5 steps one way but 1 the other, so it is near; place 3 is 3 either way and isn't.
        var steps = Math.Abs(place - m_bannerPintBeforeNumber);
        return Math.Min(steps, m_bannerList.Length - steps) <= 1;
    }

    private Sprite CopyDot() =>
        AppUIManager.CreateInstance(m_bannerGridPint.Object, m_bannerGrid.Object, AppSceneMypage.TagName).GetComponent<Sprite>()!;
}
