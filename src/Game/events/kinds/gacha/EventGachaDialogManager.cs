/*
 * Takes a draw from the button to its result: Draw checks the present box, PlayGachaConnecting
 * sends the request, Drawn reads the reply, and playGachaAnimation shows the capsules and then the
 * result dialog. From there a retry goes back to Draw, while OK leads through AfterResult to the
 * notices of an emptied and a refilled box. The m_dialog fields carry the draw across these steps,
 * because the buttons of the kept dialogs read them when pressed. Two flags, boxCompleteFlag here
 * and boxAllCompleteFlag on the scene, decide which notices follow.
 */
using System.Collections;
using static K7.Game.FixedStringAppStringEvent.ID;
using Bar = K7.Game.UIDialog.Button;
using Box = K7.Game.Sys.DudiduvBox;
using Icon = K7.Game.UIDialog.Icon;
using PlayType = K7.Game.AppSceneEventGacha.PlayType;
using Position = K7.Game.CommonDialogButton.Position;
using Window = K7.Game.UIDialog.Window;

namespace K7.Game;

/// <summary>Runs a draw from its button through the capsules to its result, and owns the dialogs of the prize boxes.</summary>
public sealed class EventGachaDialogManager : MonoSingleton<EventGachaDialogManager>
{
    private const string SIMPLE_DIALOG_S_PATH = "Prefab/UI/Dialog/DialogContS_Text";
    private const string SIMPLE_DIALOG_M_PATH = "Prefab/UI/Dialog/DialogContM_Text";
    private const string Tag = AppSceneEventGacha.TagName;
    private const int MostAtOnce = 10;

    /// <summary>What two rows of prizes leave of the window.</summary>
    private const float SpareHeight = 124;

    private readonly KeptDialog<UIDialog> _chengeBoxTypeDialog;
    private readonly KeptDialog<UIDialog> _cautionPresentBoxLimitDialog;
    private readonly KeptDialog<UIDialog> _playGachaResultDialog;
    private readonly KeptDialog<UIDialog> _completeDialog;
    private readonly KeptDialog<UIDialog> _boxRevivalDialog;
    /// <summary>
    /// Runs when a result is closed by OK, once more after a refill, and when the draw is refused
    /// for lack of items. A retry does not run it in between.
    /// </summary>
    private Action? m_dialogFinishDelegate;
    private Box m_dialogBox;
    private PlayType m_dialogPlayType;
    /// <summary>
    /// Kept apart from m_dialogPlayType, which must still tell how the prizes on show were drawn
    /// while this one tells what the retry button would do.
    /// </summary>
    private PlayType m_retryType;
    /// <summary>
    /// Serves the caption of the retry button; the request is sent with the play type and not with
    /// this number.
    /// </summary>
    private int m_multiplePlayCount;
    private bool boxCompleteFlag;

    public EventGachaDialogManager()
    {
        _chengeBoxTypeDialog = new(() => Notice(Ev_Dialog_Title04, App.UI.Front, null));
        _completeDialog = new(() => Notice(Ev_Dialog_Title07, App.UI.Fore, AfterComplete));
        _boxRevivalDialog = new(() => Notice(Ev_Dialog_Title08, App.UI.Fore, null));
        _cautionPresentBoxLimitDialog = new(CreateCaution);
        _playGachaResultDialog = new(CreateResult);
    }

    private static AppSceneEventGacha Scene => AppSceneEventGacha.Instance!;

    private static string ToPresent => SysString.GetCommon(FixedStringAppStringCmn.ID.ToPresent);

    private string RetryCaption => SysString.Format(SysString.GetEvent(Ev_Play11), m_multiplePlayCount);

    /// <summary>Which sheet the drawn box has, and for which time it is filled. Both change only with all three boxes.</summary>
    private (Sys.DudiduvType Type, int Loop) Filling => (SysUser.GetEventDudiduvType(Scene.eventId, m_dialogBox),
        SysUser.GetEventDudiduvObjectList(Scene.eventId, m_dialogBox) is [var row, ..] ? row.loop_count : 1);

    public void ChengeBoxTypeDialog(Box box) =>
        _chengeBoxTypeDialog.Say(SysString.Format(SysString.GetEvent(Ev_Dialog_Text04), AppSceneEventGacha.NameOf(box)));

    /// <summary>Draws, after a warning if the presents are about to be too many.</summary>
    /// <param name="finish">Shows what the draw has left.</param>
    public void Draw(Action? finish, Box box, PlayType playType, int multiplePlayCount)
    {
        // A retry from the result dialog passes here too, so the limit is checked anew for each
        // draw.
        if (Scene.PresentBoxLimitedFlag(playType, box))
            CautionPresentBoxLimitDialog(finish, box, playType, multiplePlayCount);
        else
            PlayGachaConnecting(finish, box, playType, multiplePlayCount);
    }

