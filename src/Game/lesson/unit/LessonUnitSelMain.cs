/*
 * Takes a press on start through its checks to the lesson itself. OnStart compares the LP,
 * useAllDayTicketDialog asks about the ticket if it is switched on, and lessonStartCoroutine runs
 * unitLessonEdit, which sends the requests one after another. _startLessonFlag holds this
 * together: it goes up before the requests, a refusal in Ask takes it down, and unitLessonEdit
 * reads it after each answer. The same coroutine run with the flag down is the way back. MainInit
 * has to come before StartAnimation, which opens the page that ShowUnits has found.
 */
using System.Collections;
using DialogId = K7.Game.FixedStringAppStringDialog.ID;
using EventId = K7.Game.FixedStringAppStringEvent.ID;
using TextId = K7.Game.FixedStringAppStringLessonUnitSel.ID;

namespace K7.Game;

/// <summary>
/// Runs the choice of a lesson's unit: coming in, the start with all that it asks first, and leaving. The units are edited in the
/// player's own record. A start saves them; every other way out puts back what the server has.
/// </summary>
public sealed partial class LessonUnitSelMain : MonoAutoHierarchy
{
    private const int AllDayTicket = 63, m_kAllDayTicketUseNum = 1;

    [Part("Stage")] private SceneObject m_stage = null!;
    [Part("Units")] private SceneObject m_list = null!;
    [Part("Hint")] private SceneObject m_hint = null!;
    [Part("Position_#")] private SceneObject[] m_positions = [];
    [Part("Ticket_#")] private SceneObject[] m_ticketParts = [];
    [Part("StartButtons")] private SceneObject m_startButtons = null!;
    [Part("Btn_Start")] private CommonButton m_btnStart = null!;
    [Part("Btn_StartTicket")] private CommonButton m_btnStartTicket = null!;
    [Part("Btn_Ticket")] private CommonButton m_btnTicket = null!;
    [Part] private UIScrollViewCamera m_pager = null!;
    private UIDialog? m_recoverDialog;
    private UIDialogConfirmItem? m_ticketDialog;
    /// <summary>
    /// True from the moment a start is under way until a request is refused.
    /// </summary>
    private bool _startLessonFlag;
    /// <summary>
    /// Stays 0 until MainInit reads it from the plan.
    /// </summary>
    private int _needLp;
    private bool m_useAllDayTicket;

    public LessonUnitSelMain() => IsResting = true;

    /// <summary>To be set before <see cref="MainInit"/>.</summary>
    public LessonPlan Plan { get; set; } = null!;

    /// <summary>No program offers the ticket at present.</summary>
    public bool m_canAllDayTicketProgram { get; set; }

    private string Tag => AppTag.GetParentTagName(Object);

    /// <summary>
    /// True while the player's main tutorial stands at this screen. The start itself moves it on.
    /// </summary>
    private static bool IsGuided => SysUser.Instance.main_tutorial_id == (int)TutorialMainDef.ID.LessonUnitSel_Navi;

    public void MainInit()
    {
        StaticMenu.Instance?.SetTitleBarText(
            Text(TextId.Ls_Title01), Text(TextId.Ls_Title01_FlowText01), Text(TextId.Ls_Title01_FlowText02),
            Text(Plan.Company == LessonCompany.Troupe ? TextId.Ls_Title02_FlowText01 : TextId.Ls_Title01_FlowText03));
        // ShowUnits and the buttons read the arrays that this fills, so it comes before them.
        KeepUnits();
        Run(lpCheck());
        _needLp = Plan.Row.need_lp;
        foreach (var cost in Object.Parts<Label>("Label_Lp", 2))
            cost.Fill(SysString.Lp, $"-{_needLp}");
        ShowStage();
        ShowUnits();
        // From here on the start buttons depend on whether the open unit is full. The LP are
        // compared at the press, in OnStart.
        unitEditEnable();
        SetUpTicket();

        m_btnStart.SetDelegate(_ =>
        {
            if (IsGuided)
            {
                TutorialMainManager.Instance?.OffFilter();
            }
            OnStart();
        });
        m_btnStartTicket.SetDelegate(_ => OnStart());
        m_hint.Part<CommonButton>("Btn_Hint").SetDelegate(_ => AppSceneLessonUnitSel.Instance?.SubTutorialIn());
        StaticMenu.Instance?.SetBeginDelegate(setBeginDelegate);
        StaticMenu.Instance?.SetPageTop(() => outAnimation(() => AppSceneManager.Next(AppScreen.ScreenType.Acting_Main)));
    }

