/*
 * Runs the story selection screen as a chain of page changes. A tap reaches tabClick, a setXxx02
 * coroutine or the title bar's delegate, which build the page through generatePanel if needed and
 * end in mainPanelIn. That sends the old page out through m_windowOutAction and, when its
 * animation has ended, brings the new one in with ComeIn. Scene.storyPageType holds the page being
 * gone to, and the scene's two animation names must be set before mainPanelIn, because ComeIn and
 * GoOut read them. OnAwake must be over before OnStart.
 */
using System.Collections;
using Page = K7.Game.AppSceneStory.StoryPageType;
using StoryType = K7.Game.AppSceneStory.StoryType;

namespace K7.Game;

/// <summary>
/// The screen of the story lists. It shows one page at a time, builds each on first use, and hands episodes to the player.
/// </summary>
public sealed class StorySelectMain : MonoAutoHierarchy
{
    /// <summary>
    /// Holds pages as Shown returns them, so Camp is never in it; Cross stands for both.
    /// </summary>
    private readonly HashSet<Page> m_built = [];
    [Part] private StoryCtrlTabR m_storyCtrlTabR = null!;
    [Part] private StoryCtrlMain01 m_storyCtrlMain01 = null!;
    [Part] private StoryCtrlMain02 m_storyCtrlMain02 = null!;
    [Part] private StoryCtrlBack01 m_storyCtrlBack01 = null!;
    [Part] private StoryCtrlBack02 m_storyCtrlBack02 = null!;
    [Part] private StoryCtrlMini01 m_storyCtrlMini01 = null!;
    [Part] private StoryCtrlMini02 m_storyCtrlMini02 = null!;
    [Part] private StoryCtrlCross m_storyCtrlCross = null!;
    [Part] private StoryCtrlEvent01 m_storyCtrlEvent01 = null!;
    [Part] private StoryCtrlEvent02 m_storyCtrlEvent02 = null!;
    [Part] private StoryCtrlSortBtnMain01 m_storyCtrlSortBtnMain01 = null!;
    [Part] private StoryCtrlSortBtnMain02 m_storyCtrlSortBtnMain02 = null!;
    [Part] private StoryCtrlSortBtnBack02 m_storyCtrlSortBtnBack02 = null!;
    [Part] private StoryCtrlSortBtnMini02 m_storyCtrlSortBtnMini02 = null!;
    [Part] private StoryCtrlSortBtnCross m_StoryCtrlSortBtnCross = null!;
    [Part] private StoryCtrlSortBtnEvent01 m_StoryCtrlSortBtnEvent01 = null!;
    [Part] private StoryCtrlSortBtnEvent02 m_StoryCtrlSortBtnEvent02 = null!;
    [Part] private StoryCtrlSortBtnEvent03 m_StoryCtrlSortBtnEvent03 = null!;

    /// <summary>Has the page that is shown go out, and then runs what it is handed.</summary>
    private Action<Action> m_windowOutAction = next => next();

    /// <summary>The page whose texts the title bar has.</summary>
    private Page m_currentPageType;

    /// <summary>The group at which the backstage's and the short stories' rows are shown.</summary>
    private int m_pageId;

    public delegate IEnumerator SetMain02Delegate(int actId, Action? act);

    /// <summary>
    /// With groupId below ensembleId, chrId is a member's id; at ensembleId it is a team's type, as
    /// checkInitialDisplay passes it.
    /// </summary>
    public delegate IEnumerator SetBack02Delegate(int groupId, int chrId, Action? act);

    public delegate IEnumerator SetMini02Delegate(int groupId, int chrId, Action? act);

    public delegate IEnumerator SetEvent02Delegate(int eventId, Action? act);

    private static AppSceneStory Scene => AppSceneStory.Instance!;

    // Coming and going -----------------------------------------------------------------------------------------------

