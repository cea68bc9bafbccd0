/*
 * Moves the message window, menu bar and menu in and out, and handles auto mode, full screen, the
 * skip question and taps on the stage. The flags isMenuBar and isWindow say where a part is or is
 * heading, isMenuBarOn and isWindowOn what the scenario wants, and isSystem locks windowIn.
 * MakeButton must run once the panels exist and before the log is opened, as it loads the log's
 * item. Moves that commands wait for go through MoveWaited, the others through Move; both take a
 * level of AppUICollider unless the story viewer is on.
 */
using K7.Engine.Input;
using TovarLib;

namespace K7.Game;

/// <summary>
/// The controls around the stage: it moves window and menu, answers their buttons, and hands every other tap on.
/// </summary>
public sealed partial class StoryUIManager : StoryManager
{
    private const string Tag = AppSceneStoryMain.TagName;

    /// <summary>Whether they are shown.</summary>
    public bool isMenuBar, isWindow;

    /// <summary>Whether the scenario wants them shown.</summary>
    public bool isMenuBarOn, isWindowOn;

    /// <summary>The scenario has sent the controls away, and nothing else brings the window in.</summary>
    public bool isSystem;

    private Action? onTouch;
    private UIDialog? m_skipDialog;

    public bool isMenuOpen { get; private set; }

    public bool isFullScreen { get; private set; }

    public bool isHistoryLog { get; private set; }

    public bool isBackBtn { get; private set; }

    private StoryMain Main => Hub.storyMain;

    /// <summary>
    /// Handlers are added, not replaced, so setting one twice runs it twice a tap.
    /// </summary>
    public void SetOnTouch(Action handler) => onTouch += handler;

    public void MakeButton()
    {
        m_logItem = AppResourceManager.Load<SceneObject>(SysPath.Prefab.UI.StoryMain.Path_DialogContL_StoryLog_Item, Tag);
        Main.menuBtnSkip.OnTap(AskToSkip);
        Main.menuBtnAuto.OnTap(() => AutoOn(false));
        Main.menuBtnAutoStop.OnTap(() => autoOff(true));
        Main.menuBtnBack.OnTap(StepBack);
        Main.menuBtnLog.OnTap(OpenLog);
        Main.menuBtnMenu.OnTap(menuOut);
        Main.menuBtnMenu2.OnTap(menuIn);
        Main.menuBtnDisp.OnTap(() =>
        {
            if (!isFullScreen)
                FullScreenOn();
        });
        Hub.storyTapAreaMain.tapArea.OnSilentTap(Touch);
        // A telephone's screen can be dragged, and so takes the taps on it.
        Hub.storyLimeMain.Glass.Object.OnSilentTap(Touch);
        Hub.storyInsteMain.Glass.Object.OnSilentTap(Touch);
        AppAndroidBackManager.SetDelegate(CloseMenu);
    }

    // Window and menu --------------------------------------------------------------------------------------------------------

    public void menuBarIn(Action? onFinish = null)
    {
        // The caller may depend on onFinish, as a choice does for its end, so it runs even if the
        // bar is already in.
        if (isMenuBar)
        {
            onFinish?.Invoke();
            return;
        }
        isMenuBar = true;
        MoveWaited(Main.menuBarAnimator, "In", onFinish);
    }

    public void menuBarOut(string waitType = "", Action? onFinish = null, bool isOff = true)
    {
        // Unlike in menuBarIn, onFinish is dropped when the bar is already away.
        if (!isMenuBar)
            return;
        isMenuBar = false;
        MoveWaited(Main.menuBarAnimator, "Out", onFinish);
    }

    public void windowIn(string waitType = "", Action? onFinish = null)
    {
        // onFinish is dropped here too, both when the window is in and when isSystem locks it.
        if (isWindow || isSystem)
            return;
        isWindow = true;
        MoveWaited(Main.windowAnimator, "In", onFinish);
    }

