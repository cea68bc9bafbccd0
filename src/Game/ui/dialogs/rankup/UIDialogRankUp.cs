/*
 * Runs the celebration as a chain of callbacks fed by a queue of pages. In or InLimit resets the
 * state through Prepare, queues the pages that are due and hands over to Start, which adds the
 * closing pages and sets filter, banner and list going one after another. ShowFirstPage then opens
 * the first page, and each page calls ShowNextPage once it has closed, until the touch screen
 * leads to End. These steps share the queues and the experience reply, so Init has to come first,
 * and a new In should wait until End has finished.
 */
using DialogId = K7.Game.FixedStringAppStringDialog.ID;
using ExpReply = K7.Api.Shop.Exp.Response.Main;

namespace K7.Game;

/// <summary>
/// Celebrates a higher rank, or says that there is none: a banner, what has risen, then a page for each thing that the rise
/// brought, and at last a touch. An early touch leads straight to the pages. The badges at the foot of the screen follow.
/// </summary>
public sealed class UIDialogRankUp : MonoAutoHierarchy, ICoversScreen
{
    /// <summary>Ranks that the advertising partners hear of.</summary>
    private static readonly int[] Milestones = [10, 50, 100, 200];

    /// <summary>
    /// Pages still to come. The order of the Queue calls, not that of the enum, decides what the
    /// player sees first.
    /// </summary>
    private readonly Queue<State> m_nextStates = [];
    private readonly Queue<ItemEventInfoObject> m_itemEventInfoObject = [];
    [Part] private UIDialogRankUp_Filter m_filter = null!;
    [Part] private UIDialogRankUp_RankUp m_rankUp = null!;
    [Part] private UIDialogRankUp_UpList m_upList = null!;
    [Part("Glory")] private Animator m_glory = null!;
    private string m_tagName = "";
    private long m_event_point_before;
    private long m_event_point_after;
    private Action? m_finishDel;
    private ExpReply? m_Expbody;
    private TouchScreen? m_touchScreen;
    /// <summary>
    /// The page dialogs are created when first needed and then reused, so each use has to write its
    /// title, text and picture again.
    /// </summary>
    private UIDialogSimple? m_uiDialogSimple;
    private UIDialogSimple? m_uiDialogSimpleIcon;
    private UIDialogResult_Petit? m_dialogResult_Petit;
    /// <summary>
    /// Tells Skip whether there is a banner to cut short.
    /// </summary>
    private bool m_isRankUp;

    /// <summary>The pages.</summary>
    public enum State
    {
        StoryOpen,
        ProgramOpen,
        SpotOpen,
        FrientOpen,
        RankUpReward,
        PetitEventResult,
        TouchScreen,
    }

    public bool IsShown => Object.ActiveInHierarchy;

    /// <summary>
    /// False without a reply, as the pattern doesn't match null.
    /// </summary>
    private bool IsStoryOpenByExp => m_Expbody is { rank_exp_story_open_flag: 1 };

    public void Init(string tagName)
    {
        m_tagName = tagName;
        var sound = SysSound.GetRankUpSe();
        AppCueSheetManager.addCueSheetList(sound);
        Object.SetActive(false);
    }

    /// <param name="finishDel">Runs after the last touch.</param>
    /// <param name="story_open_flag">1 when the rise opened a part of the story; the next ones say the same of others.</param>
    /// <param name="body">What using up experience items has brought, if that was the cause.</param>
    public void In(
        Action? finishDel, int beforeRank, int afterRank, int story_open_flag, int program_open_flag, int spot_open_flag,
        int friend_open_flag, ItemEventInfoObject[]? itemEventInfoObject, ExpReply? body, long event_point_before,
        long event_point_after)
    {
        Report(beforeRank, afterRank);
        // Has to precede the Queue calls: it empties the page queue, and it sets the reply and the
        // rewards that their conditions read.
        Prepare(finishDel, itemEventInfoObject, body, event_point_before, event_point_after);
        m_rankUp.Off();
        // The glory starts when the banner's words land. Without a banner this never fires, and
        // Start plays it instead.
        m_rankUp.Init(beforeRank, afterRank, hit: () => m_glory.Play("In"));
        m_upList.InitRankUp(beforeRank, afterRank, LpMaxOf(beforeRank), LpMaxOf(afterRank));
        Queue(State.StoryOpen, story_open_flag == 1 || IsStoryOpenByExp);
        Queue(State.ProgramOpen, program_open_flag == 1);
        Queue(State.SpotOpen, spot_open_flag == 1);
        Queue(State.FrientOpen, friend_open_flag == 1);
        Queue(State.RankUpReward, m_itemEventInfoObject.Count > 0);
        // A player who was already at the top rank gets no banner, though the other pages that are
        // due still come.
        Start(isRankUp: beforeRank != AppUser.RankMax);
    }