    public IEnumerator OnAwake()
    {
        m_storyCtrlTabR.OnAwake(tabClick);
        // An Event02 whose story can't be found falls back to the events' list, which lets
        // checkInitialDisplay rely on finding it. Numbers outside Back01 to Camp open Main01.
        Scene.storyPageType = (Page)Scene.storyInitial switch
        {
            Page.Event02 when Scene.GetEventStoryInfo(Scene.storyInitialId) is null => Page.Event01,
            >= Page.Back01 and <= Page.Camp and var page => page,
            _ => Page.Main01,
        };
        m_pageId = 1;
        // Hides the lists before the first page is built, as generatePanel switches that one's
        // list on again. The loop relies on the pages' numbers being consecutive.
        for (var page = Page.Main01; page < Page.Camp; page++)
            PartsOf(page).List.SetActive(false);
        yield return generatePanel(Scene.storyPageType);
        checkInitialDisplay();
        m_storyCtrlTabR.SetSprite(Scene.storyPageType);
    }

    public void OnStart()
    {
        if (!Scene.storyTutorialInfo.tutorialFlag)
            ShowRewards();
        // OnAwake has already stored this page as the current one, so without firstFlag
        // mainPanelIn would take it for a repeated tap and show nothing. No page goes out yet,
        // since m_windowOutAction still just runs its argument.
        mainPanelIn(Scene.storyPageType, null, firstFlag: true);
        AppUICollider.While(
            this, done => m_storyCtrlTabR.In(Scene.inAnimationName, _ => done(), null), Scene.storyTutorialInfo.inAction);
    }

    /// <summary>The player leaves by the title bar or the footer.</summary>
    public void OnOutSetBeginDelegate()
    {
        // The page becomes none before the window goes out, so that GoOut finds no page that
        // counts bookmarks and sends the counter out too. Finish waits for the end of the list's
        // animation.
        AppUICollider.UntilNextScreen(this);
        (Scene.outAnimationName, Scene.storyPageType) = ("Out", Page.none);
        m_storyCtrlTabR.Out("Out", null, null);
        m_windowOutAction(() => StaticMenu.Instance?.Finish());
    }

    /// <summary>The footer's own button leads to the acts.</summary>
    public void OnOutSetPageTop()
    {
        if (Scene.storyPageType == Page.Main01)
            return;
        Slide();
        Scene.storyPageType = Page.none;
        AppUICollider.While(Run(panelReturn(Page.Main01, null)));
    }

    /// <summary>
    /// The tutorial starts with voices at once. Otherwise pages other than Main02 and Event02 pass
    /// 0, and an event not marked as fully voiced passes 1 without a question. For main stories and
    /// fully voiced events the player is asked only if the voices aren't downloaded yet.
    /// </summary>
    public void NextScene(StoryType storyType, int storyId, int episodeId, int? programId)
    {
        // Set before the scene change, because nextSceneToStoryMain passes the current page on as
        // storyInitial.
        if (storyType is StoryType.Camp or StoryType.CampSample)
            Scene.storyPageType = Page.Camp;
        Action withVoices = () => nextSceneToStoryMain(storyType, storyId, episodeId, programId, 1);
        Action without = () => nextSceneToStoryMain(storyType, storyId, episodeId, programId, 0);

        var page = Scene.storyPageType;
        if (Scene.storyTutorialInfo.tutorialFlag)
            withVoices();
        else if (page is not (Page.Main02 or Page.Event02))
            without();
        else if (page == Page.Event02 && Scene.fullVoiceAsset?.IsOpenFullVoice(storyId) != true)
            withVoices();
        else if (StoryVoices.AreDownloaded(page == Page.Main02 ? "main" : "event", storyId, episodeId))
            withVoices();
        else
            StorySelectDialogManager.InConfirmDownloadVoice(withVoices, without);
    }

    // From page to page ----------------------------------------------------------------------------------------------

    public IEnumerator tabClick(Page page)
    {
        (Scene.inAnimationName, Scene.outAnimationName) = ("On", "Off");
        StaticMenu.Instance?.ClearDelegate();
        // Started on its own, so this coroutine ends without waiting for the page to be built or
        // shown.
        Run(panelReturn(page, null));
        yield break;
    }

    /// <summary>
    /// The title voice is joined on after act, which may be null. Both run when the list has come
    /// in, and neither runs if Main02 is already the current page.
    /// </summary>
    public IEnumerator setMain02(int actId, Action? act) =>
        OpenEpisodes(Page.Main02, () => setListMain02(actId), act + (() => m_storyCtrlMain02.PlayTitleVoice(actId)));

    public IEnumerator setBack02(int groupId, int chrId, Action? act) =>
        OpenEpisodes(Page.Back02, () => setListBack02(groupId, chrId), act);

