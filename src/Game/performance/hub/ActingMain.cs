/*
 * Runs the screen where the player picks a program from tabbed lists and then sees what it offers.
 * OnAwake hands callbacks to the parts, and OnStart builds the list and opens either it or one
 * program. After that in_ActSelect and in_ModeSelect take turns, and a switch between them waits
 * for the finish callback of the part going out. m_currentState tells EndScreen which exit to
 * play. Each state also sets its own exit on the static menu, so leaving through the menu plays
 * the one that fits.
 */
using ArrowType = K7.Game.CommonSortButtonSet.ArrowType;
using Step = K7.Game.TutorialMainDef.ID;
using TabType = K7.Game.ActingUtil.TabType;

namespace K7.Game;

/// <summary>The screen of programs in its two states: the list with its tabs, and one program with what it offers.</summary>
public sealed class ActingMain : MonoAutoHierarchy
{
    [Part] private ActingActSelect m_actSelect = null!;
    [Part("Ctrl_ModeSelect")] private ActingModeSelect m_modeSelect = null!;
    [Part("Ctrl_LessonSelect")] private ActingModeSelect m_lessonSelect = null!;
    [Part] private ActingTab m_tab = null!;
    [Part] private ActingFlyer m_flyer = null!;
    [Part] private ActingEventButton m_eventButton = null!;
    [Part] private CommonSortButtonSet m_sortButton = null!;

    /// <summary>
    /// One of the two panels above, picked by changeModeSelect. It stays null until a program has
    /// been given to that method, so nothing may use it while only the list has been shown.
    /// </summary>
    private ActingModeSelect m_currentModeSelect = null!;
    private State m_currentState;
    private int m_event_id;
    private bool m_sortInited;
    /// <summary>
    /// Written together with the button's visibility, so that sortButton_out knows whether there is
    /// anything to animate.
    /// </summary>
    private bool m_isSortButtonOn;

    public enum State
    {
        ActSelect,
        ModeSelect,
    }

    private static Step tutorial_id => AppSceneActing.TutorialStep;

    public void OnAwake()
    {
        m_actSelect.OnAwake(changeCurrentProgram, onClickActSelect);
        m_modeSelect.OnAwake();
        m_lessonSelect.OnAwake();
        m_tab.OnAwake(onTabClick);
        m_flyer.OnAwake();
        m_eventButton.OnAwake(onClickEventTop);
    }

    /// <summary>
    /// With no program the list opens. With one, the list is still built and placed behind it, so
    /// going back lands on that entry. An Outing program is placed and gets its flyer too, but the
    /// list opens, since choosing such a program leads to another scene.
    /// </summary>
    public void OnStart(int? program_id_default, int lesson_id_default, TabType tabType_default)
    {
        // The program that the player comes back to must be in the list.
        if (program_id_default is { } wanted && tabType_default == TabType.Main
            && !ActingUtil.GetProgramIds_inMainWindow().Contains(wanted))
            ActingUtil.DeleteGlobalData();
        // Must come before ResetPos. On the main tab it also applies the stored filter and may
        // move the list to the highest id, which the ResetPos below then overrides with the wanted
        // program.
        CreateItems(tabType_default);
        if (program_id_default is { } program_id)
        {
            changeModeSelect(program_id);
            m_actSelect.ResetPos(program_id);
            changeCurrentProgram(program_id);
        }
        if (program_id_default is { } open && ActingUtil.TraitsOf(open).Acts != ActForm.Outing)
            in_ModeSelect(open, lesson_id_default);
        else
            in_ActSelect(tabType_default, () => ShowHelp(tabType_default));
        m_flyer.In();
    }

    public void EndScreen(Action? finishDel)
    {
        if (m_currentState == State.ModeSelect)
            endScreenModeSelect(finishDel);
        else
            endScreenActSelect(finishDel);
    }

    public SceneObject? LargeEntry => m_actSelect.LargeEntry;

    public void DisableScrollView_ActSelect() => m_actSelect.DisableScrollView();

