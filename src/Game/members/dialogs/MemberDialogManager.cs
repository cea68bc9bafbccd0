using Button = K7.Game.UIDialog.Button;
using Icon = K7.Game.UIDialog.Icon;
using Position = K7.Game.CommonDialogButton.Position;
using Text = K7.Game.FixedStringAppStringMember.ID;
using Window = K7.Game.UIDialog.Window;

namespace K7.Game;

/// <summary>
/// Opens every dialog of the troupe's screens. Each is made when it is first needed and kept for the visit. What a button leads
/// to runs once the dialog has closed.
/// </summary>
public sealed partial class MemberDialogManager : MonoSingleton<MemberDialogManager>
{
    private const string Tag = AppSceneMember.TagName;
    private const App.UI Layer = App.UI.Front;

    private UIDialogSimple? m_simpleNoYesDialog;
    private UIDialogSimple? m_simpleNoYesDialogM;
    private UIDialogSimple? m_simpleMiDialog;
    private UIDialogSimple? m_simpleOkDialog;
    private UIDialogSimple? m_simpleMiYesDialog;
    private UIDialogSimple? m_simpleStorageCardLimitDialog;
    private Action? m_simpleMiDel;
    private Action? m_simpleOkDel;

    public void SimpleNoYesDialogOpen(string? titleText, string? uiText, Icon iconType, Action? okDel, Action? cancelDel = null)
    {
        m_simpleNoYesDialog ??= UIDialogManager.CreateSimple_NoYes(Icon.Info, "", "", Unbound, Unbound, Layer, Tag);
        Ask(Filled(m_simpleNoYesDialog, titleText, uiText, iconType), cancelDel, okDel);
    }

    /// <summary>The same in a larger window.</summary>
    public void SimpleNoYesDialogMOpen(string? title, string? text, Icon iconType, Action? okDel, Action? cancelDel = null)
    {
        m_simpleNoYesDialogM ??= UIDialogManager.CreateSimple(
            Window.Middle, Icon.Info, "", "", Button.S_Ne_Po, SysString.No, Unbound, null, null, SysString.Yes, Unbound, Layer,
            Tag);
        Ask(Filled(m_simpleNoYesDialogM, title, text, iconType), cancelDel, okDel);
    }

    /// <summary>A notice with Close.</summary>
    /// <param name="inAnimDel">Runs once it stands.</param>
    public void SimpleMiDialogOpen(
        string? titleText, string? uiText, Icon iconType, Action? miDel = null, Action? inAnimDel = null,
        bool titleBarEnable = true)
    {
        m_simpleMiDialog ??= UIDialogManager.CreateSimple_Mi(Icon.Info, "", "", SysString.Close, Unbound, Layer, Tag);
        m_simpleMiDel = miDel ?? m_simpleMiDel;
        m_simpleMiDialog.title?.Object.SetActive(titleBarEnable);
        Bind(m_simpleMiDialog, Position.Center, () => Take(ref m_simpleMiDel)?.Invoke());
        Filled(m_simpleMiDialog, titleText, uiText, iconType).In(_ => inAnimDel?.Invoke());
    }

    public void SimpleOkDialogOpen(string? titleText, string? uiText, Icon iconType, Action? okDel = null)
    {
        m_simpleOkDialog ??= UIDialogManager.CreateSimple_Ok(Icon.Info, "", "", Unbound, Layer, Tag);
        m_simpleOkDel = okDel ?? m_simpleOkDel;
        Bind(m_simpleOkDialog, Position.Center, () => Take(ref m_simpleOkDel)?.Invoke());
        Filled(m_simpleOkDialog, titleText, uiText, iconType).In();
    }

    /// <summary>A notice with Close, and a button that leads somewhere.</summary>
    public void SimpleMiYesDialogOpen(
        string? titleText_, string? uiText_, string? posiText_, Icon iconType_, Action? okDel_, Action? cancelDel_ = null)
    {
        m_simpleMiYesDialog ??=
            UIDialogManager.CreateSimple_LMi_LPo(Icon.Info, "", "", SysString.Close, Unbound, "", Unbound, Layer, Tag);
        m_simpleMiYesDialog.button.SetLabel(Position.Right, posiText_);
        Ask(Filled(m_simpleMiYesDialog, titleText_, uiText_, iconType_), cancelDel_, okDel_);
    }

    public void BelowMinMemberDialogOpen() =>
        SimpleMiDialogOpen(Say(Text.Mb_Dialog_Title17), Say(Text.Mb_Dialog_Text09), Icon.Info);

    public void ParamUpConfirmDialogOpen(int paramUpCount, Action? okDel)
    {
        if (paramUpCount <= 1)
            SimpleNoYesDialogOpen(Say(Text.Mb_Dialog_Title08), Say(Text.Mb_Dialog_Text42, paramUpCount), Icon.Info, okDel);
        else
            SimpleNoYesDialogMOpen(Say(Text.Mb_Dialog_Title08), Say(Text.Mb_Dialog_Text43, paramUpCount), Icon.Info, okDel);
    }

    /// <summary>
    /// The troupe is full: Close, the way to the actors, and the way to more room while there is more to be had.
    /// </summary>
    public void StorageCardLimitDialog(Action? leftDel_, Action? centerDel_, Action? rightDel_)
    {
        var dialog = m_simpleStorageCardLimitDialog ??= UIDialogManager.CreateSimple_Mi_Po_Po(
            Icon.Caution, SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_Get_Title01),
            SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_Get_Text01), SysString.Close, Unbound,
            SysString.GetCommon(FixedStringAppStringCmn.ID.ToMember), Unbound,
            SysString.GetCommon(FixedStringAppStringCmn.ID.ToExtend), Unbound, Layer, Tag);
        dialog.button.EnableRight(SysUser.CardCountMax != Sys.CardListCountMax);
        Bind(dialog, Position.Center, centerDel_);
        Ask(dialog, leftDel_, rightDel_);
    }

    private static string Say(Text id) => SysString.GetMember(id);

    private static string Say(Text id, object value) => SysString.Format(Say(id), value);

    /// <summary>Stands for a button's action until an opening binds it; without any the button would get no label.</summary>
    private static void Unbound(SceneObject bar)
    {
    }

    /// <summary>A dialog with one of the troupe's own contents, Cancel and OK.</summary>
    private static UIDialog CancelOk(Window window, Icon icon, string title, string content, Button bar = Button.S_Ne_Po) =>
        UIDialogManager.Create(
            window, icon, title, $"{AppSceneMember.Templates}{content}.prefab", bar, UIDialog.ButtonLabel.Cancel, Unbound,
            UIDialog.ButtonLabel.Ok, Unbound, Layer, Tag);

    private static T ContentOf<T>(UIDialog dialog) where T : class => dialog.ui!.GetComponent<T>()!;

    private static UIDialogSimple Filled(UIDialogSimple dialog, string? title, string? text, Icon icon)
    {
        dialog.SetTitleText(title);
        dialog.SetTitleIcon(icon);
        dialog.Text = text;
        return dialog;
    }

    private static void Bind(UIDialog dialog, Position position, Action? closed) =>
        dialog.button.SetDelegate(position, () => dialog.Out(_ => closed?.Invoke()));

    private static void Ask(UIDialog dialog, Action? left, Action? right)
    {
        Bind(dialog, Position.Left, left);
        Bind(dialog, Position.Right, right);
        dialog.In();
    }

    /// <summary>For what runs only once.</summary>
    private static T? Take<T>(ref T? handler) where T : Delegate
    {
        var taken = handler;
        handler = null;
        return taken;
    }
}