    public IEnumerator setMini02(int groupId, int chrId, Action? act) =>
        OpenEpisodes(Page.Mini02, () => setListMini02(groupId, chrId), act);

    public IEnumerator setEvent02(int eventId, Action? act) => OpenEpisodes(Page.Event02, () => setListEvent02(eventId), act);

    /// <summary>Has the title bar's button lead from these episodes to their groups.</summary>
    public void TitleBarReturn(Page page) => StaticMenu.Instance?.AddDelegate(() =>
    {
        // Set at the moment of the tap, since a tab may have left On and Off as the animation
        // names in the meantime.
        Slide();
        Run(panelReturn(StorySelectUtil.GroupPageOf(page), null));
    });

    // After an episode was opened ------------------------------------------------------------------------------------

    public void UpdateListMain02()
    {
        Scene.UpdateMainStoryList();
        StaticMenu.Instance?.FooterBadgeCheckStory(true);
        m_storyCtrlMain02.RefreshList(false);
        m_storyCtrlTabR.BadgeMain();
        m_storyCtrlMain01.RefreshPop();
    }

    public void UpdateListEvent02()
    {
        Scene.UpdateStoryList();
        StaticMenu.Instance?.FooterBadgeCheckStory(true);
        m_storyCtrlTabR.BadgeEvent();
        m_storyCtrlEvent02.RefreshList(false);
        m_StoryCtrlSortBtnEvent03.SetTicketLabelAndSprite(m_storyCtrlEvent02.currentHeaderItemId);
        m_storyCtrlEvent01.RefreshPop();
    }

    private static void Slide() => (Scene.inAnimationName, Scene.outAnimationName) = ("In", "Out");

    /// <summary>
    /// Camp has no parts of its own and is shown as Cross. Whatever lies outside the range, none
    /// for instance, becomes Main01.
    /// </summary>
    private static Page Shown(Page page) => page switch
    {
        Page.Camp => Page.Cross,
        >= Page.Main01 and < Page.Camp => page,
        _ => Page.Main01,
    };

    /// <summary>
    /// These four pages share one counter, m_StoryCtrlSortBtnEvent03, which therefore stays in
    /// place when one of them follows another.
    /// </summary>
    private static bool CountsBookmarks(Page page) => page is Page.Event01 or Page.Event02 or Page.Mini01 or Page.Mini02;

    /// <summary>One dialog for all episodes that were read in a row: the first kind of goods, and all of that kind.</summary>
    private static void ShowRewards()
    {
        // Takes the first item of each reward and skips empty ones. Items of 5 A, 3 B and 5 A give
        // one dialog with 10 A; without items there is no dialog.
        var goods =
            Scene.itemEventInfos.Select(reward => reward?.item_event_info?.FirstOrDefault()).OfType<ItemEventInfoObject>();
        if (goods.GroupBy(good => (good.type, good.option_id)).FirstOrDefault() is { } kind)
            StorySelectDialogManager.InRewardByFirstRead(kind.Key.type, kind.Sum(good => good.num), kind.Key.option_id);
    }

    private static void nextSceneToStoryMain(StoryType storyType, int storyId, int episodeId, int? programId, int soundDL) =>
        AppSceneManager.Next(AppScreen.ScreenType.Story_Game,
        [
            new("storyType", (int)storyType), new("storyInitial", (int)Scene.storyPageType), new("storyId", storyId),
            new("storyProgramId", programId), new("storyEpisodeId", episodeId), new("storySoundDL", soundDL),
        ]);

    /// <summary>
    /// A null bar means the page has no sort buttons to animate. Callers pass pages through Shown
    /// first if they may be Camp or none.
    /// </summary>
    private (StoryPanel01Base List, StoryBtnBase? Bar) PartsOf(Page page) => page switch
    {
        Page.Back01 => (m_storyCtrlBack01, null),
        Page.Event01 => (m_storyCtrlEvent01, m_StoryCtrlSortBtnEvent01),
        Page.Mini01 => (m_storyCtrlMini01, null),
        Page.Cross => (m_storyCtrlCross, m_StoryCtrlSortBtnCross),
        Page.Main02 => (m_storyCtrlMain02, m_storyCtrlSortBtnMain02),
        Page.Back02 => (m_storyCtrlBack02, m_storyCtrlSortBtnBack02),
        Page.Event02 => (m_storyCtrlEvent02, m_StoryCtrlSortBtnEvent02),
        Page.Mini02 => (m_storyCtrlMini02, m_storyCtrlSortBtnMini02),
        _ => (m_storyCtrlMain01, m_storyCtrlSortBtnMain01),
    };

