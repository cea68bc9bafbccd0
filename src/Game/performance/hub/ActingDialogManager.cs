/*
 * Opens the dialogs of the programs screen and keeps each one in a field. The In methods follow
 * one pattern: make the dialog if its field is null, renew what may differ from the last call,
 * then show it. Buttons are bound only when a dialog is made, so callbacks that change from call
 * to call are stored in fields and read when the button is pressed.
 */
using static K7.Game.FixedStringAppStringActing.ID;
using static K7.Game.SysString;
using Button = K7.Game.UIDialogFilterScroll.State.Item.Button;
using Filter = K7.Game.Sys.Filter;
using Group = K7.Game.UIDialogFilterScroll.State.Item;

namespace K7.Game;

/// <summary>The dialogs of the screen of programs. Each is made on first use and kept for the visit.</summary>
public sealed class ActingDialogManager : MonoSingleton<ActingDialogManager>
{
    private const string Tag = AppSceneActing.TagName;
    private const UIDialog.Icon Caution = UIDialog.Icon.Caution;

    private UIDialogSimple? m_closeDialog;
    private UIDialogSimple? m_endEventDialog;
    private UIDialogSimple? m_endConditionEventDialog;
    private UIDialogStopLesson? m_stopLessonDialog;
    private UIDialogWebView? m_dialogWebView;
    private UIDialogFilterScroll? m_filterDialog;
    /// <summary>
    /// Set anew by each InStopLessonDialog and read at the press through destructLessonDel, as
    /// m_resumeLesson is through resumeLessonDel.
    /// </summary>
    private Action? m_destructLesson;
    private Action? m_resumeLesson;
    private Action? jumpDel;

    /// <summary>
    /// Builds a new state at each call, with one group each for clear status, act and class. Each
    /// group ends in a button for all its values, and null marks a place without a button.
    /// </summary>
    public static UIDialogFilterScroll.State GetFilterDialogState() => new(
        new Group(typeof(Filter.kClear), Status, 1, false, true,
            new(Filter.kClear.NotClear, GetCommon(FixedStringAppStringCmn.ID.NotClear)),
            null, null, null, Any(Filter.kClear.All)),
        new Group(typeof(Filter.Act), Act, 1, true, true,
            new(Filter.Act.Act1, ActNum01), new(Filter.Act.Act2, ActNum02), null, null, Any(Filter.Act.All)),
        new Group(typeof(Filter.Class), ClassType, 1, true, true,
            new(Filter.Class.Spring, ClassSpring), new(Filter.Class.Summer, ClassSummer), new(Filter.Class.Autumn, ClassAutumn),
            new(Filter.Class.Winter, ClassWinter), new(Filter.Class.Mix, ClassMix), Any(Filter.Class.All)));

    /// <param name="opening">When it is held again, in the server's time.</param>
    public void InClosedLesson(DateTime opening = default)
    {
        var text = Format(GetActing(Ac_Dialog_Text05), Comm.Utils.ToLocalString(opening, "MM/dd HH:mm"));
        m_closeDialog ??= UIDialogManager.CreateSimple_Mi(
            Caution, GetActing(Ac_Dialog_Title05), text, Close, _ => m_closeDialog!.Out(), App.UI.Front, Tag);
        // A dialog that was made earlier still holds the former opening time, as the text passed
        // at creation counts only the first time.
        m_closeDialog.Text = text;
        m_closeDialog.In();
    }

    /// <summary>
    /// The close button reads the field when it is pressed, by which time the new dialog has been
    /// stored there.
    /// </summary>
    public void InEndEventDialog() => (m_endEventDialog ??= UIDialogManager.CreateSimple_LMi(
        Caution, GetActing(Ac_Dialog_Title03), GetActing(Ac_Dialog_Text03), Close, _ => m_endEventDialog!.Out(),
        App.UI.Front, Tag)).In();

    public void InConditionEventDialog(Action? jump)
    {
        // Stored before the dialog is shown, because its button reads jumpDel at the press.
        // Captured directly, the jump of the first caller would be used in every later call.
        jumpDel = jump;
        m_endConditionEventDialog ??= UIDialogManager.CreateSimple_Ne_Po(
            Caution, GetActing(Ac_Dialog_Title04), GetActing(Ac_Dialog_Text04), Close, _ => m_endConditionEventDialog!.Out(),
            GetCommon(FixedStringAppStringCmn.ID.ToRookieChallenge), _ => m_endConditionEventDialog!.Out(_ => jumpDel?.Invoke()),
            App.UI.Front, Tag);
        m_endConditionEventDialog.In();
    }

    /// <summary>Asks what becomes of the unfinished lesson, which the first two arguments name.</summary>
    public void InStopLessonDialog(int program_id, int lesson_id, Action? destructLesson, Action? resumeLesson, string tagName)
    {
        (m_destructLesson, m_resumeLesson) = (destructLesson, resumeLesson);
        // Gets the two wrappers and not the arguments, which would tie the kept dialog to the
        // first lesson's callbacks. The tag, too, counts only in the call that makes the dialog.
        m_stopLessonDialog ??= UIDialogManager.CreateStopLesson(destructLessonDel, resumeLessonDel, tagName);
        m_stopLessonDialog.In(program_id, lesson_id);
    }

    public void InWebViewLessonSchedule(int event_id)
    {
        const UIDialog.ParameterType type = UIDialog.ParameterType.EventVote;
        // Runs before the address is read from the manager's Instance.
        AppWebViewManager.WebViewInit();
        var page = AppWebViewManager.Instance?.dailyLessonURL ?? "";
        m_dialogWebView ??= UIDialogManager.CreateWebViewParameter(null, type, page, event_id, Tag);
        m_dialogWebView.SetTitleText(GetActing(Ac_LessonSchedule));
        // Set at every opening, since a kept dialog was made with the event_id of the first call:
        // opened for event 5 and then for 6, it has to move on to 6.
        m_dialogWebView.Additional(UIDialogWebView.GetUrlParameter(type, page, event_id));
        m_dialogWebView.In();
    }

    /// <param name="finishDel">Receives what was chosen. The first one given stays for the visit.</param>
    public void InFilterDialog(Action<List<Enum>> finishDel)
    {
        m_filterDialog ??= UIDialogManager.CreateFilterScroll(
            UIDialog.Window.Wide, GetActing(Ac_Dialog_Title06), GetFilterDialogState(), finishDel, App.UI.Front, Tag);
        // Renews the marked choices at each opening, because the state passed above is used only
        // when the dialog is made.
        m_filterDialog.SetEnumList(ActingUtil.GetFilterEnumList());
        m_filterDialog.In();
    }

    private static Button Any(Enum all) => new(all, All, IsAll: true);

    private void destructLessonDel() => m_destructLesson?.Invoke();

    private void resumeLessonDel() => m_resumeLesson?.Invoke();
}