    /// <summary>The window comes in empty.</summary>
    public void windowInSystem(string waitType = "", Action? onFinish = null)
    {
        // The text is cleared even when windowIn then refuses to move.
        Main.ClearMessageWindow();
        windowIn(waitType, onFinish);
    }

    public void windowOut()
    {
        if (isWindow)
            Move(Main.windowAnimator, "Out");
        isWindow = false;
    }

    public void menuIn()
    {
        if (!isMenuOpen)
            Move(Main.menuAnimator, "In");
        isMenuOpen = true;
    }

    public void menuOut()
    {
        if (isMenuOpen)
            Move(Main.menuAnimator, "Out");
        isMenuOpen = false;
    }

    /// <summary>A card or a choice takes the place of window and menu.</summary>
    public void SendControlsAway()
    {
        (isSystem, isMenuBarOn, isWindowOn) = (true, false, false);
        menuBarOut();
        windowOut();
    }

    /// <param name="onFinish">Runs when the menu is back.</param>
    public void BringControlsBack(Action? onFinish = null)
    {
        (isSystem, isMenuBarOn, isWindowOn) = (false, true, true);
        menuBarIn(onFinish);
        // Works only because isSystem was set to false above; windowIn would return otherwise.
        windowInSystem();
    }

    public void systemToWindow(bool isOn) => Jump(Main.windowAnimator, isOn);

    /// <summary>
    /// isMenuBar is left to the caller, while isMenuOpen is set here. If isMenuBar does not match,
    /// the next menuBarIn or menuBarOut may return without moving.
    /// </summary>
    public void systemToMenuBar(bool isOn)
    {
        Jump(Main.menuBarAnimator, isOn);
        Jump(Main.menuAnimator, isOn);
        isMenuOpen = isOn;
    }

    public void windowVoiceOn() => Main.windowVoice.SetActive(Hub.Scene.isStorySoundDL == 1);

    public void windowVoiceOff() => Main.windowVoice.SetActive(false);

    public void historyLogWindowOn() => isHistoryLog = SetLook(Main.menuBtnLogBase, Main.menuBtnLogLabelSLog, true);

    public void historyLogWindowOff() => isHistoryLog = SetLook(Main.menuBtnLogBase, Main.menuBtnLogLabelSLog, false);

    public void historyBackOn() => isBackBtn = SetLook(Main.menuBtnBackBase, Main.menuBtnBackLabelSLog, true);

    public void historyBackBackOff() => isBackBtn = SetLook(Main.menuBtnBackBase, Main.menuBtnBackLabelSLog, false);

    // Auto mode and full screen ----------------------------------------------------------------------------------------------

    public void AutoOn(bool isForce)
    {
        // isForce lifts only the first test: with auto mode on it plays "In" again, but a stopped
        // scenario or full screen still refuses.
        if (IsAuto && !isForce || !chkPlayingScenario() || isFullScreen)
            return;
        Move(Main.menuAutoStopAnimator, "In");
        Hub.scenarioPlayer.isAuto = true;
    }

    public void autoOff(bool isOff)
    {
        if (!IsAuto || !chkPlayingScenario())
            return;
        Move(Main.menuAutoStopAnimator, "Out");
        // With isOff false the stop button leaves but auto mode stays on; AutoOn(true) can then
        // bring the button back.
        Hub.scenarioPlayer.isAuto = !isOff;
    }

    public void FullScreenOn()
    {
        isFullScreen = true;
        Hub.story3DMain.storyChrMainList.ForEach(chara => chara.SetGreyedOut(false, false));
        menuBarOut();
        windowOut();
        autoOff(true);
    }

    public void FullScreenOff()
    {
        Hub.story3DMain.storyChrMainList.ForEach(chara => chara.LoadGreyedOut());
        // Full screen ends when the menu bar is back. A tap before that calls this again:
        // isMenuBar is already true, so menuBarIn runs the callback at once.
        menuBarIn(() => isFullScreen = false);
        windowIn();
    }

