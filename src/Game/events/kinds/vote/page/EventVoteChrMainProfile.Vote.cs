/*
 * Takes the player through one vote: inInputPt asks for the amount, inConfirmDialog for consent,
 * api sends the request, then the cut-in plays and inYellPtResult shows the outcome. m_cheerPoint
 * carries the amount from the input to the request. Dialogs, touch screen and cut-in are made on
 * first use and kept for the next vote, so whatever changes between votes is set anew on each
 * pass. If the cut-in's files can't be fetched, the way leads straight to the result.
 */
using System.Collections;
using static K7.Game.AppSceneEventVoteChrMain;
using Bar = K7.Game.UIDialog.Button;
using Icon = K7.Game.UIDialog.Icon;
using Window = K7.Game.UIDialog.Window;

namespace K7.Game;

/// <summary>A vote from beginning to end: the amount, the question, the request, the cut-in and the result.</summary>
public sealed partial class EventVoteChrMainProfile
{
    /// <summary>
    /// Written by the input dialog through setCheerPoint, and read both for the question and for
    /// the request.
    /// </summary>
    private uint m_cheerPoint;
    private UIDialog? m_dialogInputPt;
    private EventVoteInputPt? m_eventVoteInputPt;
    private UIDialogSimple? m_dialogSimple;
    private UIDialogSimple? m_appDialogError;
    /// <summary>
    /// Made in Init in the other half of the class; Destroyed allows for a panel that never got
    /// that far.
    /// </summary>
    private EventCueSheetInfo m_eventCueSheetInfo = null!;
    private TouchScreen m_touchScreen = null!;
    private EventVoteCutin m_eventVoteCutin = null!;
    private UIDialog? m_dialogInputYellPtResult;
    private EventVoteYellPtResult m_eventVoteYellPtResult = null!;

    /// <summary>A screen that is left in the middle of a cut-in takes its sounds along.</summary>
    protected override void Destroyed() => m_eventCueSheetInfo?.RemoveCueSheet();

    private void inInputPt()
    {
        if (m_dialogInputPt is null)
        {
            // The buttons' callbacks use the field, which is filled only when Create has returned;
            // that holds, as they run on a later tap.
            m_dialogInputPt = Named("DialogInputPt", UIDialogManager.Create(
                Window.Large, Icon.None, Words.DialogInputPtTitle, PathData.Path_DialogContL_InputPt, Bar.L_Ne_Po,
                UIDialogManagerBase.GetButtonLabel(UIDialog.ButtonLabel.Cancel), _ => m_dialogInputPt!.Out(),
                Words.DialogInputPtButton, _ => inConfirmDialog(m_cheerPoint), App.UI.Front, Tag));
            m_eventVoteInputPt = m_dialogInputPt.ui!.GetComponent<EventVoteInputPt>()!;
            // The input gets the means to switch the right button and to report the amount, so it
            // needs no knowledge of the dialog around it.
            m_eventVoteInputPt.Init(m_dialogInputPt.button.EnableRight, setCheerPoint);
        }
        m_dialogInputPt.In();
    }

    /// <summary>
    /// No amount counts as 0.
    /// </summary>
    private void setCheerPoint(uint? cheerPoint) => m_cheerPoint = cheerPoint ?? 0;

    private void inConfirmDialog(uint point)
    {
        m_dialogSimple ??= Named("DialogConfirm", UIDialogManager.CreateSimple_NoYes(
            Icon.Caution, Words.DialogConfirmDialogTitle, "", _ => m_dialogSimple!.Out(), _ => inConfirmDialogOut(),
            App.UI.Fore, Tag));
        // Set on each opening, because the dialog is kept and the amount may differ: after 10 and
        // then 30 points, the second question has to say 30.
        m_dialogSimple.Text = Words.DialogConfirmDialogText(point);
        m_dialogSimple.In();
    }

