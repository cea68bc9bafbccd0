/*
 * Plays the tutorial's part on the scout screen. GoOnWithTutorial reads the current step and
 * passes the matching dialog method to the tutorial manager as a callback. Either method builds
 * its dialog in _appDialog and shows it through Ask; the first then leads to the cursor, the
 * second to another screen.
 */
using Step = K7.Game.TutorialMainDef.ID;
using Tu = K7.Game.FixedStringAppStringTutorial.ID;

namespace K7.Game;

// The tutorial's two steps here: the first ten tryouts, and where to go afterwards.
public sealed partial class ScoutMain
{
    /// <summary>
    /// Shared by both dialogs, so the button handlers act on the one created last. It must be set
    /// before Ask, PointAtTen or GoTo runs.
    /// </summary>
    private UIDialog? _appDialog;

    public void tutorialDialogFirst()
    {
        _appDialog = UIDialogManager.Create(
            UIDialog.Window.Small, UIDialog.Icon.Reward, SysString.GetTutorial(Tu.Tu_Dialog_Title02),
            "Prefab/UI/Dialog/DialogContS_Text", UIDialog.Button.S_Po, SysString.OK, _ => PointAtTen(), App.UI.Overlay,
            AppSceneScout.TagName);
        Ask(Tu.Tu_Dialog_Text02);
    }

    public void tutorialDialogSecond()
    {
        _appDialog = UIDialogManager.Create(
            UIDialog.Window.Middle, UIDialog.Icon.None, SysString.GetTutorial(Tu.Tu_Dialog_Title01),
            "Prefab/UI/Dialog/DialogContM_Text", UIDialog.Button.S_Ne_Po,
            SysString.GetCommon(FixedStringAppStringCmn.ID.Skip),
            _ => GoTo(Step.Acting_Navi_Before, AppScreen.ScreenType.Acting_Main),
            SysString.GetTutorial(Tu.Tu_Read), _ => GoTo(Step.Story_Episode_4, AppScreen.ScreenType.Story_Main_Story),
            App.UI.Overlay, AppSceneScout.TagName);
        Ask(Tu.Tu_Dialog_Text03);
    }

    private void GoOnWithTutorial()
    {
        var step = (Step)SysRequestTutorial.GetMainTutorialID();
        // Scout_Navi brings the first dialog and Scout_Navi_Before the second; at other steps
        // nothing happens.
        if (step is Step.Scout_Navi or Step.Scout_Navi_Before)
            TutorialMainManager.Instance?.InNavi(step, step == Step.Scout_Navi ? tutorialDialogFirst : tutorialDialogSecond);
    }

    private void Ask(Tu text)
    {
        _appDialog!.SetText(SysString.GetTutorial(text));
        _appDialog.In();
    }

    private void PointAtTen()
    {
        // Dragging stops before the cursor appears, so the view isn't dragged away from under it.
        anchorCCamera.DisabledDraggableCamera();
        _appDialog!.Out(_ =>
        {
            TutorialMainManager.Instance?.InCursor(TutorialMainDef.CursorType.Scout);
            _appDialog.Object.Destroy();
        });
    }

    /// <summary>
    /// The order matters: the dialog goes out, the new step is sent, and only on success does the
    /// scene leave and the dialog get destroyed. A failed request therefore doesn't open the next
    /// screen.
    /// </summary>
    private void GoTo(Step step, AppScreen.ScreenType screen) => _appDialog!.Out(_ =>
        SysRequestTutorial.SetMainTutorialID((int)step, DialogNetworkError.OrTop(() =>
        {
            TutorialMainManager.Instance?.OffFilter();
            Leave(() =>
            {
                _appDialog.Object.Destroy();
                AppSceneManager.Next(screen);
            });
        })));
}
