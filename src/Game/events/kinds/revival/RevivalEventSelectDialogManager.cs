/*
 * Builds and opens the dialogs of the past event selection: filter, rare cards, confirmation,
 * etude notice and reward list, together with the sub tutorial. Each dialog is created on first
 * use and kept in a field, while its content is set again at each opening. The three questions
 * keep their follow-up action in a field too, and OK runs it after the dialog has closed; Cancel
 * only closes. The tutorial needs SubTutorialDownload, then SubTutorialInit, then SubTutorialIn.
 */
using static K7.Game.AppSceneRevivalEventSelect;
using static K7.Game.FixedStringAppStringRevivalEventSel.ID;
using static K7.Game.UIDialog;
using CommonId = K7.Game.FixedStringAppStringCmn.ID;
using Group = K7.Game.UIDialogFilterScroll.State.Item;
using Kind = K7.Game.Sys.Filter.EventType;
using Year = K7.Game.Sys.Filter.Year;

namespace K7.Game;

/// <summary>The dialogs of the choice among past events. Each is made once; its OK goes on with the last question.</summary>
public sealed class RevivalEventSelectDialogManager : MonoSingleton<RevivalEventSelectDialogManager>
{
    private const TutorialSubDef.ScreenType Help = TutorialSubDef.ScreenType.RevivalEvent_Choice;

    private readonly TutorialSubManager m_subTutorial = new(Help, TagName);
    /// <summary>
    /// Taken from SysRequestTutorial at download and cleared by the callback given to the tutorial,
    /// so later openings in this visit pass false.
    /// </summary>
    private bool m_isSub;
    private UIDialogFilterScroll? m_dialogFilter;
    private UIDialog? m_getMemberDialog;
    /// <summary>
    /// The OK handler is built only once, so it reads this field at the tap instead of capturing an
    /// action. Otherwise a reused dialog would repeat the action of the first event.
    /// </summary>
    private Action? m_getMemberAction;
    private UIDialog? m_confirmationDialog;
    private Action? m_confirmationAction;
    private UIDialogText2Block? m_etudeConfirmationDialog;
    private Action? m_etudeAction;
    private UIDialogRewardList? m_rewardListDialog;

    public void SubTutorialDownload()
    {
        m_isSub = SysRequestTutorial.IsSub(Help);
        m_subTutorial.DownloadResource();
    }

    public void SubTutorialInit() => m_subTutorial.Init();

    public void SubTutorialIn() => m_subTutorial.In(() => m_isSub = false, m_isSub);

    public void InFilterDialog(List<Enum>? enumList, Action<List<Enum>> finishDel)
    {
        // finishDel is bound when the dialog is created; later calls reuse that handler and only
        // replace the selection.
        m_dialogFilter ??= UIDialogManager.CreateFilterScroll(
            Window.Large, SysString.GetEvent(FixedStringAppStringEvent.ID.Ev_Dialog_Title19), FilterState(), finishDel,
            App.UI.Front, TagName);
        // Without a list the dialog opens with All chosen for both year and kind.
        m_dialogFilter.SetEnumList(enumList ?? RevivalOffer.NoFilter);
        m_dialogFilter.In();
    }

    public void GetMemberDialog(int eventId, List<RewardClass> rewardClassList, Action action)
    {
        // Has to be set at each call, even when the dialog already exists, because OK reads it.
        m_getMemberAction = action;
        m_getMemberDialog ??= UIDialogManager.Create(
            Window.Large, Icon.Caution, SysString.GetRevivalEventSel(Re_Di_Title01), REVIVAL_EVENT_SELECT_GETMEMBER,
            Button.L_Ne_Po, ButtonLabel.Cancel, _ => m_getMemberDialog!.Out(), ButtonLabel.Ok,
            _ => m_getMemberDialog!.Out(_ => m_getMemberAction()), App.UI.Fore, TagName);
        var content = m_getMemberDialog.ui!.GetComponent<RevivalEventSelectDialogGetMember>()!;
        content.Initialize(rewardClassList);
        m_getMemberDialog.In();
        // The grid is laid out last, after Initialize has shown or hidden the card slots.
        content.Reposition();
    }