    public void DisableScrollView_ModeSelect() => m_currentModeSelect.DisableScrollView();

    private static void ShowHelp(TabType tab)
    {
        // Players still in the main tutorial, or on the round for those who come back, get no tab
        // help, as the guide is speaking to them already. The event tab has no help.
        if (!SysUser.TutorialClear || AppUser.IsReview)
            return;
        if (tab == TabType.Main)
            AppSceneActing.In_SubTutorialTop(null);
        else if (tab == TabType.Week)
            AppSceneActing.In_SubTutorialWeek(null);
    }

    /// <summary>What has gone out is switched off, so that it takes no touches from what comes in its place.</summary>
    private static void Dismiss(CommonAnimatorObject part, Action? finishDel = null) => part.Out(() =>
    {
        // Switched off before the callback runs. The other way round, a callback that brought the
        // same part back in would see it hidden again.
        part.SetActive(false);
        finishDel?.Invoke();
    });

    // The list of programs

    private void CreateItems(TabType tab)
    {
        m_actSelect.CreateItem(tab);
        if (tab == TabType.Main)
            sortButton_onAwake();
    }

    private void in_ActSelect(TabType tabType, Action? finishDel)
    {
        m_currentState = State.ActSelect;
        if (StaticMenu.Instance is { } menu)
        {
            // Replaces the exit that the other state left on the menu; menu.Finish runs only after
            // the list has gone out.
            menu.SetBeginDelegate(() => endScreenActSelect(menu.Finish));
            menu.SetPageTop(null);
        }
        ActingUtil.SetTitleActSelect(tabType);
        // The guide's step is started once the list is in, and before finishDel.
        m_actSelect.In(tabType, () =>
        {
            if (tutorial_id == Step.Acting_Navi_Before)
                AppSceneActing.StartTutorial15();
            else if (AppUser.IsReview)
                AppSceneActing.StartTutorial_review_Navi01();
            finishDel?.Invoke();
        });
        m_tab.In(tabType, null);
        if (tabType == TabType.Main)
            sortButton_in();
    }

    private void in_ActSelectCurrentTab() => in_ActSelect(m_actSelect.CurrentTab, null);

    private void out_ActSelect(Action? finishDel)
    {
        // Only the list carries finishDel. The tab and the sort button go out alongside it and
        // nothing waits for them.
        Dismiss(m_actSelect, finishDel);
        Dismiss(m_tab);
        sortButton_out();
    }

    private void endScreenActSelect(Action? finishDel)
    {
        m_flyer.Out();
        out_ActSelect(finishDel);
    }

    private void onTabClick(TabType tabType, CommonTabButton.State state)
    {
        ShowHelp(tabType);
        // A greyed-out event tab only brings up the dialog; the list, the title and the sort
        // button stay as they were.
        if (tabType == TabType.Event && state == CommonTabButton.State.GreyedOut)
        {
            ActingDialogManager.Instance?.InEndEventDialog();
            return;
        }
        CreateItems(tabType);
        m_actSelect.SwitchWindow(tabType);
        ActingUtil.SetTitleActSelect(tabType);
        if (tabType == TabType.Main)
            sortButton_on();
        else
            sortButton_off();
    }

    /// <param name="program_id">0 when the list shows none.</param>
    private void changeCurrentProgram(int program_id)
    {
        m_flyer.LoadTexture(AppSceneActing.FlyerOf(program_id));
        ActingUtil.SetHeaderTicket(program_id);
    }

    /// <summary>
    /// Nothing changes on screen until the request succeeds and calls onSuccessActSelect with the
    /// same id.
    /// </summary>
    private void onClickActSelect(int program_id) => ActingUtil.RequestSelectProgram(program_id, onSuccessActSelect);

