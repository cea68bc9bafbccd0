/*
 * Carries the opening and closing steps that the LP and EXP lists share. Additional must run
 * before In, since it finds the scroll view and lets the subclass attach its rows to the camera.
 * In registers the dialog with the manager and rebuilds the rows; Out takes the registration back.
 */
using DialogId = K7.Game.FixedStringAppStringDialog.ID;

namespace K7.Game;

/// <summary>Base of the dialogs that list what would bring LP or EXP. The list is made anew at each opening.</summary>
public abstract class UIDialogRecoverBase : UIDialog
{
    public const string PathItem = "Prefab/UI/Dialog/DialogContL_Item_RecoverLp";

    protected string? m_tagName;
    protected UIDialogScrollView m_scrollView = null!;
    protected Sys.ItemEffectType m_type;

    private Action? m_finishDel;

    protected UIScrollViewCamera m_camera => m_scrollView.scrollViewCamera!;

    protected UIDialogRecoverManager Manager => UIDialogRecoverManager.Of(m_tagName);

    /// <param name="finishDel">Runs whenever the dialog has closed.</param>
    /// <param name="finishDel2">Closes it for the way to the shop.</param>
    public void Additional(Action? finishDel, Action? finishDel2, string? tagName)
    {
        UIDialogRecoverManager.Of(tagName);
        (m_finishDel, m_tagName) = (finishDel, tagName);
        m_scrollView = ui!.GetComponent<UIDialogScrollView>()!;
        init(finishDel2);
        m_scrollView.SetBlankText(SysString.GetDialog(DialogId.Di_BlankText_Item));
    }

    public void AdditionalEXP(Action? finishDel, string? tagName) => Additional(finishDel, null, tagName);

    /// <summary>
    /// Clears OnRefreshCallBack, so a caller that wants one must set it after this call.
    /// </summary>
    public override void In(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null)
    {
        (Manager.BaseDialog, Manager.OnRefreshCallBack, Manager.HasRefilled) = (this, null, false);
        // Comes before setBlank, which may count the rows made here.
        resetScrollViewCamera();
        setBlank();
        base.In(finishDel, updateDel);
    }

    /// <summary>
    /// The dialog is unregistered before it closes. Once it has closed, the callback from
    /// Additional runs first, then the one given here.
    /// </summary>
    public override void Out(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null)
    {
        Manager.BaseDialog = null;
        base.Out(
            target =>
            {
                m_finishDel?.Invoke();
                finishDel?.Invoke(target);
            },
            updateDel);
    }

    protected abstract void init(Action? finishDel);

    protected abstract void resetScrollViewCamera();

    protected abstract void setBlank();
}
