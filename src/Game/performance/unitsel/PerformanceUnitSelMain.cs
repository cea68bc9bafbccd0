/*
 * Runs the cast screen: it puts the manager's data into labels, plates and dialogs, and leads from
 * the choice of cards to a paid start. Create wires the buttons and needs the manager's master
 * data; onStart then slides the screen in, followed by the tutorial and the reward. A tapped slot
 * opens the album, the picked card goes into that slot, and checkBtnStart judges the start anew. A
 * Yes in the start dialog calls performanceStart, which downloads the show, then pays, and at a
 * success goes on to the game scene.
 */
using System.Globalization;
using TovarLib;
using static K7.Game.FixedStringAppStringShowUnitSel.ID;
using static K7.Game.SysString;

namespace K7.Game;

/// <summary>The cast screen: six parts to fill, what there is to read about the show, and the way to its start.</summary>
public sealed class PerformanceUnitSelMain : MonoAutoHierarchy
{
    private const string Tag = AppScenePerformanceUnitSel.TagName;

    private readonly PerformanceUnitSelDialogManager m_dialogManager = new();
    /// <summary>
    /// Holds at most the reward of a first clear, added in createDialogs and run by onStart after
    /// the tutorial.
    /// </summary>
    private readonly DialogChain m_dialogTask = new();

    [Part("Top")] private CommonAnimatorObject m_top = null!;
    [Part("Center")] private CommonAnimatorObject m_center = null!;
    [Part("Bottom")] private CommonAnimatorObject m_bottom = null!;
    [Part("Label_TicketNum")] private Label m_ticketNum = null!;
    [Part("Ticket")] private Sprite m_ticket = null!;
    [Part("Label_Title")] private Label m_title = null!;
    [Part("Plates")] private Animator m_plates = null!;
    [Part] private PerformanceUnitSelMainSelect m_select = null!;
    [Part("Btn_Cast")] private CommonButton m_btnCast = null!;
    [Part("Btn_Synopsis")] private CommonButton m_btnSynopsis = null!;
    [Part("Btn_Oricast")] private CommonButton m_btnOricast = null!;
    [Part("Btn_Start")] private CommonButton m_btnStart = null!;

    // Each says why the show can't begin, and what to do about it. They stand in one place.
    [Part("Ctrl_NoTicket")] private SceneObject m_noTicket = null!;
    [Part("Ctrl_OpenParts")] private SceneObject m_openParts = null!;

    /// <summary>One ticket is enough to ask: whether the show costs more is for the server to say.</summary>
    public bool isPeformanceStart => Manager.TicketNum >= 1 && m_select.IsEnableStart;

    private static PerformanceUnitSelManager Manager => PerformanceUnitSelManager.Instance!;

    private static AppScenePerformanceUnitSel Scene => AppScenePerformanceUnitSel.Instance!;

    public void Create()
    {
        m_select.Create(memberSelect, Tag);
        m_btnStart.SetDelegate(_ => m_dialogManager.Start.In());
        m_btnCast.SetDelegate(_ => m_dialogManager.Cast.In());
        m_btnSynopsis.SetDelegate(_ => m_dialogManager.Synopsis.In());
        m_btnOricast.SetDelegate(_ => CastAsAtFirst());
        createUI();
        createDialogs();
    }

    /// <summary>
    /// The button and the two hints are set first, so that they are right when the screen slides
    /// in. The rest is a chain of callbacks: UIIn, the tutorial, then the waiting dialogs.
    /// </summary>
    public void onStart()
    {
        checkBtnStart();
        AppUICollider.While(this, UIIn, () => Scene.TutorialSub.In(() => m_dialogTask.Start()));
    }

    /// <summary>
    /// The three parts move together, but finish hangs on the center alone and doesn't wait for the
    /// other two. UIOut works the same way.
    /// </summary>
    public void UIIn(Action? finish)
    {
        m_top.In();
        m_bottom.In();
        m_center.In(finish);
    }

    public void UIOut(Action? finish)
    {
        m_top.Out();
        m_bottom.Out();
        m_center.Out(finish);
    }

    /// <summary>
    /// The slot isn't passed on: the icon's tap has stored it in SelectIdx before this runs, and
    /// the album's ClickEvent reads it there.
    /// </summary>
    public void memberSelect() => m_dialogManager.Member.In(Manager.Data.eventBoostId);

    public void setIcon(int idx, int cardId) => m_select.Change(idx, cardId);

    /// <summary>
    /// Has to be called after a change of cards, since setIcon leaves the button alone. The hints
    /// exclude each other, and the ticket goes first: 0 tickets and an open slot show m_noTicket
    /// alone, 1 ticket and an open slot m_openParts alone.
    /// </summary>
    public void checkBtnStart()
    {
        if (isPeformanceStart)
            m_btnStart.Enable();
        else
            m_btnStart.Disable();
        m_noTicket.SetActive(Manager.TicketNum < 1);
        m_openParts.SetActive(Manager.TicketNum >= 1 && !m_select.IsEnableStart);
    }