    private void onSuccessActSelect(int program_id)
    {
        if (tutorial_id == Step.Acting_Navi_Before || AppUser.IsReview)
            AppSceneActing.OffCursorFilter();
        StaticMenu.Instance?.FooterBadgeCheckActing();
        // An Outing program leaves the whole screen for the map of its event, with the scene
        // change waiting for the exit to finish. If no event object is found, it goes on below
        // like any other program.
        if (ActingUtil.TraitsOf(program_id).Acts == ActForm.Outing && SysMaster.GetEventObject(program_id) is { } outing)
        {
            EndScreen(() => AppSceneOutingMap.Next(outing.event_id, null));
            AppSceneActing.CommonAddBack(program_id);
            return;
        }
        // An entry of the second kind can be chosen from the side, while another one's flyer hangs.
        changeCurrentProgram(program_id);
        out_ActSelect(() => in_ModeSelect(program_id, null));
    }

    // Filter and order of the main tab

    private void sortButton_onAwake()
    {
        // CreateItems comes here on each visit to the main tab, but the delegates, the stored
        // order and the stored filter are to be applied once. A second pass would also flip an Up
        // order again.
        if (m_sortInited)
            return;
        m_sortInited = true;
        m_sortButton.SetDelegateMain(sortButton_onClickMain);
        m_sortButton.SetDelegateSub(sortButton_onClickSub);
        setSortButton(ActingUtil.GetArrowType());
        var shown = onFilter(ActingUtil.GetFilterEnumList());
        // Max throws on an empty list, so a filter that lets nothing through leaves the position
        // alone.
        if (!AppUser.IsReview && shown.Count > 0)
            m_actSelect.ResetPos(shown.Max());
    }

    /// <summary>
    /// Reverse is told no direction, it just flips. The list therefore counts as built in Down
    /// order, and only a stored Up needs a flip here, while each click on the arrow needs one as
    /// well.
    /// </summary>
    private void setSortButton(ArrowType arrow)
    {
        m_sortButton.SetArrow(arrow);
        if (arrow == ArrowType.Up)
            reverse_ActSelect(TabType.Main);
    }

    private void sortButton_onClickMain() => ActingDialogManager.Instance?.InFilterDialog(chosen => onFilter(chosen));

    private void sortButton_onClickSub(ArrowType arrowType)
    {
        ActingUtil.SetArrowType(arrowType);
        reverse_ActSelect(TabType.Main);
    }

    private void reverse_ActSelect(TabType tab) => m_actSelect.Reverse(tab);

    /// <summary>
    /// Stores the choice, labels the button and returns the ids still shown. The label is All only
    /// if each value converts to 0, which also holds for an empty list; a single nonzero value
    /// makes it Mix.
    /// </summary>
    private List<int> onFilter(List<Enum> enumList)
    {
        ActingUtil.SetFilterEnumList(enumList);
        m_sortButton.SetLabel(enumList.TrueForAll(value => Convert.ToInt32(value) == 0) ? SysString.All : SysString.Mix);
        return m_actSelect.OnFilter(enumList);
    }

    private void sortButton_in()
    {
        m_sortButton.SetActiveScale(m_isSortButtonOn = true);
        m_sortButton.In();
    }

    private void sortButton_out()
    {
        // On the other tabs the button is hidden already, so there is no exit to play.
        if (m_isSortButtonOn)
            Dismiss(m_sortButton);
        m_isSortButtonOn = false;
    }

    private void sortButton_on()
    {
        m_sortButton.SetActiveScale(m_isSortButtonOn = true);
        m_sortButton.On();
    }

    private void sortButton_off() => m_sortButton.SetActiveScale(m_isSortButtonOn = false);

    // One program

    private void changeModeSelect(int program_id)
    {
        // Programs whose act form is None get the lesson panel, all others the mode panel. OnStart
        // and in_ModeSelect may both call this for the same program, which gives the same result.
        m_currentModeSelect = ActingUtil.TraitsOf(program_id).Acts == ActForm.None ? m_lessonSelect : m_modeSelect;
        // The one in use switches itself on as it comes in.
        (m_currentModeSelect == m_modeSelect ? m_lessonSelect : m_modeSelect).SetActive(false);
    }