    public void CautionPresentBoxLimitDialog(Action? finish, Box box, PlayType playType, int multiplePlayCount)
    {
        (m_dialogFinishDelegate, m_dialogBox, m_dialogPlayType, m_multiplePlayCount) = (finish, box, playType, multiplePlayCount);
        _cautionPresentBoxLimitDialog.Say(SysString.GetEvent(Ev_Dialog_Text05));
    }

    public void PlayGachaConnecting(Action? finish, Box box, PlayType playType, int multiplePlayCount)
    {
        (m_dialogFinishDelegate, m_dialogBox, m_dialogPlayType, m_multiplePlayCount) = (finish, box, playType, multiplePlayCount);
        // Filling reads m_dialogBox, so it comes after the assignment above, and before the
        // request, since it is compared with the state after the reply. If the sheet type stays
        // the same but loop_count goes from 1 to 2, the pairs differ and the boxes count as
        // refilled.
        var before = Filling;
        SysRequestScout.Dudiduv(Scene.eventId, (int)before.Type, (int)playType, status =>
        {
            // Too few items opens no dialog; the page is just brought up to date. In the other
            // case Filling is read again when the continuation runs, not when the request is sent.
            if (status == enStatusCode.NotEnoughItem)
                finish?.Invoke();
            else
                DialogNetworkError.OrTop(() => Drawn(isRefilled: Filling != before))(status);
        });
    }

    private static UIDialog Notice(FixedStringAppStringEvent.ID title, App.UI ui, Action? closed)
    {
        // Declared ahead of its creation because the close button's handler has to refer to the
        // dialog being created.
        UIDialog dialog = null!;
        return dialog = UIDialogManager.Create(Window.Small, Icon.Info, SysString.GetEvent(title), SIMPLE_DIALOG_S_PATH,
            Bar.L_Mi, SysString.Close, _ => dialog.Out(_ => closed?.Invoke()), ui, Tag);
    }

    private static void pressentSceneNext() => Scene.main.LeaveFor(AppScreen.ScreenType.Mypage_Pressent_List);

    private static void boxRevival() => Array.ForEach(AppSceneEventGacha.Boxes, Scene.allDudiduvSheetOverwrite);

    /// <summary>
    /// Presents takes out this dialog first, then the result that may lie behind it after a retry,
    /// and only then leaves the page. OK continues with the values stored by
    /// CautionPresentBoxLimitDialog, as they stand at the press.
    /// </summary>
    private UIDialog CreateCaution() => UIDialogManager.Create(
        Window.Middle, Icon.Caution, SysString.GetEvent(Ev_Dialog_Title05), SIMPLE_DIALOG_M_PATH, Bar.S_Mi_Ne_Po,
        ToPresent, _ => _cautionPresentBoxLimitDialog.Out(() => _playGachaResultDialog.Out(pressentSceneNext)),
        SysString.Cancel, _ => _cautionPresentBoxLimitDialog.Out(),
        SysString.OK, _ => _cautionPresentBoxLimitDialog.Out(
            () => PlayGachaConnecting(m_dialogFinishDelegate, m_dialogBox, m_dialogPlayType, m_multiplePlayCount)),
        App.UI.Fore, Tag);

    /// <summary>
    /// The retry leaves this dialog open while it asks the server; Drawn takes it out once the
    /// reply is there. A draw that is refused or cancelled thus leaves the last result on the
    /// screen.
    /// </summary>
    private UIDialog CreateResult() => UIDialogManager.Create(
        Window.Wide, Icon.None, SysString.GetEvent(Ev_Dialog_Title06), AppSceneEventGacha.GACHA_RESULT_DIALOG_PATH,
        Bar.S_Mi_Mi_Po,
        ToPresent, _ => _playGachaResultDialog.Out(pressentSceneNext),
        RetryCaption, _ => Draw(m_dialogFinishDelegate, m_dialogBox, m_retryType, m_multiplePlayCount),
        SysString.OK, _ => _playGachaResultDialog.Out(AfterResult),
        App.UI.Front, Tag);

    private void Drawn(bool isRefilled)
    {
        var reply = AppSceneEventGacha.ScoutDudiduv;
        boxCompleteFlag = reply?.complete_flag == 1;
        // Emptying one box is not enough: the player's data must also have moved on to a new
        // filling.
        Scene.boxAllCompleteFlag = boxCompleteFlag && isRefilled;
        // After a refill the data already describe the new boxes, so the sheet keeps its old
        // counts until AfterComplete brings the new ones.
        if (!Scene.boxAllCompleteFlag)
            Scene.SheetOf(m_dialogBox).userDudiduvSheetOverwrite();
        // Set before the animation starts, as both capsule views read their prizes from here. A
        // reply without prizes gives an empty array and a count of 0.
        var prizes = Scene.capsuleSingle.Prizes = reply?.dudiduv?.item_event_info ?? [];
        // A first draw comes through here as well, with no result shown yet, so the animation
        // relies on Out calling back in that case too.
        _playGachaResultDialog.Out(() => Run(playGachaAnimation(prizes.Length)));
    }