    private void createUI()
    {
        var data = Manager.Data;
        m_title.Write(Format(GetCommon(FixedStringAppStringCmn.ID.ComboWord01), data.className, data.title));
        ShowTickets();
        // The ticket's type is padded to two digits, so type 3 asks for Sw_Ticket03.
        m_ticket.SpriteName = $"Sw_Ticket{(int)Manager.ticketSpriteType:00}";
        // Zip stops at the shortest of the three, so a plate without a part keeps what its prefab
        // holds. The plates have to lie in the order of the parts.
        foreach (var (plate, cast, part) in m_plates.Object.Children.Zip(data.castingPlateList, data.castBtnList))
        {
            var rank = plate.Find("Label_Rank")!;
            plate.GetComponent<Sprite>()!.SpriteName = cast.spriteName;
            rank.GetComponent<Label>()!.Write(cast.labelName);
            // Rank 1 takes color 0, rank 2 color 1.
            rank.GetComponent<UILabelColorContainer>()!.ApplyColorIndex = cast.idx - 1;
            plate.Find("Label_Role")!.GetComponent<Label>()!.Write(part.title);
        }
        // With first players for 5 parts this plays Pos_Cast05, and without a list of them
        // Pos_Cast00.
        m_plates.Play($"Pos_Cast{Manager.GetOriCastCnt():00}");
    }

    /// <summary>
    /// GetTicket also renews TicketNum, so label and number stay in step after a payment.
    /// </summary>
    private void ShowTickets() => m_ticketNum.Write(Manager.GetTicket().ToString(CultureInfo.InvariantCulture));

    private void createDialogs()
    {
        var (dialogs, data) = (m_dialogManager, Manager.Data);
        dialogs.Start.Set(GetShowUnitSel(Sh_Dialog_Title01), Manager.GetPlayConfirmString()).StartDel(performanceStart);
        dialogs.Cast.Set(GetShowUnitSel(Sh_Dialog_Title02), OK, Manager.CastItemPrefab, data.castBtnList);
        dialogs.Synopsis.Set(GetShowUnitSel(Sh_Dialog_Title03), OK, Manager.SynopsisItemPrefab, data.synopsisBtnList);
        // The card goes to the slot tapped last, and the start is judged again because that slot
        // may have been the last open one.
        dialogs.Member.ClickEvent = cardId =>
        {
            setIcon(m_select.SelectIdx, cardId);
            checkBtnStart();
        };
        // The dialog is queued here, not opened. It gets next as its finish action, so the chain
        // goes on once the reward is done with.
        if (Scene.SceneData!.response is { theater_first_clear.item_event_info: [var reward, ..] } show)
            m_dialogTask.Add(next => dialogs.Reward
                .Set(GetShowUnitSel(Sh_Dialog_Title04), reward.type, reward.option_id, reward.num)
                .EarnedBy(show.u_deck_theater?.FirstOrDefault()?.card_id_1).FinishAct(next).In());
    }

    /// <summary>Gives each part to the one who played it first, where the album has them. The others keep theirs.</summary>
    private void CastAsAtFirst()
    {
        if (AppUICollider.IsOn)
            return;
        // Index pairs each card with its slot before the filter, so that the slots stay right:
        // from 0, 25, 0 only slot 1 is left, with card 25. A null list counts as nothing found.
        var found = (Manager.GetOriCastUserCardIdList() ?? []).Index().Where(part => part.Item > 0).ToList();
        foreach (var (idx, cardId) in found)
            setIcon(idx, cardId);
        checkBtnStart();
        (found.Count > 0 ? m_dialogManager.OriCast : m_dialogManager.OriCastNot).In();
    }

    /// <summary>The ticket is paid only when all of the show is here.</summary>
    /// <param name="close">Closes the question, and then goes on.</param>
    private void performanceStart(Action<Action?> close)
    {
        // GetCardIds makes a new list, so the download, the payment and the game scene work on the
        // same cast.
        var (data, cast) = (Manager.Data, m_select.GetCardIds());
        // If the download fails, the question closes and then the Missing notice opens. No request
        // has been sent by then, so no ticket is spent.
        AppLoading.While(Run(new PerformanceDataManager(data.theaterId, [.. cast], Tag).Download
            .All(Pay, () => close(m_dialogManager.Missing.In))));

        void Pay()
        {
            // Read before the request, as the next scene is to get the points from before this
            // show. Event 0 means no event and gives 0.
            var points = data.eventId == 0 ? 0 : SysUser.GetEventPoint(data.eventId);
            // The question is closed from the success callback alone. No error handler is passed,
            // so after a NotEnoughItem it is still open.
            Manager.ConnectPerformanceStart(cast, response =>
            {
                ShowTickets();
                close(() => AppSceneManager.Next(AppScreen.ScreenType.Acting_Performance_Game,
                    new(ActingUtil.Key_program_id, data.programId), new(ActingUtil.Key_theater_id, data.theaterId),
                    new(AppScenePerformance.Key_cardIdList, cast), new(PerformanceUnitSelSceneData.Key_response, response),
                    new(PerformanceUnitSelSceneData.Key_prev_event_point, points)));
            }, null);
        }
    }
}