    private void in_ModeSelect(int program_id, int? lesson_id)
    {
        m_currentState = State.ModeSelect;
        // The way back reads CurrentTab, so a program opened directly must set the tab it belongs
        // to. A Week program, for example, returns to the week tab.
        m_actSelect.CurrentTab = ActingUtil.GetTabType(ActingUtil.TypeOf(program_id));
        changeModeSelect(program_id);
        setStaticMenuModeSelect(program_id);
        inEventTop(program_id);
        m_currentModeSelect.In(program_id, lesson_id, () =>
        {
            if (tutorial_id == Step.Acting_Navi_Before)
                AppSceneActing.StartTutorial17();
            else if (tutorial_id == Step.Acting_Navi_After)
                AppSceneActing.StartTutorial24();
            else if (tutorial_id == Step.Acting_Navi_Growth)
                AppSceneActing.StartTutorial26();
            else if (AppUser.IsReview)
                AppSceneActing.StartTutorial_review_Spot02();
        });
    }

    private void setStaticMenuModeSelect(int program_id)
    {
        if (StaticMenu.Instance is not { } menu)
            return;
        // The tutorial step is read when the player leaves, not when the program opens, as it can
        // move on in between. At Acting_Navi_Growth the exit waits until the request for the next
        // step has succeeded.
        menu.SetBeginDelegate(() =>
        {
            if (tutorial_id == Step.Acting_Navi_Growth || AppUser.IsReview)
                AppSceneActing.OffCursorFilter();
            if (tutorial_id == Step.Acting_Navi_Growth)
                ActingUtil.RequestNextTutorial(() => endScreenModeSelect(menu.Finish));
            else
                endScreenModeSelect(menu.Finish);
        });
        menu.SetPageTop(BackToList);
        menu.AddDelegate(BackToList);
        AppSceneActing.CommonAddBack(program_id);
        ActingUtil.SetTitleModeSelect(program_id);

        // The list comes in only after the panel has gone out, on the tab that CurrentTab holds by
        // then.
        void BackToList() => out_ModeSelect(in_ActSelectCurrentTab);
    }

    private void out_ModeSelect(Action? finishDel)
    {
        outEventTop();
        Dismiss(m_currentModeSelect, finishDel);
    }

    private void endScreenModeSelect(Action? finishDel)
    {
        m_flyer.Out();
        out_ModeSelect(finishDel);
    }

    /// <summary>A small event counts in every program, so while it runs the button leads there from everywhere.</summary>
    private void inEventTop(int program_id)
    {
        // A small event wins over the program's own as long as the last request date lies before
        // its end; at the exact end it no longer counts. Otherwise only programs of the event tab
        // show a button, and only if their event is found.
        var shown = SysMaster.GetPetitEventObject() is { } petit
            && SysRequest.LastRequestDate() < SysRequest.StringToDate(petit.event_ed_date) ? petit
            : ActingUtil.GetTabType(ActingUtil.TypeOf(program_id)) == ActingUtil.TabType.Event ? SysMaster.GetEventObject(program_id)
            : null;
        if (shown is null)
            return;
        // Kept for onClickEventTop, which gets only the button's state and not the event.
        m_event_id = shown.event_id;
        m_eventButton.In(shown);
    }

    /// <summary>
    /// Runs whenever a program is left, even if inEventTop found nothing to show.
    /// </summary>
    private void outEventTop() => m_eventButton.Out();

    /// <summary>
    /// The target is chosen after the exit has finished. An ordinary event, or one not found, opens
    /// by its own id. A revival event opens the one the player has chosen, or the selection screen
    /// if there is no choice yet.
    /// </summary>
    private void onClickEventTop(CommonButton.State state) => endScreenModeSelect(() =>
    {
        if (SysMaster.GetEventObjectPassEventId(m_event_id) is not { Traits.IsRevival: true })
            AppSceneEventTop.SceneNext(m_event_id);
        else if (SysUser.Instance.u_event_revival_select is { } chosen)
            AppSceneEventTop.SceneNext(chosen.event_id);
        else
            ActingUtil.Next_RevivalEventSelect();
    });
}
