/*
 * Shows one title with its texts, plate and up to three buttons: claim, wear first, wear second.
 * The caller chains Set and the Event methods before opening, since set reads those fields when
 * the dialog is filled. BtnChange can then redraw the buttons alone while the dialog stays open,
 * as happens after a reward is claimed.
 */
using K7.Engine.Input;

namespace K7.Game;

/// <summary>All about one title. An earned one offers its reward first, and after that to be worn.</summary>
public sealed class MenuTitleListDialogConfirm : MenuTitleListDialogBase
{
    private MenuTitleListData m_data = null!;
    private MenuTitleListConfirmMain m_main = null!;
    private Action? m_clickGet;
    private Action? m_clickMain;
    private Action? m_clickSub;

    public MenuTitleListDialogConfirm Set(MenuTitleListData data) => With(ref m_data, data);

    public MenuTitleListDialogConfirm EventGet(Action click) => With(ref m_clickGet, click);

    public MenuTitleListDialogConfirm EventMain(Action click) => With(ref m_clickMain, click);

    public MenuTitleListDialogConfirm EventSub(Action click) => With(ref m_clickSub, click);

    /// <summary>
    /// Needs m_main, which set fills, so the dialog must have been opened once. It also stores the
    /// data, so a later refill uses the same title.
    /// </summary>
    public void BtnChange(MenuTitleListData data)
    {
        var state = (m_data = data).state;
        InputRouter.CurrentOrNone?.TakeTimeToRead();
        Offer(m_main.btnGet, state.IsReceivable, true, m_clickGet);
        // Shown once the title is had, but disabled while it already holds the first place, where
        // a press would change nothing.
        Offer(m_main.btnMain, state.get, !state.main, m_clickMain);
        // The first place is never empty, so its title can only move if another takes over.
        Offer(m_main.btnSub, state.get, state.main ? SysUser.Instance.title_id2 is not null : !state.sub, m_clickSub);
    }

    protected override UIDialog create(GameObjectDelegate close) => UIDialogManager.Create(
        UIDialog.Window.Middle, UIDialog.Icon.None, SysString.GetTitleList(FixedStringAppStringTitleList.ID.Tl_Heading02),
        AppSceneMenuTitleList.PathConfirm, UIDialog.Button.S_Mi, SysString.Close, close, App.UI.Front, Tag);

    protected override void set(UIDialog dialog)
    {
        m_main = dialog.ui!.GetComponent<MenuTitleListConfirmMain>()!;
        m_main.SetTitle(m_data.titleName);
        m_main.SetReward(m_data.rewardBody);
        m_main.SetHowto(m_data.explain);
        m_main.SetTexture(m_data.texture);
        BtnChange(m_data);
    }

    private static void Offer(MenuTitleListConfirmMain.BtnInfo button, bool isShown, bool isEnabled, Action? click)
    {
        button.btn.SetActive(isShown);
        // Replaced on hidden buttons as well, so no action bound to an earlier title is left
        // behind.
        button.AddEventClick(click);
        if (isEnabled)
            button.Enable();
        else
            button.Disable();
    }

    /// <summary>
    /// Taking the field by ref lets one helper store any of the four values and return the dialog
    /// for chaining.
    /// </summary>
    private MenuTitleListDialogConfirm With<T>(ref T place, T value)
    {
        place = value;
        return this;
    }
}
