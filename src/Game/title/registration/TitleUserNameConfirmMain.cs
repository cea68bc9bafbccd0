using static K7.Game.DialogNetworkError;

namespace K7.Game;

/// <summary>
/// Shows both names once more, registers the player, and fetches all that the start-up left out for a stranger.
/// </summary>
public sealed class TitleUserNameConfirmMain : TitleDialog
{
    [Authored] private Label m_labelUser = null!;
    [Authored] private Label m_labelHeroine = null!;
    private string m_labelHeroinetemp = "";
    private TitleDialogPrologueSkip? m_dialogPrologue;

    /// <summary>The entry that Cancel leads back to.</summary>
    public TitleUserNameInputMain? m_parent { get; set; }

    public static void CreateIn(Action<TitleUserNameConfirmMain> del) => AppSceneTitle.LoadingRequest(Build(
        () => CreateDialog(
            UIDialog.Window.Middle, UIDialog.Icon.None, UIDialog.Button.S_Ne_Po,
            SysString.GetTitle(FixedStringAppStringTitle.ID.Ti_Dialog_Title08), "Prefab/UI/Title/DialogContM_ConfirmName.prefab",
            App.UI.Front),
        (confirm, dialog) => confirm.SetDialogOkCancel(dialog, () => confirm.m_parent?.Dialog!.In()), del));

    public void SetInfo(string playerName, string heroineName)
    {
        m_labelUser.Write(playerName);
        m_labelHeroine.Write($"{heroineName} {SysString.GetCommon(FixedStringAppStringCmn.ID.HeroineLastName)}");
        m_labelHeroinetemp = heroineName;
    }

    protected override bool onOk()
    {
        SysRequestPlayer.Register(m_labelUser.Text, m_labelHeroinetemp, m_parent?.userData, status =>
        {
            if (status is enStatusCode.RequiredPlayerInfo or enStatusCode.ContainedNgword)
                OpenClose(status, null);
            else
                OrTop(ReadConfig)(status);
        });
        return false;
    }

    private void ReadConfig() => SysRequestInfo.Config(OrTop(() =>
    {
        // The reply may have sent the game to another server, which has a configuration of its own.
        if (SysRequest.Store.configData?.apple_review_change_flag == 1)
            SysRequestInfo.Config(OrTop(ReadPlayer));
        else
            ReadPlayer();
    }));

    private void ReadPlayer() => SysRequestInfo.Basic(OrTop(() => SysRequestInfo.Event(OrTop(() => SysRequestInfo.Low(OrTop(() =>
        TitleMain.SendAdID(() => Dialog!.Out(_ => BeginTutorial()))))))));

    private void BeginTutorial()
    {
        // A server may let new players begin with the tutorial behind them.
        if (SysUser.TutorialClear)
        {
            new TitleMain().GoMypage();
            return;
        }
        SysRequestTutorial.SetMainTutorialID((int)TutorialMainDef.ID.Title_Prologue_1, OrTop(() =>
            Show(m_dialogPrologue, TitleDialogPrologueSkip.CreateIn, dialog => m_dialogPrologue = dialog)));
    }
}
