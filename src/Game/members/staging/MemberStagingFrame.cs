using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

/// <summary>What all stagings share: a tap cuts them short, a touch opens their result, and that leads back.</summary>
public static class MemberStagingFrame
{
    private const string Tag = AppSceneMemberStaging.TagName;

    public static AppSceneMemberStaging Scene => AppSceneMemberStaging.Instance!;

    private static SceneObject TapArea => MemberStagingTapArea.instance.tapArea;

    /// <summary>Says what a tap anywhere does from now on, if anything. No tap reaches what lies below.</summary>
    public static void OnTap(Action? tapped)
    {
        TapArea.SetActive(true);
        TapArea.OnTap(tapped);
    }

    public static void HideTapArea() => TapArea.SetActive(false);

    public static void WaitForTouch(Action touched)
    {
        HideTapArea();
        Scene.MemberStagingTouchScreen.WaitForTouch(touched);
    }

    /// <summary>Loads the sounds of growing, and gives the player the voice of the card's character, if there is one.</summary>
    public static void AddSounds(SoundPlayerVoice voice)
    {
        if (AppCueSheetManager.addCueSheetList(SysSound.GetCardVoice(Scene.Card.CharaId)) is { } sheet)
            voice.CueSheetName = sheet.cueSheetName;
        AppCueSheetManager.addCueSheetList(SysSound.GetCardSe());
    }

    /// <summary>A result with Close and Once More, which waits out of sight.</summary>
    public static UIDialog CreateResult(UIDialog.Window window, Text title, string content, Action close, Action<long> again)
    {
        UIDialog dialog = null!;
        dialog = UIDialogManager.Create(
            window, UIDialog.Icon.Info, SysString.GetMember(title), content, UIDialog.Button.L_Ne_Po,
            SysString.Close, _ => Leave(dialog, close),
            SysString.GetMember(Text.Mb_Again), _ => Leave(dialog, () => again(Scene.baseCardNo)), App.UI.Front, Tag);
        dialog.Object.SetActive(false);
        return dialog;
    }

    /// <summary>Closes the dialog, gives all sounds back, and goes on.</summary>
    public static void Leave(UIDialog dialog, Action next) => dialog.Out(_ =>
    {
        AppBgmManager.PlayStop();
        SysSound.CueSheetInfo[] sheets =
            [SysSound.GetCardVoice(Scene.Card.CharaId), SysSound.GetCardSe(), SysSound.GeResultSe(), SysSound.GetUltimateSe()];
        foreach (var sheet in sheets)
            AppCueSheetManager.removeCueSheet(sheet.cueSheetName);
        next();
    });
}