    private IEnumerator generatePanel(Page page)
    {
        // The page is marked as built before the work is done, so a second call in the meantime
        // ends at once instead of building it twice.
        page = Shown(page);
        if (!m_built.Add(page))
            yield break;
        PartsOf(page).List.SetActive(true);
        var counter = m_StoryCtrlSortBtnEvent03;
        switch (page)
        {
            case Page.Main01:
                m_storyCtrlMain01.OnAwake(m_storyCtrlSortBtnMain01, setMain02);
                m_storyCtrlMain01.SetList();
                break;
            case Page.Back01:
                yield return m_storyCtrlBack01.OnAwake(setBack02);
                break;
            case Page.Event01:
                m_storyCtrlEvent01.OnAwake(m_StoryCtrlSortBtnEvent01, counter, setEvent02);
                m_storyCtrlEvent01.CreatePanels();
                break;
            case Page.Mini01:
                yield return m_storyCtrlMini01.OnAwake(counter, setMini02);
                break;
            case Page.Cross:
                yield return m_storyCtrlCross.OnAwake(m_StoryCtrlSortBtnCross);
                break;
            // The episode pages are only wired up here. Their lists depend on an act, group or
            // event and are filled by the setList methods afterwards.
            case Page.Main02:
                m_storyCtrlMain02.OnAwake(m_storyCtrlSortBtnMain02);
                break;
            case Page.Back02:
                m_storyCtrlBack02.OnAwake(m_storyCtrlSortBtnBack02);
                break;
            case Page.Event02:
                m_storyCtrlEvent02.OnAwake(m_StoryCtrlSortBtnEvent02, counter);
                break;
            case Page.Mini02:
                m_storyCtrlMini02.OnAwake(m_storyCtrlSortBtnMini02, counter);
                break;
        }
    }

    /// <summary>A screen that opens on an episode page needs that page's list.</summary>
    private void checkInitialDisplay()
    {
        var id = Scene.storyInitialId;
        // Null when no team has this id. The comparisons below are then false, and no backstage or
        // short story list is set.
        var team = Scene.teamInfo.Values.FirstOrDefault(team => team.charaList.Contains(id))?.teamType;
        switch (Scene.storyPageType)
        {
            case Page.Main02 when Scene.UserMainStoryActIdList.Contains(id):
                setListMain02(id);
                break;
            case Page.Back02 when team < AppSceneStory.ensembleId:
                setListBack02(team.Value, id);
                break;
            // An ensemble team is opened as an entry of the ensemble's group, so the team's type
            // takes the place of the member's id.
            case Page.Back02 when team <= AppSceneStory.LastEnsembleId:
                setListBack02(AppSceneStory.ensembleId, team.Value);
                break;
            case Page.Event02:
                // The initial id is an event story's, while the list is opened by the event it
                // belongs to.
                setListEvent02(Scene.GetEventStoryInfo(id)!.eventId);
                break;
            case Page.Mini02 when team is not null:
                setListMini02(team.Value, id);
                break;
        }
    }

    /// <summary>Runs on the tapped item, and is over before that item's page has gone.</summary>
    private IEnumerator OpenEpisodes(Page page, Action setList, Action? act)
    {
        // The order matters: the page must be built before its list is set, and the list and
        // animation names must be set before mainPanelIn starts the change.
        AppLoading.On(this);
        yield return generatePanel(page);
        m_storyCtrlTabR.SetSprite(page);
        setList();
        Slide();
        mainPanelIn(page, act, firstFlag: false);
        AppLoading.Off(this);
    }

    private void setListMain02(int actId)
    {
        TitleBarReturn(Page.Main02);
        m_storyCtrlMain02.SetList(actId);
    }

    private void setListBack02(int groupId, int chrId)
    {
        // Kept for the way back: after opening group 3, Back01 is refreshed at group 3. The short
        // stories use the same field.
        m_pageId = groupId;
        TitleBarReturn(Page.Back02);
        m_storyCtrlBack02.SetList(groupId, chrId);
    }