    /// <summary>
    /// The dialogs close one after the other, the question first and the input second, and then the
    /// outcome runs. So neither an error nor the cut-in appears behind an open dialog.
    /// </summary>
    private void inConfirmDialogOut() => api(outcome => m_dialogSimple!.Out(_ => m_dialogInputPt!.Out(_ => outcome())));

    /// <param name="finishDel">Receives what is to happen once the dialogs are out of the way.</param>
    private void api(Action<Action> finishDel) =>
        SysRequestCheer.Vote(Page.SceneData.EventId, Page.SceneData.CharaId, m_cheerPoint, status => finishDel(status switch
        {
            enStatusCode.OK => Celebrate,
            enStatusCode.NotEnoughCheerPoint => inDialogError,
            _ => () => DialogNetworkError.OpenTop(status),
        }));

    /// <summary>
    /// Closing this message leaves the page by JumpTop instead of returning to the input.
    /// </summary>
    private void inDialogError() => (m_appDialogError ??= UIDialogManager.CreateSimple_Close(
        Icon.Caution, Words.DialogErrorTitle, Words.DialogErrorText, _ => m_appDialogError!.Out(_ => AppSceneManager.JumpTop()),
        App.UI.Fore, Tag)).In();

    private void Celebrate()
    {
        // The vote has been accepted by now, so it is noted before the download, whose failure
        // mustn't lose it.
        Data.NoteVote();
        Run(download(isError => (isError ? (Action)inYellPtResult : startCutin)()));
    }

    /// <param name="onDownloadAfterAction">Is told whether something couldn't be fetched.</param>
    private IEnumerator download(Action<bool> onDownloadAfterAction)
    {
        var sheets = m_eventCueSheetInfo;
        var files = new DownloadWait().Add(
        [
            PathData.Path_Event_Vote_Cutin, PathData.Path_DialogContM_YellPtResult, Page.Path.PathChrTexture,
            Page.Path.PathSdTexture, sheets.CharaAcbDownloadPath, sheets.CharaAwbDownloadPath, sheets.SeAcbDownloadPath,
            sheets.SeAwbDownloadPath,
        ], Tag);
        AppUICollider.On(this);
        // Checks once per step and stops at a failure as well, since waiting for IsDone alone
        // might not end then.
        while (!files.IsDone && !files.HasFailed)
            yield return null;
        AppUICollider.Off(this);
        onDownloadAfterAction(files.HasFailed);
    }

    private void startCutin()
    {
        m_touchScreen ??= AppUIManager.CreateInstance(PathData.Path_TouchScreen, App.UI.Front, Tag).GetComponent<TouchScreen>()!;
        // Enabled each time, as the previous cut-in left it off; it has to catch touches before
        // the cut-in is ready.
        m_touchScreen.Collider!.Enabled = true;
        Run(cutin());
    }

    private IEnumerator cutin()
    {
        // The loading display covers the cut-in's Init and the adding of the sounds, and goes just
        // before the entrance begins.
        AppLoading.On(this);
        m_eventVoteCutin ??=
            AppUIManager.CreateInstancePanel(PathData.Path_Event_Vote_Cutin, Tag).GetComponent<EventVoteCutin>()!;
        m_eventVoteCutin.SetActive(true);
        yield return m_eventVoteCutin.Init(m_eventCueSheetInfo.CharaCueSheetName);
        // Two ways lead to cutinOn: a tap during the entrance forces the shown state, and the
        // entrance's own end passes into it normally.
        OnTouch(() => cutinOn(true));
        m_eventCueSheetInfo.AddCueSheet();
        AppLoading.Off(this);
        m_eventVoteCutin.In(_ => cutinOn(false));
    }

    private void cutinOn(bool isTap)
    {
        // From here on a tap no longer skips the entrance but ends the cut-in.
        OnTouch(cutinOut);
        if (isTap)
            m_eventVoteCutin.ForceOn();
        else
            m_eventVoteCutin.On();
        m_touchScreen.In();
    }