    public void StartAnimation()
    {
        m_pager.Refresh(_lessonUnitNumber);
        if (m_canAllDayTicketProgram)
            foreach (var position in m_positions)
                position.Move("Pos02");
        // The guide is handed over as what follows the movement, so that it points at parts that
        // have arrived.
        AppUICollider.While(this, done => MoveAll("In", done), () =>
        {
            if (IsGuided)
                TutorialMainManager.Instance?.InNavi(TutorialMainDef.ID.LessonUnitSel_Navi, naviDelegate);
        });
    }

    private static string Text(TextId id) => SysString.GetLessonUnitSel(id);

    private static void naviDelegate() => TutorialMainManager.Instance?.InCursor(TutorialMainDef.CursorType.LessonStart);

    // Starting ---------------------------------------------------------------------------------------------------------

    /// <summary>Runs before the cost is known: too few LP don't bar the start, they lead to the recovery.</summary>
    private IEnumerator lpCheck()
    {
        EnableStart(AppUser.Lp >= _needLp);
        yield return null;
    }

    /// <summary>
    /// To be called after anything that changes the open page, its cards or the ticket. A unit with
    /// an empty place can neither start nor become the main one. For a full unit that is the main
    /// one already, its button is left as it is.
    /// </summary>
    private void unitEditEnable()
    {
        var isFull = Array.TrueForAll(Deck.GetCards(), card => card is not null);
        EnableStart(isFull);
        if (!isFull)
            Page.btnMain.Disable();
        else if (Deck.main_deck_flag != 1)
            Page.btnMain.Enable();
    }

    /// <summary>
    /// Both buttons are greyed alike, but at most one takes touches. The comparison reads as
    /// (button is the ticket button) == (ticket is on): with the ticket off, false == false lets
    /// the plain button through and true == false shuts the other.
    /// </summary>
    private void EnableStart(bool enable)
    {
        foreach (var button in (CommonButton[])[m_btnStart, m_btnStartTicket])
        {
            button.SetGreyedOut(!enable);
            button.EnableCollider(enable && button == m_btnStartTicket == m_useAllDayTicket);
        }
    }

    /// <summary>
    /// Having exactly the cost is enough. With less, the recovery dialog opens, and the start is
    /// taken up again through lessonStart after a refill.
    /// </summary>
    private void OnStart()
    {
        if (AppUser.Lp >= _needLp)
        {
            useAllDayTicketDialog();
            return;
        }
        m_recoverDialog ??= UIDialogManager.CreateRecoverLP(null, () => m_recoverDialog!.Out(), App.UI.Front, Tag);
        m_recoverDialog.In();
        UIDialogRecoverManager.Instance?.OnRefreshCallBack = UIDialogRecoverManager.AfterRefill(lessonStart);
    }

    private void lessonStart()
    {
        // The screen may be gone by the time of the refill, or the refill too small, so both are
        // checked again.
        if (IsAlive && AppUser.Lp >= _needLp)
            useAllDayTicketDialog();
    }

    /// <summary>
    /// With the ticket off there is nothing to confirm. With it on, the dialog shows the number
    /// owned and what will be left, such as 3 and 2, and the start waits until the dialog has gone
    /// out. Declining just closes it.
    /// </summary>
    private void useAllDayTicketDialog()
    {
        if (!m_useAllDayTicket)
        {
            lessonStartCoroutine();
            return;
        }
        m_ticketDialog ??= UIDialogManager.CreateConfirmItem(
            () => m_ticketDialog!.Out(), () => m_ticketDialog!.Out(_ => lessonStartCoroutine()), App.UI.Front, Tag);
        var owned = SysUser.GetItemNum(AllDayTicket);
        m_ticketDialog.In(
            SysString.Format(SysString.GetDialog(DialogId.Di_Dialog_Item_Text),
                SysString.GetItemName(AllDayTicket), m_kAllDayTicketUseNum, SysString.UnitSheet),
            owned, owned - m_kAllDayTicketUseNum);
    }

    /// <summary>
    /// A second press during a start does nothing, so the requests aren't sent twice.
    /// </summary>
    private void lessonStartCoroutine()
    {
        if (_startLessonFlag)
            return;
        _startLessonFlag = true;
        AppUICollider.While(Run(unitLessonEdit()));
    }

