/*
 * Runs the header shown on screens of the Mypage header type, the home screen among them. Init
 * hides it and ties the tap areas to their dialogs. ChangeScene then compares the header types of
 * the current and the next screen, plays the header in or out when they differ, and refreshes
 * gems, coins and rank. OnUpdate looks up LP, SP, battery and clock while the header is shown. The
 * nested Rank stays silent until In starts it; from then on each Refresh also checks whether a
 * milestone has to be reported.
 */
using System.Globalization;
using K7.Engine.Input;
using Pelora.Common;

namespace K7.Game;

/// <summary>
/// The header of the home screen: rank, LP, SP, gems, coins, battery and clock. What can be filled up opens its dialog at a tap.
/// </summary>
public sealed class CommonHeaderMypageManager : CommonMenuPart
{
    [Authored] private LpController m_lpCont = null!;
    [Authored] private SpController m_spCont = null!;
    [Authored] private OthersController m_jewelCont = null!;
    [Authored] private OthersController m_coinCont = null!;
    [Authored] private BatteryController m_batteryCont = null!;
    [Authored] private Rank m_rankCont = new();
    [Authored] private Animator? m_player;
    [Authored] private SceneObject? m_garland;
    [Authored] private BoxCollider? m_colExp;
    [Authored] private BoxCollider? m_colLp;
    [Authored] private BoxCollider? m_colSp;
    [Authored] private BoxCollider? m_colJewel;

    // They go with the screen on which they were opened.
    private UIDialogGetEXP? m_uiDialogExp;
    private UIDialogRecoverLP? m_uiDialogLp;
    private UIDialogRecoverSP? m_uiDialogSp;
    private UIDialogBuyAndSellSet? m_uiDialogBuyJewel;

    /// <summary>
    /// Needs a single call, since each further one would add a second handler to the same tap
    /// areas.
    /// </summary>
    public void Init()
    {
        Off();
        // A dialog that is still there is reused. OrNone has to come before the ??, which by
        // itself looks only for null and not for a dialog that went with its screen.
        OnTap(m_colExp, () => (m_uiDialogExp = m_uiDialogExp.OrNone()
            ?? UIDialogManager.CreateGetEXP(m_rankCont.Refresh, App.UI.Front, AppTag.Dynamic)).In());
        // The closing callback reads the field when it runs, not when it is made, because the
        // dialog is assigned only after CreateRecoverLP returns.
        OnTap(m_colLp, () => (m_uiDialogLp = m_uiDialogLp.OrNone()
            ?? UIDialogManager.CreateRecoverLP(null, () => m_uiDialogLp?.Out(), App.UI.Front, AppTag.Dynamic)).In());
        OnTap(m_colSp, () => (m_uiDialogSp = m_uiDialogSp.OrNone()
            ?? UIDialogManager.CreateRecoverSP(null, App.UI.Front, AppTag.Dynamic)).In());
        OnTap(m_colJewel, OpenShop);
    }

    /// <summary>
    /// Between two screens that both have this header nothing is played; only the layout and the
    /// numbers follow.
    /// </summary>
    public void ChangeScene()
    {
        var wasHome = AppScreen.GetHeader(AppSceneManager.CurrentScreen) == AppScreen.HeaderType.Mypage;
        var isHome = AppScreen.GetHeader(AppSceneManager.NextScreen) == AppScreen.HeaderType.Mypage;
        if (isHome && !wasHome)
            In();
        else if (wasHome && !isHome)
            Out();
        // Checked on each change to a screen with this header, as such a screen may belong to
        // another scene and have a title bar. On the way out the layout stays as it is, so nothing
        // jumps during the animation.
        if (isHome)
            MakeRoomForTitle(AppScreen.GetScene(AppSceneManager.NextScreen) != AppSceneType.SceneType.Mypage);
        OnUpdateOthers();
    }

    /// <summary>A title bar takes the corner; the player's rank then hangs below it. Only home has the garland.</summary>
    public void MakeRoomForTitle(bool hasTitleBar)
    {
        m_player?.Play(hasTitleBar ? "Below" : "Corner");
        m_garland?.SetActive(!hasTitleBar);
    }

    public void In(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null)
    {
        Object.SetActive(true);
        // Lets the rank be written from now on and fills it in before the animation starts.
        m_rankCont.Start();
        Play("In", finishDel, updateDel);
    }