    public void appUIColliderOn() => Block(this);

    public void appUIColliderOff() => AppUICollider.Off(this);

    public bool chkPlayingScenario() => Hub.scenarioPlayer.isPlayingScenario;

    // ------------------------------------------------------------------------------------------------------------------------

    private void Touch()
    {
        // Handlers come first. FullScreenOff may reset isFullScreen at once, and in the other
        // order the same tap would also reach the handlers.
        if (!isFullScreen)
            onTouch?.Invoke();
        if (isFullScreen)
            FullScreenOff();
    }

    /// <summary>What the back key does.</summary>
    private void CloseMenu()
    {
        if (!Alive(this) || AppAndroidBackManager.IsOverlapInList(Main.menuBtnMenu.GetComponent<BoxCollider>()!))
            return;
        AppBasicCueSheet.ClickPlay();
        menuOut();
    }

    private void StepBack()
    {
        if (!chkPlayingScenario() || !isBackBtn)
            return;
        autoOff(true);
        Hub.historyManager.RestoreHistory();
    }

    private void AskToSkip()
    {
        autoOff(true);
        // Close destroys the dialog, so Alive is false again after an answer and the next tap
        // makes a new one.
        if (!chkPlayingScenario() || Alive(m_skipDialog))
            return;
        m_skipDialog = UIDialogManager.Create(UIDialog.Window.Small, UIDialog.Icon.Caution,
            SysString.GetStoryMain(FixedStringAppStringStoryMain.ID.Stm_Dialog_Title01), "Prefab/UI/Dialog/DialogContS_Text",
            UIDialog.Button.L_Ne_Po, SysString.No, _ => Close(null), SysString.Yes, _ => Close(Hub.scenarioPlayer.EndCommand),
            App.UI.Front, Tag);
        m_skipDialog.SetText(SysString.GetStoryMain(FixedStringAppStringStoryMain.ID.Stm_Dialog_Text01));
        m_skipDialog.In();

        void Close(Action? then) => m_skipDialog!.Out(_ =>
        {
            // Runs after the dialog has moved out, so "Yes" ends the story only then; "No" passes
            // null.
            then?.Invoke();
            m_skipDialog.Object.Destroy();
        });
    }

    /// <summary>A move that commands wait for.</summary>
    private void MoveWaited(Animator animator, string state, Action? onFinish)
    {
        var helper = AnimatorHelper.Get(animator)!;
        // Right after Back nothing is played, so the part is put where the move would end.
        if (Hub.animationManager.IsAnimeSkip)
            Jump(animator, state == "In");
        // Play is called even when skipping, so onFinish is still handed over; the flag is read
        // before it.
        var isPlayed = !Hub.animationManager.IsAnimeSkip;
        Hub.animationManager.Play(StorySetting.WaitType.Wait, animator, state, onFinish);
        // A level is taken only if the helper runs, for a move that never plays has no end to give
        // it back.
        if (isPlayed && helper.IsPlay)
            Block(helper);
    }

    private void Move(Animator animator, string state)
    {
        var helper = AnimatorHelper.Get(animator)!;
        helper.PlayInstead(state);
        // Comes after PlayInstead, where the replaced move gives back its level; the new move's
        // level is taken here.
        Block(helper);
    }

    /// <summary>A helper gives its level back when its move ends or another takes its place.</summary>
    private void Block(Component owner)
    {
        if (!Hub.Scene.storyViewerFlag)
            AppUICollider.On(owner);
    }

    private static void Jump(Animator animator, bool isOn) => animator.Move(isOn ? "On" : "Off");

    private static bool SetLook(ColorContainer face, ColorContainer letters, bool isEnabled)
    {
        // Index 0 is the enabled colour and 1 the disabled; the flag is returned so that callers
        // set look and state in one step.
        face.ApplyColorIndex = letters.ApplyColorIndex = isEnabled ? 0 : 1;
        return isEnabled;
    }
}