    private IEnumerator playGachaAnimation(int count)
    {
        var (single, set) = (Scene.capsuleSingle, Scene.capsuleMulti);
        // The filter keeps taps from the page; the back key must not leave it either.
        AppAndroidBackManager.SetDelegate(() => { });
        Scene.capsuleFilter.SetActive(true);
        var filter = AnimatorHelper.Get(Scene.capsuleFilter)!;
        filter.PlayInstead("Filter_In");
        // With a count of 0 neither branch runs, and the filter gives way to a result without
        // prizes.
        if (count > 1)
        {
            (set.Single, set.capsuleSetColider.Enabled) = (single, true);
            yield return set.StartAnimation(count);
        }
        else if (count == 1)
        {
            single.capsuleColider.Enabled = true;
            yield return single.StartCapsuleAnimation(0, PlayType.Singular);
        }
        filter.PlayInstead("Filter_Out");
        yield return Wait.Until(() => !filter.IsPlay);
        playGachaResult(count);
        Scene.PutCapsulesAway();
        // The empty back key handler set above is dropped here, so a new way out of this coroutine
        // must pass this line as well.
        AppAndroidBackManager.SetDelegate(null);
    }

    private void playGachaResult(int count)
    {
        var (left, price) = (Scene.CopiesLeft(m_dialogBox), Scene.CostOf(m_dialogBox, PlayType.Singular));
        // With 7 copies left and 450 points at a price of 100 this is the least of 7, 10 and 4, so
        // the retry offers 4. A price of 0 gives 0 instead of a division by zero.
        m_multiplePlayCount = (int)Math.Min(Math.Min(left, MostAtOnce), price == 0 ? 0 : Scene.Points / price);
        // A count of 1 or 0 falls back to the single draw; whether that can be paid is checked in
        // gachaResultBtnFilter.
        m_retryType = m_multiplePlayCount >= 2 ? PlayType.Multiple : PlayType.Singular;

        var dialog = _playGachaResultDialog.Dialog;
        // The dialog took its caption when it was created, so the new count has to be written into
        // it each time.
        dialog.button.SetLabel(Position.Center, RetryCaption);
        var items = dialog.ui!.GetComponent<EventGachaResultDialog>()!;
        // The dialog is kept between draws; without this, ten prizes followed by one would leave
        // nine old ones standing.
        items.startAllHideItem();
        for (var i = 0; i < count; i++)
            items.itemSetting(i, m_dialogPlayType);
        // Reads m_retryType and boxCompleteFlag, so both must be settled by now.
        gachaResultBtnFilter(dialog.button, left);
        dialog.window.Shorten(SpareHeight);
        dialog.Celebrate(new Win { IsInDialog = true });
        dialog.In();
    }

    /// <summary>Who has emptied a box must hear of it, and so leaves by OK.</summary>
    private void gachaResultBtnFilter(UIDialogButton bar, int left)
    {
        bar.Enable(Position.Left, left >= 1 && !boxCompleteFlag);
        if (Scene.PlayGachaFlag(m_dialogBox, m_retryType) && !boxCompleteFlag)
            bar.EnableLater(Position.Center);
        else
            bar.Enable(Position.Center, false);
    }

    private void AfterResult()
    {
        // Comes before the notices, while boxAllCompleteFlag is still set, so that the page shows
        // the box as empty behind them.
        m_dialogFinishDelegate?.Invoke();
        if (boxCompleteFlag)
            CompleteDialog();
    }

    private void CompleteDialog()
    {
        // Lowered once used, so one emptied box brings one notice.
        boxCompleteFlag = false;
        _completeDialog.Say(SysString.GetEvent(Ev_Dialog_Text06));
    }

    private void AfterComplete()
    {
        if (Scene.boxAllCompleteFlag)
        {
            // The order matters: the flag goes down first, or the page would go on showing zero;
            // then the sheets are renewed; then the finish delegate redraws the page from them.
            Scene.boxAllCompleteFlag = false;
            boxRevival();
            m_dialogFinishDelegate?.Invoke();
            BoxRevivalDialog();
        }
        AppSceneEventGacha.ScoutDudiduv?.complete_flag = 0;
    }

    private void BoxRevivalDialog() => _boxRevivalDialog.Say(SysString.GetEvent(Ev_Dialog_Text07));
}
