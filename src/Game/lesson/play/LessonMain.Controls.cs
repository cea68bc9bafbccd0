using Icon = K7.Game.UIDialog.Icon;
using TextId = K7.Game.FixedStringAppStringLessonMain.ID;
using Window = K7.Game.UIDialog.Window;

namespace K7.Game;

// What the player can do meanwhile: tap, let it run by itself, open the menu. All of it only sets what the turns look at.
public sealed partial class LessonMain
{
    private const string AutoKey = "LessonMain_AutoScrollState";
    private const int AutoOff = 1, AutoOn = 2;

    [Part("Btn_Auto")] private CommonButton ctrlInfoBtnAuto = null!;
    [Part("Btn_Menu")] private CommonButton ctrlInfoBtnMenu = null!;
    [Part("Btn_Auto/Base")] private Sprite ctrlInfoBtnAutoBase = null!;
    private bool _tapFlag;
    private bool _autoScrollFlag;

    /// <summary>How many dialogs hold the lesson up. A line's dialog may open over the menu.</summary>
    private int _halts;

    private bool _logScrollStopFlag => _halts > 0;

    private void SetUpControls()
    {
        LessonTapArea.instance.tapArea.OnSilentTap(() => _tapFlag = true);
        ctrlInfoBtnAuto.SetDelegate(_ =>
        {
            ShowAuto(!_autoScrollFlag);
            AppGlobalManager.SetInt(AutoKey, _autoScrollFlag ? AutoOn : AutoOff);
            if (_autoScrollFlag)
                AppIdleTimerDisabled.On();
            else
                AppIdleTimerDisabled.Off();
        });
        ctrlInfoBtnMenu.SetActive(SysUser.TutorialClear);
        ctrlInfoBtnMenu.SetDelegate(_ => OpenMenu());
    }

    private void ShowAuto(bool isOn)
    {
        _autoScrollFlag = isOn;
        ctrlInfoBtnAutoBase.ShowVariant(isOn ? 1 : 0);
    }

    /// <summary>Holds the lesson up until what is returned has run.</summary>
    private Action Halt()
    {
        _halts++;
        return () => _halts--;
    }

    private void OpenMenu()
    {
        AppIdleTimerDisabled.Off();
        var goOn = Halt();
        UIDialog menu = null!;
        menu = UIDialogManager.Create(
            Window.Middle, Icon.Info, Text(TextId.Lsm_Dialog_Title01), AppSceneLesson.Templates + "DialogContM_Menu",
            UIDialog.Button.S_Mi_Ne_Po, Text(TextId.Lsm_Suspend), _ => AskToSuspend(), Text(TextId.Lsm_End), _ => AskToEnd(),
            Text(TextId.Lsm_Restart), _ => LessonDialogs.Close(menu, goOn), App.UI.Front, Tag);
        menu.In();
        var content = menu.ui!.GetComponent<LessonMenu>()!;
        content.ctrlGetLabelItemNum.Text = $"{_dropItemCount}";
        content.ctrlGetLabelCardNum.Text = $"{_dropCardCount}";
        content.btnLog.SetDelegate(_ => OpenLog());
        content.btnMission.SetDelegate(_ => LessonDialogs.ShowMissions(
            Plan, SysString.GetLessonUnitSel(FixedStringAppStringLessonUnitSel.ID.Ls_Dialog_Title01), SysString.Close, Tag));
    }

    /// <summary>The server needn't be told: it keeps a lesson until it is ended.</summary>
    private void AskToSuspend() => LessonDialogs.Ask(
        Window.Middle, Icon.Info, Text(TextId.Lsm_Dialog_Title02), Text(TextId.Lsm_Dialog_Text01_01), App.UI.Overlay, Tag,
        _ => Leave(AppScreen.ScreenType.Mypage_Top));

    private void AskToEnd()
    {
        var lost = (Status.player_rank >= StoryExpRank, m_isAllDayTicket) switch
        {
            (false, false) => TextId.Lsm_Dialog_Text09,
            (false, true) => TextId.Lsm_Dialog_Text10,
            (true, false) => TextId.Lsm_Dialog_Text11,
            (true, true) => TextId.Lsm_Dialog_Text12,
        };
        LessonDialogs.Ask(
            Window.Middle, Icon.Info, Text(TextId.Lsm_Dialog_Title03), $"{Text(TextId.Lsm_Dialog_Text08)}\n{Text(lost)}",
            App.UI.Overlay, Tag, _ => ActingUtil.RequestDestruction(() => Leave(AppScreen.ScreenType.Mypage_Top)));
    }

    /// <summary>All that has been written so far, opened at its end.</summary>
    private void OpenLog()
    {
        var dialog = LessonDialogs.Create(
            Window.Large, Icon.Caution, Text(TextId.Lsm_Dialog_Title04), "Prefab/UI/Dialog/DialogContL_Scroll_V",
            UIDialog.Button.S_Mi, SysString.Close, App.UI.Overlay, Tag);
        var list = dialog.ui!.GetComponent<UIDialogScrollView>()!;
        var label = AppUIManager.CreateInstance(AppSceneLesson.Templates + "DialogContL_Log_Item", list.linkItem!, Tag)
            .GetComponentInChildren<Label>(includeInactive: true)!;
        label.Text += string.Concat(_multiLogList
            .SelectMany(lines => lines == _multiLogList[^1] ? lines.Take(_displayLogCount) : lines).Select(line => line + "\n"));
        list.scrollViewCamera!.IsReverse = true;
        dialog.In();
        list.scrollViewCamera.Refresh(resetPos: true);
    }
}