    private void setListMini02(int groupId, int chrId)
    {
        m_pageId = groupId;
        TitleBarReturn(Page.Mini02);
        m_storyCtrlMini02.SetList(groupId, chrId);
    }

    private void setListEvent02(int eventId)
    {
        TitleBarReturn(Page.Event02);
        m_storyCtrlEvent02.Init(eventId);
    }

    private IEnumerator panelReturn(Page page, Action? act)
    {
        // Coming from another tab starts at group 1 again. From Back02 to Back01 the group stays;
        // from Mini02 to Back01 it is reset, so a short stories' group isn't carried over.
        if (page is Page.Back01 or Page.Mini01 && StorySelectUtil.GroupPageOf(Scene.storyPageType) != page)
            m_pageId = 1;
        if (!m_built.Contains(Shown(page)))
        {
            AppLoading.On(this);
            yield return generatePanel(page);
            AppLoading.Off(this);
        }
        mainPanelIn(page, act, firstFlag: false);
    }

    private void mainPanelIn(Page page, Action? action, bool firstFlag)
    {
        page = Shown(page);
        // Comes before the early return, so the counter is renewed even if the page stays the
        // same.
        if (page is Page.Event01 or Page.Mini01 or Page.Mini02)
            m_StoryCtrlSortBtnEvent03.SetTicketLabelAndSprite(0);
        // A tap on the page already shown changes nothing, and its action isn't run.
        if (!firstFlag && Scene.storyPageType == page)
            return;
        // Set before the old page goes out, because GoOut reads it to learn which page comes next.
        Scene.storyPageType = page;
        // Must stay ahead of the next assignment. The lambda reads m_windowOutAction when it runs,
        // and that has to be the old page's action; otherwise the new page would be sent out.
        AppUICollider.While(this, shown => m_windowOutAction(() => ComeIn(page, shown, action)));
        m_windowOutAction = next => GoOut(page, next);
    }

    private void ComeIn(Page page, Action shown, Action? action)
    {
        var (list, bar) = PartsOf(page);
        // The two group lists are placed at m_pageId before they slide in, so they appear at the
        // right group. The others are refreshed once the animation has ended.
        var keepsItsPlace = page is Page.Back01 or Page.Mini01;
        list.SetActive(true);
        if (keepsItsPlace)
            list.Refresh(m_pageId);
        bar?.Play(Scene.inAnimationName, null, null);
        // The flag tells whether the counter is already in. From Event01 to Event02 it is, so its
        // animation isn't played again.
        if (CountsBookmarks(page) && !m_StoryCtrlSortBtnEvent03.SortBtnEvent03Flag)
        {
            m_StoryCtrlSortBtnEvent03.SortBtnEvent03Flag = true;
            m_StoryCtrlSortBtnEvent03.Play(Scene.inAnimationName, null, null);
        }
        list.Play(Scene.inAnimationName, _ =>
        {
            shown();
            action?.Invoke();
            // SetTitleBar returns the group page, which is kept to compare with next time. From
            // Main01 to Main02 the group is the same, and the texts stay.
            m_currentPageType = StorySelectUtil.SetTitleBar(Scene.storyPageType, m_currentPageType);
            m_storyCtrlTabR.SetSprite(Scene.storyPageType);
            if (!keepsItsPlace)
                list.Refresh();
        }, null);
    }

    private void GoOut(Page page, Action next)
    {
        var (list, bar) = PartsOf(page);
        bar?.Play(Scene.outAnimationName, _ => bar.SetActive(false), null);
        // Here page is the one leaving and Scene.storyPageType the one coming. From Event01 to
        // Mini01 the counter stays; from Event01 to Main01 it goes out.
        if (!CountsBookmarks(Scene.storyPageType) && m_StoryCtrlSortBtnEvent03.SortBtnEvent03Flag)
        {
            m_StoryCtrlSortBtnEvent03.SortBtnEvent03Flag = false;
            m_StoryCtrlSortBtnEvent03.Play(Scene.outAnimationName, null, null);
        }
        list.Play(Scene.outAnimationName, _ =>
        {
            if (page is not (Page.Back01 or Page.Mini01))
                list.Refresh();
            // The next page starts to come in only after this list is hidden, so the two lists
            // don't overlap.
            list.SetActive(false);
            next();
        }, null);
    }
}