    /// <summary>Experience came, but no higher rank is left.</summary>
    public void InLimit(Action? finishDel, ExpReply? body, long event_point_before, long event_point_after)
    {
        Prepare(finishDel, null, body, event_point_before, event_point_after);
        m_upList.InitLimit();
        Queue(State.StoryOpen, IsStoryOpenByExp);
        Start(isRankUp: false);
    }

    // Staging ----------------------------------------------------------------------------------------------------------

    private void Prepare(Action? finishDel, ItemEventInfoObject[]? rewards, ExpReply? body, long pointsBefore, long pointsAfter)
    {
        (m_finishDel, m_Expbody, m_event_point_before, m_event_point_after) = (finishDel, body, pointsBefore, pointsAfter);
        m_itemEventInfoObject.Clear();
        foreach (var reward in rewards ?? [])
            m_itemEventInfoObject.Enqueue(reward);
        SysDownload.DownloadItemEventInfoArray(rewards, m_tagName);
        m_nextStates.Clear();
        StaticMenu.Instance?.FooterBadgeCheckStory(false);
        StaticMenu.Instance?.FooterBadgeCheckActing();
        Object.SetActive(true);
        m_filter.Init();
        m_glory.Play("Off");
    }

    private void Start(bool isRankUp)
    {
        // Points that stayed equal bring no page; only a real gain does.
        Queue(State.PetitEventResult, m_event_point_before < m_event_point_after);
        Queue(State.TouchScreen, true);
        m_isRankUp = isRankUp;
        AppUICollider.On(this);
        // Until the filter has come in, a touch does nothing, since Prepare has cleared its
        // delegate. Only then is Skip attached.
        m_filter.In(() =>
        {
            AppUICollider.Off(this);
            m_filter.SetDelegate(Skip);
            if (!isRankUp)
            {
                m_glory.Play("In");
                m_upList.In(ShowFirstPage);
                return;
            }
            m_rankUp.In(() =>
            {
                m_rankUp.Off();
                m_upList.In(ShowFirstPage);
            });
        });
    }

    /// <summary>What the touch cuts short doesn't go on by itself, so the first page comes once.</summary>
    private void Skip()
    {
        AppBasicCueSheet.ClickPlay();
        if (m_isRankUp)
            m_rankUp.Off();
        // Puts glory and list in their finished state at once, in place of playing them in.
        m_glory.Play("On");
        m_upList.On();
        ShowFirstPage();
    }

    private void ShowFirstPage()
    {
        // Takes Skip off the filter before a page opens; otherwise a further touch would skip
        // again and pull the next page from the queue too early.
        m_filter.SetDelegate(null);
        ShowNextPage();
    }

    // Pages ------------------------------------------------------------------------------------------------------------

    private void Queue(State state, bool isDue)
    {
        if (isDue)
            m_nextStates.Enqueue(state);
    }

    /// <summary>
    /// Takes the next page from the queue and opens it. Each page must call this again when it
    /// closes, or the celebration stops there.
    /// </summary>
    private void ShowNextPage()
    {
        if (!m_nextStates.TryPeek(out var state))
            return;
        // The reward state stays at the head until its last reward. With three rewards it is kept
        // at counts 3 and 2 and removed at 1, which makes three pages.
        if (state != State.RankUpReward || m_itemEventInfoObject.Count <= 1)
            m_nextStates.Dequeue();
        switch (state)
        {
            case State.StoryOpen:
                // When experience items opened the story, their own text wins, even if the story
                // flag is set too.
                Say(Win.Story, DialogId.Di_Dialog_RankUp_Title01, IsStoryOpenByExp
                    ? SysString.GetNeedEXPForAct2()
                    : SysString.GetDialog(DialogId.Di_Dialog_RankUp_Text01));
                break;
            case State.ProgramOpen:
                Say(Win.Program, DialogId.Di_Dialog_RankUp_Title02, SysString.GetDialog(DialogId.Di_Dialog_RankUp_Text02));
                break;
            case State.SpotOpen:
                Say(Win.Job, DialogId.Di_Dialog_RankUp_Title03, SysString.GetDialog(DialogId.Di_Dialog_RankUp_Text03));
                break;
            case State.FrientOpen:
                Say(Win.Friends, DialogId.Di_Dialog_RankUp_Title04, SysString.GetDialog(DialogId.Di_Dialog_RankUp_Text04));
                break;
            case State.RankUpReward:
                HandOver(m_itemEventInfoObject.Dequeue());
                break;
            case State.PetitEventResult:
                ShowEventPoints();
                break;
            case State.TouchScreen:
                m_touchScreen ??= UIDialogManager.CreateTouchScreen(App.UI.Front, m_tagName);
                m_touchScreen.SetActive(true);
                m_touchScreen.SetDelegate(End);
                m_touchScreen.In();
                // A touch on the filter ends the celebration as well as one on the touch screen.
                m_filter.SetDelegate(End);
                break;
        }
    }

