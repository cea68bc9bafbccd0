/*
 * Turns taps, the auto button and the menu into flags that the turns wait on. SetUp connects the
 * buttons, BeginTurns clears an old tap and restores the auto setting, and EndTurns leaves taps
 * and the back key as the only input. A tap is remembered until ForgetTap, so a wait that wants a
 * fresh one has to forget the last one first. Dialogs hold the lesson up by a count that Halt
 * raises and its returned action lowers, and DialogsClose waits for it to reach zero.
 */
using System.Collections;
using Icon = K7.Game.UIDialog.Icon;
using TextId = K7.Game.FixedStringAppStringLessonMain.ID;
using Window = K7.Game.UIDialog.Window;

namespace K7.Game;

public sealed partial class LessonMain
{
    /// <summary>
    /// What the player can do meanwhile: tap, let it run by itself, open the menu. A turn never asks for it; it waits for what
    /// is said below.
    /// </summary>
    public sealed class LessonControls : LessonPart<LessonControls>
    {
        /// <summary>
        /// The setting is kept under this key beyond the lesson, so the next one begins as the last
        /// was left.
        /// </summary>
        private const string AutoKey = "LessonMain_AutoScrollState";
        private const int AutoOff = 1, AutoOn = 2;

        /// <summary>The notebook's tags, for a performance, an etude and an outing.</summary>
        [Part("Tag_#")] public CommonButton[] ctrlMemoTags = [];

        [Part("Btn_Auto")] private CommonButton ctrlInfoBtnAuto = null!;
        [Part("Btn_Menu")] private CommonButton ctrlInfoBtnMenu = null!;
        [Part("Btn_Auto/Base")] private Sprite ctrlInfoBtnAutoBase = null!;
        /// <summary>
        /// Set by a tap or the back key, and cleared only by ForgetTap; a tap made while nobody
        /// waits still ends the next wait.
        /// </summary>
        private bool _tapFlag;
        private bool _autoScrollFlag;

        /// <summary>How many dialogs hold the lesson up. A line's dialog may open over the menu.</summary>
        private int _halts;

        public bool IsTapped => _tapFlag;

        public bool IsAuto => _autoScrollFlag;

        private static TouchScreen Prompt => Scene.touchScreen.GetComponent<TouchScreen>()!;

        private bool _logScrollStopFlag => _halts > 0;

        public void SetUp()
        {
            LessonTapArea.instance.tapArea.OnSilentTap(() => _tapFlag = true);
            ctrlInfoBtnAuto.SetDelegate(_ =>
            {
                // The new state must be set first, as the saved value and the idle timer below are
                // both taken from it.
                ShowAuto(!_autoScrollFlag);
                AppGlobalManager.SetInt(AutoKey, _autoScrollFlag ? AutoOn : AutoOff);
                // On auto nobody may touch the screen for a long time, so the device is kept from
                // going to sleep.
                if (_autoScrollFlag)
                    AppIdleTimerDisabled.On();
                else
                    AppIdleTimerDisabled.Off();
            });
            // During the tutorial there is no menu, and so no way to suspend or end the lesson
            // from it.
            ctrlInfoBtnMenu.SetActive(SysUser.TutorialClear);
            ctrlInfoBtnMenu.SetDelegate(_ => OpenMenu());
        }

        /// <summary>Returns whether the lesson begins on auto.</summary>
        public bool BeginTurns()
        {
            ForgetTap();
            ShowAuto(AppGlobalManager.GetInt(AutoKey, AutoOff) == AutoOn);
            return IsAuto;
        }

        public void Disable()
        {
            foreach (var button in (CommonButton[])[ctrlInfoBtnAuto, ctrlInfoBtnMenu, .. ctrlMemoTags])
                button.Disable();
        }

        /// <summary>What a lesson has brought is read by taps alone, and the back key is as good as one.</summary>
        public void EndTurns()
        {
            Disable();
            // The |= lets the back key add a tap but never take one away: when CanInDialog says
            // no, an earlier tap still stands.
            AppAndroidBackManager.SetDelegate(() => _tapFlag |= AppAndroidBackManager.CanInDialog());
        }

        private void ShowAuto(bool isOn)
        {
            _autoScrollFlag = isOn;
            ctrlInfoBtnAutoBase.ShowVariant(isOn ? 1 : 0);
        }

        // Waiting for the player ---------------------------------------------------------------------------------------

        public void ForgetTap() => _tapFlag = false;

        /// <summary>
        /// The flags are read at each check, so switching auto on during the wait ends it too.
        /// </summary>
        public IWait PlayerGoesOn() => Wait.Until(() => _autoScrollFlag || _tapFlag);

        public IWait PlayerTaps() => Wait.Until(() => _tapFlag);

        /// <summary>
        /// A tap already remembered ends this at once, before the inner wait is done.
        /// </summary>
        public IWait OrTap(IWait wait) => Wait.Until(() => wait.IsDone || _tapFlag);

        public void ShowPrompt() => Prompt.In();