    public void Out(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) =>
        Play("Out", finishDel, updateDel, Hide);

    public void On(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null)
    {
        Object.SetActive(true);
        Play("On", finishDel, updateDel);
    }

    public void Off(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null)
    {
        Hide();
        Play("Off", finishDel, updateDel);
    }

    public void OnUpdate()
    {
        if (!Object.ActiveInHierarchy)
            return;
        m_lpCont.OnUpdate();
        m_spCont.OnUpdate();
        m_batteryCont.OnUpdate();
    }

    public void OnUpdateOthers()
    {
        m_jewelCont.OnUpdate();
        m_coinCont.OnUpdate();
        m_rankCont.Refresh();
    }

    private void OpenShop()
    {
        // The shop list has to arrive before the dialog can be made, so the first tap opens it
        // from the callback. While that dialog lives, later taps open it without another request.
        if (Alive(m_uiDialogBuyJewel))
            m_uiDialogBuyJewel.In();
        else
            SysRequestShopSet.getShopList(() =>
            {
                m_uiDialogBuyJewel = UIDialogManager.CreateBuySell(
                    () => StaticMenu.Instance?.Refresh(), null, App.UI.Front, AppTag.Dynamic);
                m_uiDialogBuyJewel.In();
            });
    }

    private static void OnTap(BoxCollider? area, Action action)
    {
        if (area is not null)
            AppClickSoundEventClick.Get(area.Object).Clicked += _ => action();
    }

    /// <summary>The player's rank and the way to the next one. It shows nothing before the header was first shown.</summary>
    [Authored]
    public sealed class Rank
    {
        private const string adjustRankFlag = "RankFlag";

        /// <summary>Ranks in which the advertising partners hear once that the player has come so far.</summary>
        private static readonly (int From, int To, Action Report)[] Milestones =
        [
            (10, 20, AdUtility.Rank10),
            (50, 60, AdUtility.Rank50),
            (100, 105, AdUtility.Rank100),
            (200, 205, AdUtility.Rank200),
        ];

        public SceneObject? m_pop;
        public Sprite? m_gauge;
        public OthersController? m_rankNumCont;
        public OthersController? m_percentNumCont;
        /// <summary>
        /// Refresh is also reached through OnUpdateOthers on changes between other screens. Until
        /// this is set, it neither writes the rank nor reports a milestone.
        /// </summary>
        private bool m_started;

        public void Start()
        {
            m_started = true;
            Refresh();
        }

        public void Refresh()
        {
            if (!m_started)
                return;
            // While the item list is null, the mark keeps its last state.
            if (SysUser.Instance.u_item is { } items)
                m_pop?.SetActive(HoldsExpItem(items));
            var rank = AppUser.Rank;
            m_rankNumCont?.SetNumber(rank);
            ReportMilestone(rank);
            var way = SysUser.ExpFillAmount;
            if (m_gauge is not null)
                m_gauge.FillAmount = way;
            // The cast cuts off the fraction: 0.456 shows 45, and 100 appears only once the way
            // reaches 1.
            m_percentNumCont?.SetNumber((int)(way * 100));
        }

        /// <summary>
        /// True at the first item the player holds at least one of and whose master entry is a
        /// consumable that gives EXP. A null item or a missing entry doesn't match.
        /// </summary>
        private static bool HoldsExpItem(UItemObject[] items)
        {
            foreach (var item in items)
                if (item is { num: > 0 } && SysMaster.GetItemObject(item.item_id)
                    is { item_category: (int)Sys.ItemCategory.Consume, effect_type: (int)Sys.ItemEffectType.EXP })
                    return true;
            return false;
        }

        private static void ReportMilestone(int rank)
        {
            // Both ends count, and the ranges don't overlap, so one call reports one milestone at
            // most. With rank 12 and the flag at "0", the first row reports and stores "10"; the
            // next Refresh finds "10" and skips it. A rank between ranges, such as 30, reports
            // nothing.
            foreach (var (from, to, report) in Milestones)
            {
                var name = from.ToString(CultureInfo.InvariantCulture);
                if (rank < from || rank > to || AppSaveDataManager.GetString(adjustRankFlag, "0") == name)
                    continue;
                report();
                AppSaveDataManager.SetString(adjustRankFlag, name);
                // Saved at once, so that the report isn't repeated after a restart.
                AppSaveDataManager.Save();
            }
        }
    }
}
