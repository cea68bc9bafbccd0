/*
 * Keeps the dialogs of the member list and chains those that lead through a gift of points. The
 * input dialog hands its amount to the caller, which opens the confirmation; OK there closes both
 * and runs the caller's action, which sends the request. The result and the notice of a changed
 * stage follow in the same way, each running a stored action once it has closed. Buttons are wired
 * when a dialog is created, so the actions live in fields that the In methods replace before
 * showing it.
 */
using static K7.Game.FixedStringAppStringEvent.ID;
using Bar = K7.Game.UIDialog.Button;
using Icon = K7.Game.UIDialog.Icon;
using Window = K7.Game.UIDialog.Window;

namespace K7.Game;

/// <summary>The dialogs of the anniversary's list: its help and its filter, and those by which points are given.</summary>
public sealed class EventAnnivUnitSelDialogManager : MonoSingleton<EventAnnivUnitSelDialogManager>
{
    private const string Tag = AppSceneEventAnnivUnitSel.kTagName;
    private const string PathText = "Prefab/UI/Dialog/DialogContM_Text.prefab";

    private readonly KeptDialog<UIDialog> m_nothingTrackPointDialog;
    private readonly KeptDialog<UIDialog> m_confirmTrackPtDialog;
    private readonly KeptDialog<UIDialog> m_trackPtResultDialog;
    private readonly KeptDialog<UIDialog> m_stageIllustChangedDialog;
    private UIDialogWebView? m_howToDialog;
    private UIDialogFilterScroll? m_dialogFilter;
    private UIDialogInputPt? m_trackPointInputDialog;
    /// <summary>
    /// The button callbacks read these fields when a dialog closes, so each holds the action of the
    /// latest call and must be set before the dialog is shown.
    /// </summary>
    private Action? m_confirmTrackPtAction;
    private Action? m_trackPtResultAction;
    private Action? m_stageIllustChangedOnCloseButton;
    private Action? m_stageIllustChangedOnStageButton;

    public EventAnnivUnitSelDialogManager()
    {
        // The callbacks reach the dialog through its own field, which is read when the button is
        // pressed and has been assigned by then.
        m_nothingTrackPointDialog = new(() => UIDialogManager.Create(
            Window.Middle, Icon.Caution, SysString.GetEvent(Ev_Dialog_Title24), PathText, Bar.S_Mi,
            SysString.Close, _ => m_nothingTrackPointDialog!.Out(), App.UI.Front, Tag));
        // Cancel closes just this dialog and leaves the input beneath it open with its amount. OK
        // closes this one, then the input, then runs the action; it relies on
        // InTrackPointInputDialog having created the input before.
        m_confirmTrackPtDialog = new(() => UIDialogManager.Create(
            Window.Middle, Icon.Caution, SysString.GetEvent(Ev_Dialog_Title25), AppSceneEventAnnivUnitSel.PathConfirm,
            Bar.S_Ne_Po,
            SysString.Cancel, _ => m_confirmTrackPtDialog!.Out(),
            SysString.OK,
            _ => m_confirmTrackPtDialog!.Out(() => m_trackPointInputDialog!.Out(_ => m_confirmTrackPtAction?.Invoke())),
            App.UI.Fore, Tag));
        m_trackPtResultDialog = new(() => UIDialogManager.Create(
            Window.Middle, Icon.Info, SysString.GetEvent(Ev_Dialog_Title26), AppSceneEventAnnivUnitSel.PathResult, Bar.S_Mi,
            SysString.Close, _ => m_trackPtResultDialog!.Out(m_trackPtResultAction), App.UI.Fore, Tag));
        m_stageIllustChangedDialog = new(() => UIDialogManager.Create(
            Window.Small, Icon.Info, SysString.GetEvent(Ev_Dialog_Title27), PathText, Bar.S_Mi_Po,
            SysString.Close, _ => m_stageIllustChangedDialog!.Out(m_stageIllustChangedOnCloseButton),
            SysString.GetCommon(FixedStringAppStringCmn.ID.Stage),
            _ => m_stageIllustChangedDialog!.Out(m_stageIllustChangedOnStageButton),
            App.UI.Fore, Tag));
    }

    public void InHowToDialog(int eventId)
    {
        AppWebViewManager.WebViewInit();
        // Built on the first call and shown again afterwards, so the event id is used for the page
        // just once per manager.
        m_howToDialog ??= UIDialogManagerBase.createWebViewParameter(
            null, UIDialog.ParameterType.EventAnniv, AppWebViewManager.Instance?.annivPointDescriptionURL, eventId, Tag);
        m_howToDialog.SetTitleText(SysString.GetEvent(Ev_Dialog_Title28));
        m_howToDialog.In();
    }

    public void InFilterDialog(List<Enum>? filterList, Action<List<Enum>> finish)
    {
        // The dialog is kept, and with it the finish callback of the first call; the selection is
        // set anew each time it opens, with All when there is none.
        m_dialogFilter ??= UIDialogManager.CreateFilterScroll(Window.Middle,
            SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_Sort_Title002), TeamFilter.State(), finish,
            App.UI.Front, Tag);
        m_dialogFilter.In();
        m_dialogFilter.SetEnumList(filterList ?? [Sys.Filter.Class.All]);
    }

    public void InNothingTrackPointDialog() => m_nothingTrackPointDialog.Say(SysString.GetEvent(Ev_Dialog_Text39));

    public void InTrackPointInputDialog(int eventId, long charaPoint, Action<uint> onConsume)
    {
        m_trackPointInputDialog ??= UIDialogManagerEvent.CreateInputPt(eventId, App.UI.Front, Tag);
        // The dialog is reused, so the callback, the player's points and the member's points are
        // passed in at each opening.
        m_trackPointInputDialog.In(onConsume, SysUser.GetTrackEventPoint(eventId), charaPoint);
    }

    /// <param name="onOk">Runs once this dialog and the input below it have closed.</param>
    public void InConfirmTrackPtDialog(int charaId, long amount, int changedStepCount, Action onOk)
    {
        m_confirmTrackPtAction = onOk;
        m_confirmTrackPtDialog.Dialog.ui!.GetComponent<DialogContMConfirmTrackPt>()!
            .Initialize(charaId, amount, changedStepCount);
        m_confirmTrackPtDialog.In();
    }

    public void InTrackPtResultDialog(int eventId, int charaId, Action onClose)
    {
        m_trackPtResultAction = onClose;
        // Both totals are read from the user's data at this moment, so call this after the server
        // has answered the gift, as the list item does.
        m_trackPtResultDialog.Dialog.ui!.GetComponent<EventVoteYellPtResult>()!.InitForAnniv2nd(
            SysUser.GetTrackEventPoint(eventId), SysUser.GetEventAnniv2ndStageObject(eventId, charaId)?.track_point ?? 0,
            About(charaId, Ev_Dialog_Text40));
        m_trackPtResultDialog.In();
    }

    /// <summary>
    /// Closing and going to the stage are separate ways out, and one of the two actions runs after
    /// the dialog has closed.
    /// </summary>
    public void InStageIllustChangedDialog(int charaId, Action onClose, Action onStage)
    {
        (m_stageIllustChangedOnCloseButton, m_stageIllustChangedOnStageButton) = (onClose, onStage);
        m_stageIllustChangedDialog.Say(About(charaId, Ev_Dialog_Text41));
    }

    private static string About(int charaId, FixedStringAppStringEvent.ID text) =>
        SysString.Format(SysString.GetEvent(text), SysString.GetCharaFirstName(charaId));
}