    private void cutinOut()
    {
        // Cleared first, so that a second tap can't start the way out again.
        m_touchScreen.SetDelegate(null);
        m_touchScreen.Out();
        // Going out, it would let touches through to the page.
        m_touchScreen.Collider!.Enabled = true;
        // The status has to change before DisplayUpdateAnime, which reads it to add the heart and
        // choose the figure's states.
        Data.ChangeEventStatus(EventData.EnumEventStatus.VoteAfter);
        DisplayUpdateAnime();
        m_eventVoteCutin.Out(_ =>
        {
            // The sounds stay until the cut-in has gone out, and the collider is let go just
            // before the result opens.
            m_eventCueSheetInfo.RemoveCueSheet();
            m_touchScreen.Collider!.Enabled = false;
            inYellPtResult();
        });
    }

    private void OnTouch(Action touched) => m_touchScreen.SetDelegate(() =>
    {
        AppBasicCueSheet.ClickPlay();
        touched();
    });

    private void inYellPtResult()
    {
        if (m_dialogInputYellPtResult is null)
        {
            // Closing the result refreshes the panel, so the new totals appear behind it only
            // then.
            m_dialogInputYellPtResult = Named("DialogYellPtResult", UIDialogManager.Create(
                Window.Middle, Icon.Info, Words.DialogYellPtResultTitle, PathData.Path_DialogContM_YellPtResult, Bar.L_Mi,
                UIDialog.ButtonLabel.Close, _ => m_dialogInputYellPtResult!.Out(_ => DisplayUpdate()), App.UI.Front, Tag));
            m_eventVoteYellPtResult = m_dialogInputYellPtResult.ui!.GetComponent<EventVoteYellPtResult>()!;
        }
        // Runs on each opening, as the content is kept from one vote to the next.
        m_eventVoteYellPtResult.Init();
        m_dialogInputYellPtResult.In();
    }

    /// <summary>The candidate's voice and the effects, which are there only while a cut-in plays.</summary>
    public sealed class EventCueSheetInfo(int charaId)
    {
        private readonly SysSound.CueSheetInfo m_cueSheetInfoChara = SysSound.GetEventVoteVoice(charaId);
        private readonly SysSound.CueSheetInfo m_cueSheetInfoSe = SysSound.GetEventVoteSe();
        /// <summary>
        /// True between AddCueSheet and RemoveCueSheet.
        /// </summary>
        private bool _isAdded;

        public string CharaCueSheetName => m_cueSheetInfoChara.cueSheetName;

        public string CharaAcbDownloadPath => m_cueSheetInfoChara.cueSheetAcbDownloadPath;

        public string CharaAwbDownloadPath => m_cueSheetInfoChara.cueSheetAwbDownloadPath;

        public string SeAcbDownloadPath => m_cueSheetInfoSe.cueSheetAcbDownloadPath;

        public string SeAwbDownloadPath => m_cueSheetInfoSe.cueSheetAwbDownloadPath;

        public void AddCueSheet()
        {
            _isAdded = true;
            // A sheet that is already registered isn't added a second time.
            foreach (var sheet in new[] { m_cueSheetInfoChara, m_cueSheetInfoSe })
                if (AppCueSheetManager.getCueSheet(sheet.cueSheetName) is null)
                    AppCueSheetManager.addCueSheetList(sheet);
        }

        /// <summary>Only what it added: the list of candidates speaks from the same sheet.</summary>
        public void RemoveCueSheet()
        {
            // Both the end of a cut-in and Destroyed call this; without a preceding add, or on a
            // second call, nothing is removed.
            if (!_isAdded)
                return;
            _isAdded = false;
            AppCueSheetManager.removeCueSheet(m_cueSheetInfoChara.cueSheetName);
            AppCueSheetManager.removeCueSheet(m_cueSheetInfoSe.cueSheetName);
        }
    }
}