        public void HidePrompt() => Prompt.Out();

        /// <summary>Shows the prompt until the next tap.</summary>
        public IEnumerator Prompted()
        {
            // The old tap is forgotten before waiting, or the prompt would vanish at once. Auto
            // doesn't end this wait.
            ShowPrompt();
            ForgetTap();
            yield return PlayerTaps();
            HidePrompt();
        }

        /// <summary>Holds the lesson up until what is returned has run.</summary>
        public Action Halt()
        {
            // A count rather than a flag: with a line's dialog over the menu it is 2, and closing
            // one leaves 1, so the lesson still stands. Each returned action must run just once,
            // or the count goes wrong.
            _halts++;
            return () => _halts--;
        }

        public IEnumerator DialogsClose()
        {
            while (_logScrollStopFlag)
            {
                // The device may sleep again while a dialog is open, even if auto is on.
                AppIdleTimerDisabled.Off();
                yield return null;
            }
        }

        // The menu -----------------------------------------------------------------------------------------------------

        private void OpenMenu()
        {
            AppIdleTimerDisabled.Off();
            // Only the button that goes on is given this. Suspending and ending open a further
            // question instead, and the lesson stays held under it.
            var goOn = Halt();
            // Declared before it is created, because the callback handed to Create refers to the
            // dialog itself.
            UIDialog menu = null!;
            menu = UIDialogManager.Create(
                Window.Middle, Icon.Info, Text(TextId.Lsm_Dialog_Title01), AppSceneLesson.Templates + "DialogContM_Menu",
                UIDialog.Button.S_Mi_Ne_Po, Text(TextId.Lsm_Suspend), _ => AskToSuspend(), Text(TextId.Lsm_End), _ => AskToEnd(),
                Text(TextId.Lsm_Restart), _ => LessonDialogs.Close(menu, goOn), App.UI.Front, Tag);
            menu.In();
            var content = menu.ui!.GetComponent<LessonMenu>()!;
            // Both counts are taken at opening and don't follow later finds.
            content.ctrlGetLabelItemNum.Text = $"{Moments.Found.Items}";
            content.ctrlGetLabelCardNum.Text = $"{Moments.Found.Cards}";
            content.btnLog.SetDelegate(_ => OpenLog());
            content.btnMission.SetDelegate(_ => LessonDialogs.ShowMissions(
                Plan, SysString.GetLessonUnitSel(FixedStringAppStringLessonUnitSel.ID.Ls_Dialog_Title01), SysString.Close, Tag));
        }

        /// <summary>The server needn't be told: it keeps a lesson until it is ended.</summary>
        private static void AskToSuspend() => LessonDialogs.Ask(
            Window.Middle, Icon.Info, Text(TextId.Lsm_Dialog_Title02), Text(TextId.Lsm_Dialog_Text01_01), App.UI.Overlay, Tag,
            _ => LessonExits.Leave(AppScreen.ScreenType.Mypage_Top));

        /// <summary>
        /// A rank below StoryExpRank with an all-day ticket gives Text10; from StoryExpRank on,
        /// without a ticket, it is Text11. Leaving waits in the callback of the request that gives
        /// the lesson up.
        /// </summary>
        private static void AskToEnd()
        {
            var lost = (Status.player_rank >= StoryExpRank, Exits.IsAllDayTicket) switch
            {
                (false, false) => TextId.Lsm_Dialog_Text09,
                (false, true) => TextId.Lsm_Dialog_Text10,
                (true, false) => TextId.Lsm_Dialog_Text11,
                (true, true) => TextId.Lsm_Dialog_Text12,
            };
            LessonDialogs.Ask(
                Window.Middle, Icon.Info, Text(TextId.Lsm_Dialog_Title03), $"{Text(TextId.Lsm_Dialog_Text08)}\n{Text(lost)}",
                App.UI.Overlay, Tag,
                _ => ActingUtil.RequestDestruction(() => LessonExits.Leave(AppScreen.ScreenType.Mypage_Top)));
        }

        /// <summary>All that has been written so far, opened at its end.</summary>
        private static void OpenLog()
        {
            var dialog = LessonDialogs.Create(
                Window.Large, Icon.Caution, Text(TextId.Lsm_Dialog_Title04), "Prefab/UI/Dialog/DialogContL_Scroll_V",
                UIDialog.Button.S_Mi, SysString.Close, App.UI.Overlay, Tag);
            var list = dialog.ui!.GetComponent<UIDialogScrollView>()!;
            var label = AppUIManager.CreateInstance(AppSceneLesson.Templates + "DialogContL_Log_Item", list.linkItem!, Tag)
                .GetComponentInChildren<Label>(includeInactive: true)!;
            // Added to whatever text the label already holds, not put in its place.
            label.Text += Notebook.Log.Written;
            list.scrollViewCamera!.IsReverse = true;
            dialog.In();
            // Comes after the text is written and the dialog opened, so the position is set for
            // the full length of the log.
            list.scrollViewCamera.Refresh(resetPos: true);
        }
    }
}
