/*
 * Looks up a player by a typed ID. Yes starts a search but never closes the dialog itself; a
 * failure opens another dialog over this one, which stays for a new try. When a player is found,
 * their data is downloaded first, and only then does the dialog finish and open the profile.
 */
using System.Collections;
using System.Globalization;
using static K7.Game.FixedStringAppStringFriend.ID;

namespace K7.Game;

/// <summary>Asks for a player's ID, and stays open until somebody is found. Then it gives way to their profile.</summary>
public sealed class FriendDialogInput : FriendDialog
{
    /// <summary>
    /// Nine digits reach 999999999 at most, which fits in a uint with its limit of 4294967295.
    /// </summary>
    private const int IdLength = 9;

    [Authored] private Label m_labelId = null!;
    [Authored] private SceneObject m_buttonId = null!;

    private UIDialogUIInput? m_dialogInput;
    private UIDialogSimple? m_dialogSimpleM;

    public static void CreateIn(Action<FriendDialogInput> del) => AppSceneFriend.LoadingRequest(create(del));

    protected override void Wake()
    {
        m_labelId.Text = "";
        m_buttonId.OnTap(() =>
        {
            // Made at the first tap and then reused; it opens with the text that the label has
            // now.
            m_dialogInput ??= UIDialogManager.CreateInput_oneLine_Integer(
                IdLength, text => m_labelId.Text = text, App.UI.Overlay, AppSceneFriend.TagName);
            m_dialogInput.In(m_labelId.Text);
        });
    }

    protected override bool onOk()
    {
        // An empty label, as it is before anything is typed, can't be parsed and counts as not
        // found, without a request.
        if (uint.TryParse(m_labelId.Text, CultureInfo.InvariantCulture, out var id))
            SysRequestFriend.Search(id, onSearched);
        else
            notFound();
        // False keeps the dialog open while the answer is awaited; show closes it later through
        // OnFinish.
        return false;
    }

    /// <summary>
    /// Dropping Proc.Func as well stops a download that is being waited for from opening the
    /// profile after the cancel.
    /// </summary>
    protected override bool onCancel()
    {
        (FinishDel, Proc.Func) = (null, null);
        return true;
    }

    private static IEnumerator create(Action<FriendDialogInput> del)
    {
        var dialog = CreateDialog(
            UIDialog.Window.Small, UIDialog.Icon.Edit, UIDialog.Button.S_Ne_Po, SysString.GetFriend(Fr_Dialog_Title15),
            AppSceneFriend.DialogInputPath, App.UI.Fore).Dialog;
        yield return null;
        var input = dialog.ui!.GetComponent<FriendDialogInput>()!;
        input.SetDialogOkCancel(dialog, null);
        del(input);
        dialog.In();
    }

    private void onSearched(enStatusCode status)
    {
        if (status == enStatusCode.PlayerNotFound)
            notFound();
        else if (status != enStatusCode.OK)
            DialogNetworkError.OpenTop(status);
        else if (FriendData.CreateSearchs() is [var found])
            show(found);
    }

    private void show(FriendData found)
    {
        found.Download();
        Proc.Func = () =>
        {
            if (AppResourceManager.IsDownload)
                return;
            // Cleared first, so that the finish below happens once. FinishDel has to be set before
            // OnFinish, as it carries the step to the profile.
            Proc.Func = null;
            FinishDel = () => AppSceneFriend.OpenDialogInfo(found, AppSceneFriend.ItemType.Search);
            OnFinish();
        };
    }

    private void notFound()
    {
        m_dialogSimpleM ??= UIDialogManager.CreateSimple(
            UIDialog.Window.Middle, UIDialog.Icon.Caution, SysString.GetFriend(Fr_Dialog_Title16),
            SysString.GetFriend(Fr_Dialog_Text16), UIDialog.Button.S_Mi, null, null, SysString.Close, _ => m_dialogSimpleM!.Out(),
            null, null, App.UI.Overlay, AppSceneFriend.TagName);
        m_dialogSimpleM.In();
    }
}