    private IEnumerator unitLessonEdit()
    {
        // The flag is down when the menu's back button brought us here through setBeginDelegate:
        // the screen goes out and no request is sent.
        if (!_startLessonFlag)
        {
            outAnimation();
            yield break;
        }
        if (_unitLessonEditFlag)
        {
            SysUser.Instance.u_deck_lesson = userUnitLessonData;
            yield return Ask(answer => SysRequestUnit.DeckLesson(_deckEditNumberList, answer));
            // On a refusal the edits stay noted, so the next start sends them again, and DropEdits
            // can still restore the old units.
            if (!_startLessonFlag)
                yield break;
            // The saved units become the ones to go back to. Without this, DropEdits would undo
            // them in the player's record when the screen is unloaded.
            KeepUnits();
        }
        if (IsGuided)
            yield return Ask(answer => SysRequestTutorial.SetMainTutorialID((int)TutorialMainDef.ID.LessonMain, answer));
        // Skipped if the tutorial step was refused. Null stands for a start without the ticket.
        if (_startLessonFlag)
            yield return Ask(answer => SysRequestLesson.Start(
                Plan.ProgramId, Plan.LessonId, _lessonUnitNumber, m_useAllDayTicket ? AllDayTicket : null, answer));
        if (_startLessonFlag)
            AppSceneManager.Next(
                AppScreen.ScreenType.Acting_Lesson_Game, new("program_id", Plan.ProgramId), new("lesson_id", Plan.LessonId));
    }

    /// <summary>Waits for an answer. A refusal calls the start off.</summary>
    private IWait Ask(Action<Action<enStatusCode>> request) => Wait.For(done => request(status =>
    {
        // The flag has to be down before done lets the coroutine go on, since that is how it
        // learns of the refusal.
        if (status != enStatusCode.OK)
        {
            _startLessonFlag = false;
            DialogNetworkError.OpenTop(status);
        }
        // Called after a refusal as well, or unitLessonEdit would wait for good.
        done();
    }));

    // The all-day ticket -----------------------------------------------------------------------------------------------

    private void SetUpTicket()
    {
        var owned = SysUser.GetItemNum(AllDayTicket);
        Object.Part<Label>("Label_TicketUse").Text = $"{m_kAllDayTicketUseNum}";
        Object.Part<Label>("Label_TicketNum").Text = $"{owned}";
        Object.Part<Label>("Label_TicketMsg").Fill(SysString.GetEvent(Plan.Traits.Acts switch
        {
            ActForm.Etude => EventId.Ev_EtudeBattle,
            ActForm.Outing => EventId.Ev_OutingAct,
            _ => EventId.Ev_EventDigest,
        }));
        m_btnTicket.SetGreyedOut(owned < 1);
        m_btnTicket.SetDelegate(_ => ToggleTicket());
    }

    /// <summary>
    /// Without a ticket the player is told so and nothing changes. Otherwise the switch is flipped,
    /// and unitEditEnable passes the touch on to the other start button.
    /// </summary>
    private void ToggleTicket()
    {
        if (SysUser.GetItemNum(AllDayTicket) < 1)
        {
            LessonDialogs.Tell(UIDialog.Icon.Info, SysString.GetDialog(DialogId.Di_Dialog_Blank_Title),
                SysString.GetDialog(DialogId.Di_Dialog_Blank_Text), App.UI.Fore, Tag);
            return;
        }
        m_useAllDayTicket = !m_useAllDayTicket;
        m_startButtons.Move(m_useAllDayTicket ? "Chg_01to02" : "Chg_02to01");
        m_btnTicket.SetSprite(m_useAllDayTicket ? "Ls_BtnCheck_1" : "Ls_BtnCheck_0");
        unitEditEnable();
    }

    // Leaving ----------------------------------------------------------------------------------------------------------

    private void setBeginDelegate() => Run(unitLessonEdit());

    /// <summary>
    /// The edits are dropped before the parts move out. What follows, such as the next screen,
    /// waits for the end of that movement; the back button gives nothing to follow.
    /// </summary>
    private void outAnimation(Action? next = null)
    {
        AppUICollider.UntilNextScreen(this);
        DropEdits();
        MoveAll("Out", () =>
        {
            AppBgmManager.PlayStop();
            StaticMenu.Instance?.Finish();
            next?.Invoke();
        });
    }

    /// <summary>
    /// The stage alone reports the end, so finished runs once however many parts are moving. The
    /// ticket's parts join in if the program allows the ticket.
    /// </summary>
    private void MoveAll(string state, Action finished)
    {
        foreach (var part in m_canAllDayTicketProgram ? m_ticketParts : [])
            part.Move(state);
        m_hint.Move(state);
        m_list.Move(state);
        m_stage.Move(state, finished);
    }
}
