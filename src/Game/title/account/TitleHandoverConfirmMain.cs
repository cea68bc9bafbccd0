using System.Globalization;
using TextId = K7.Game.FixedStringAppStringTitle.ID;

namespace K7.Game;

/// <summary>
/// Shows the account that was found and takes it over. A second one says that it is done, and starts the game anew.
/// </summary>
public sealed class TitleHandoverConfirmMain : TitleDialog
{
    [Authored] private Label m_labelName = null!;
    [Authored] private Label m_labelRank = null!;
    [Authored] private Label m_labelJewel = null!;
    [Authored] private Label m_labelTop = null!;
    [Authored] private Label m_labelButtom = null!;
    [Authored] private SceneObject m_ctrl_info2 = null!;
    private bool m_isClose;
    private TitleHandoverConfirmMain? m_dialogConfirm;

    /// <summary>The sign-in by which the account was found; nothing when it was by its code.</summary>
    private UserDataEventArgs? m_userData;

    public static void CreateIn(Action<TitleHandoverConfirmMain> del) => AppSceneTitle.LoadingRequest(Build(
        () => Create(UIDialog.Button.S_Ne_Po, TextId.Ti_Dialog_Title02),
        (confirm, dialog) =>
        {
            confirm.SetDialogOkCancel(dialog, null);
            confirm.Explain(TextId.Ti_Text01, TextId.Ti_Text02);
        },
        del));

    public static void createCloseIn(Action<TitleHandoverConfirmMain> del) => AppSceneTitle.LoadingRequest(Build(
        () => Create(UIDialog.Button.S_Po, TextId.Ti_Dialog_Title03),
        (done, dialog) =>
        {
            done.SetDialogStartGame(dialog, null);
            done.Explain(TextId.Ti_Text01_b, TextId.Ti_Text02_b);
            done.m_isClose = true;
            done.m_ctrl_info2.SetActive(false);
        },
        del));

    public void Setup()
    {
        if (SysRequest.Store.TransferCheck?.body?.transfer_data is { } found)
            SetInfo(found.player_name, $"{found.player_rank}", $"{found.diamond}");
    }

    public void AuthSetup(UserDataEventArgs userData)
    {
        m_userData = userData;
        if (SysRequest.Store.PlayerCheck?.body?.transfer_data is { } found)
            SetInfo(found.player_name, $"{found.player_rank}", $"{found.diamond}");
    }

    public void SetInfo(string? name, string rank, string jewel)
    {
        m_labelName.Write(name);
        m_labelRank.Write(rank);
        m_labelJewel.Write(jewel);
    }

    protected override bool onOk()
    {
        var title = AppSceneTitle.Instance!;
        var answered = DialogNetworkError.OrTop(onTakenOver);
        if (m_isClose)
            AppSceneManager.JumpTop();
        else if (m_userData is { } user)
            SysRequestHandover.authRegister(user.oauth_id, user.type, user.name, user.email, answered);
        else
            SysRequestHandover.Register(uint.Parse(title.Public_id, CultureInfo.InvariantCulture), title.Transfer_code, answered);
        return false;
    }

    private static Request Create(UIDialog.Button bar, TextId title) => CreateDialog(
        UIDialog.Window.Large, UIDialog.Icon.Info, bar, SysString.GetTitle(title),
        "Prefab/UI/Title/DialogContL_Handover_Confirm.prefab", App.UI.Fore);

    private void Explain(TextId top, TextId bottom)
    {
        m_labelTop.Write(SysString.GetTitle(top));
        m_labelButtom.Write(SysString.GetTitle(bottom));
    }

    private void onTakenOver()
    {
        AppUser.SuccessHandover();
        Dialog!.Out(_ => Show(m_dialogConfirm, createCloseIn,
            done => (m_dialogConfirm = done).SetInfo(m_labelName.Text, m_labelRank.Text, m_labelJewel.Text)));
    }
}