    public void ConfirmationDialog(int eventId, Action action)
    {
        m_confirmationAction = action;
        m_confirmationDialog ??= UIDialogManager.Create(
            Window.Middle, Icon.Caution, SysString.GetRevivalEventSel(Re_Di_Title02), "Prefab/UI/Dialog/DialogContM_Text",
            Button.S_Ne_Po, ButtonLabel.Cancel, _ => m_confirmationDialog!.Out(), ButtonLabel.Ok,
            _ => m_confirmationDialog!.Out(_ => m_confirmationAction()), App.UI.Fore, TagName);
        if (Naming(Re_Di_Text03, eventId) is { } question)
            m_confirmationDialog.SetText(question);
        // The right button, OK, is enabled with a delay, and this is requested again at each
        // opening because the dialog is reused.
        m_confirmationDialog.button.EnableLater(CommonDialogButton.Position.Right);
        m_confirmationDialog.In();
    }

    public void EtudeConfirmationDialog(int eventId, Action action)
    {
        m_etudeAction = action;
        m_etudeConfirmationDialog ??= UIDialogManager.CreateText2Block(
            Window.Middle, Icon.Caution, SysString.GetRevivalEventSel(Re_Di_Title03), "", "", Button.S_Ne_Po, SysString.Cancel,
            _ => m_etudeConfirmationDialog!.Out(), null, null, SysString.OK,
            _ => m_etudeConfirmationDialog!.Out(_ => m_etudeAction()), App.UI.Fore, TagName);
        // Both blocks are created empty and filled here, so a reused dialog names the current
        // event. An unknown event leaves them empty.
        m_etudeConfirmationDialog.Init(Naming(Re_Di_Text05, eventId) ?? "", Naming(Re_Di_Text06, eventId) ?? "");
        m_etudeConfirmationDialog.In();
    }

    /// <summary>
    /// The id is passed to InRevivalEvent as well, since CreateGetEventRewardList sees only the id
    /// of the first call.
    /// </summary>
    public void RewardListDialog(int eventId) =>
        (m_rewardListDialog ??= UIDialogManagerEvent.CreateGetEventRewardList(eventId, null, App.UI.Fore, TagName))
            .InRevivalEvent(eventId);

    /// <summary>A text with the event's name in it; nothing for an event that nobody knows.</summary>
    private static string? Naming(FixedStringAppStringRevivalEventSel.ID text, int eventId) =>
        SysMaster.GetEventObjectPassEventId(eventId) is { } named
            ? SysString.Format(SysString.GetRevivalEventSel(text), SysString.GetD_Event(named.event_name_id))
            : null;

    /// <summary>
    /// One group for years and one for kinds, matching the two conditions in RevivalOffer.Passes.
    /// The kind buttons come from RevivalOffer.Kinds, whereas a new year needs a button here and a
    /// name in RevivalOffer.NameOf.
    /// </summary>
    private static UIDialogFilterScroll.State FilterState() => new(
        new Group(typeof(Year), SysString.GetCommon(CommonId.ReleaseYear), 1, true, true,
            Choice(Year.y2017), Choice(Year.y2018), null, Choice(Year.All)),
        new Group(typeof(Kind), SysString.GetCommon(CommonId.EventFormat), 1, true, true,
            [.. RevivalOffer.Kinds.Select(Choice), Choice(Kind.All)]));

    private static Group.Button Choice(Year year) => new(year, RevivalOffer.NameOf(year), IsAll: year == Year.All);

    private static Group.Button Choice(Kind kind) => new(kind, RevivalOffer.NameOf(kind), IsAll: kind == Kind.All);

    /// <summary>A reward of an event that is a rare card.</summary>
    /// <param name="getFlag">The player won it in the first run.</param>
    public sealed record RewardClass(int? cardId, int rarity, bool getFlag);
}
