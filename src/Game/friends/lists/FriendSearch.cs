/*
 * Offers suggested players, whose rows send a request, together with a button that fetches new
 * suggestions and one that opens the search by ID.
 */
namespace K7.Game;

/// <summary>Those whom the server suggests, and the way to anybody else by their ID.</summary>
public sealed class FriendSearch : FriendItem
{
    [Authored] private CommonButton m_renew = null!;
    [Authored] private CommonButton m_btnSearch = null!;

    private FriendDialogInput? m_dialogInput;

    public override AppSceneFriend.ItemType GetType() => AppSceneFriend.ItemType.Search;

    public override string GetPath() => AppSceneFriend.SearchItemPath;

    protected override void onAwake()
    {
        m_renew.SetDelegate(_ => onRenew());
        m_btnSearch.SetDelegate(
            _ => FriendDialog.Show(m_dialogInput, FriendDialogInput.CreateIn, dialog => m_dialogInput = dialog));
    }

    /// <summary>
    /// Nothing depends on the entries here; onRenew and its timer alone switch the renew button.
    /// </summary>
    protected override void refresh()
    {
    }

    protected override void resetLabel(bool playOn) => Parent.SetListNumber("", 0, 0, false, playOn);

    protected override void onItemMain(FriendData data, FriendScrollItem item) =>
        confirm(data, AppSceneFriend.RequestType.Request);

    private void onRenew()
    {
        // Greyed before the request goes out, which prevents a second tap. The timer lights it
        // again, whatever the request's outcome.
        Enable(m_renew, false);
        AppSceneFriend.Instance!.SetTimer(() => Enable(m_renew, true));
        SysRequestInfo.Friend(false, DialogNetworkError.OrTop(() =>
        {
            // The manager takes in the answer before Refresh, which draws from the manager's list.
            AppSceneFriend.DataManager.ResponseInfoSearch();
            Refresh();
        }));
    }
}
