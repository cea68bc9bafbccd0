/*
 * Builds menu, lesson and tutorial dialogs, each with a fixed window, icon, content template and
 * button bar handed to create in UIDialogManagerBase. Where the content needs data, a second call
 * on the new dialog supplies it, since the component exists only after create. Buttons made with
 * Closing take the dialog out and pass the caller's callback to Out. The two lesson choices build
 * their Press by hand instead, because Out has to wait until ActingUtil's request calls back.
 * Nothing is shown here; the caller does that with In.
 */
using Button = K7.Game.UIDialog.Button;
using DialogId = K7.Game.FixedStringAppStringDialog.ID;
using Icon = K7.Game.UIDialog.Icon;
using Label = K7.Game.UIDialog.ButtonLabel;
using Window = K7.Game.UIDialog.Window;

namespace K7.Game;

/// <summary>Dialogs of the menus, of lessons and of the tutorial.</summary>
public abstract partial class UIDialogManager
{
    public static UIDialogSupport CreateSupport(Action? animeFinishDel, App.UI ui, string? tagName)
    {
        var dialog = create<UIDialogSupport>(
            Window.Wide, Icon.None, SysString.GetMenu(FixedStringAppStringMenu.ID.Mn_Btn_Support),
            "Prefab/UI/Menu/DialogContW_Support", Button.S_Mi, ui, tagName, center: Closing(Label.Close, animeFinishDel));
        dialog.Additional(tagName);
        return dialog;
    }

    public static UIDialogVoiceSetScroll CreateVoiceSetScroll(App.UI ui, string? tagName, Action? outFinishDel)
    {
        var dialog = create<UIDialogVoiceSetScroll>(
            Window.Middle, Icon.Info, SysString.GetExchange(FixedStringAppStringExchange.ID.Ec_Dialog_Title05),
            UI_DIALOG_PREFAB_PATH + "DialogContM_VoiceSet_Scroll.prefab", Button.S_Mi, ui, tagName,
            center: Closing(Label.Close, outFinishDel));
        dialog.Init(tagName);
        return dialog;
    }

    /// <summary>
    /// A lesson was left unfinished: begin anew, or go on with it. The server is asked first; when it refuses, the dialog stays.
    /// </summary>
    public static UIDialogStopLesson CreateStopLesson(Action? destructLesson, Action? resumeLesson, string? tagName) =>
        create<UIDialogStopLesson>(
            Window.Middle, Icon.Caution, SysString.GetActing(FixedStringAppStringActing.ID.Ac_Dialog_Title02),
            GetText2BlockPath(Window.Middle), Button.S_Mi_Ne_Po, App.UI.Front, tagName,
            left: new(SysString.GetActing(FixedStringAppStringActing.ID.Btn_NewStart),
                dialog => ActingUtil.RequestDestruction(() => dialog.Out(_ => destructLesson?.Invoke()))),
            center: Closing(Label.Cancel),
            right: new(SysString.GetActing(FixedStringAppStringActing.ID.Btn_Resum),
                dialog => ActingUtil.RequestResume(() => dialog.Out(_ => resumeLesson?.Invoke()))));

    /// <summary>
    /// A null outFinishDel still leaves Cancel working: Closing builds an action either way and
    /// then passes null to Out.
    /// </summary>
    public static UIDialogLessonPartner CreateLessonPartner(App.UI ui, string? tagName, Action? outFinishDel) =>
        create<UIDialogLessonPartner>(
            Window.Large, Icon.Info, SysString.GetDialog(DialogId.Di_Dialog_Ls_Title01),
            "Prefab/UI/OutingSpotSel/DialogContL_LessonPartner.prefab", Button.S_Mi, ui, tagName,
            center: Closing(Label.Cancel, outFinishDel));

    /// <param name="finishDel">Receives the birthday. The player has to touch a wheel first.</param>
    public static UIDialog CreateBirthDay(
        Action<TutorialBirthdayMain.Birthday>? finishDel, App.UI ui, string? tagName, Action? cancel)
    {
        // Declared before the dialog because the OK callback captures the variable, not its value.
        // It is filled in below, once the content exists, and read only when that callback runs.
        TutorialBirthdayMain? wheels = null;
        var dialog = create<UIDialog>(
            Window.Large, Icon.Edit, SysString.GetDialog(DialogId.Tu_Dialog_Title03),
            UI_DIALOG_PREFAB_PATH + "DialogContL_InputBirthday", Button.S_Ne_Po, ui, tagName, left: Closing(Label.Cancel, cancel),
            right: Closing(Label.Ok, () =>
            {
                // Stays null when the content lacks the component; OK then closes the dialog
                // without reporting a birthday.
                if (wheels is not null)
                    finishDel?.Invoke(wheels.GetBirthDay);
            }));
        wheels = dialog.ui?.GetComponent<TutorialBirthdayMain>();
        wheels?.Setup(dialog.button, tagName);
        // Comes after Setup, which has been given the bar, so that the dialog starts with OK off
        // whatever Setup did to the buttons.
        dialog.button.EnableRight(false);
        return dialog;
    }
}