    private void Say(Win win, DialogId title, string text)
    {
        var page = m_uiDialogSimple ??= CreatePage(UIDialog.Icon.None);
        page.Celebrate(win);
        Open(page, SysString.GetDialog(title), text);
    }

    private void HandOver(ItemEventInfoObject reward)
    {
        var (type, num, id) = (reward.type, reward.num, reward.option_id);
        var page = m_uiDialogSimpleIcon ??= CreatePage(UIDialog.Icon.Reward);
        page.ShowGoods(new Sys.RewardItem(type, num, id));
        Open(page, SysString.GetDialog(DialogId.Di_Dialog_RankUp_Title05), SysString.Format(
            SysString.GetDialog(DialogId.Di_Dialog_RankUp_Text05),
            SysString.GetRewardItem(type, id, SysString.CardNameType.Default, SysString.TitleNameType.TwoLine),
            SysString.GetRewardNum(type, num, id), SysString.GetRewardUnit(type, id)));
    }

    private UIDialogSimple CreatePage(UIDialog.Icon icon)
    {
        // The close handler captures the variable, not its present null. It works because the
        // button can only be pressed after the assignment below.
        UIDialogSimple page = null!;
        return page = UIDialogManager.CreateSimple_Mi(
            icon, "", "", UIDialog.ButtonLabel.Close, _ => page.Out(_ => ShowNextPage()), App.UI.Overlay, m_tagName);
    }

    private static void Open(UIDialogSimple page, string title, string text)
    {
        page.SetTitleText(title);
        page.Text = text;
        page.In();
    }

    private void ShowEventPoints()
    {
        var result = m_dialogResult_Petit ??= UIDialogManagerEvent.CreateDialogResult_Petit(App.UI.Front, m_tagName);
        (result.m_infoRoot, result.m_syun_bonus) = (m_Expbody?.event_point_achievement, null);
        (result.m_event_point_before, result.m_event_point_after) = (m_event_point_before, m_event_point_after);
        // Set before the result opens, since this is the only way on to the next page.
        result.onAfterOut = ShowNextPage;
        result.in_result();
    }

    private void End()
    {
        // Both ways into End are closed first, so a second touch can't start the exit again or run
        // m_finishDel twice.
        m_filter.SetDelegate(null);
        m_touchScreen!.SetDelegate(null);
        m_touchScreen.Off(_ => m_touchScreen.SetActive(false));
        m_glory.Play("Out");
        // The list leaves first, then the filter. The object is inactive before m_finishDel runs,
        // so IsShown is already false for the caller.
        m_upList.Out(() => m_filter.Out(() =>
        {
            Object.SetActive(false);
            m_finishDel?.Invoke();
        }));
    }

    /// <summary>
    /// A rank without master data counts as 0.
    /// </summary>
    private static int LpMaxOf(int rank) => SysMaster.GetPlayerRankObject(rank)?.lp_max ?? 0;

    private static void Report(int beforeRank, int afterRank)
    {
        // The old rank is excluded and the new one included, so successive rises don't report a
        // milestone twice. From 9 to 50 gives 10 and 50; from 50 to 51 gives none.
        var reached = Array.FindAll(Milestones, rank => beforeRank < rank && rank <= afterRank);
        foreach (var rank in reached)
            FoxManager.FoxTrackEvent(rank, 0);
        // The rank itself serves as the event's number. A new milestone needs a matching EventType
        // value, because the cast checks nothing.
        foreach (var rank in reached)
            AppsFlyerManager.TrackEvent((AppsFlyerManager.EventType)rank, 0);
    }
}
