/*
 * Opens an event's rewards as a dialog and fetches beforehand the prefabs and icons that its rows
 * use. DownloadResource comes first, then Init, which keeps the event's id and finds the content
 * script on the loaded UI. One of the In methods then opens the dialog and has that script fill
 * the list.
 */
namespace K7.Game;

/// <summary>All rewards of an event: those for points on one tab, those for the ranking on the other.</summary>
public sealed class UIDialogRewardList : UIDialog
{
    private const string PathContent = "Prefab/UI/Event/DialogContLL_Reward_Scroll_Pack.prefab";

    private UIDialogRewardListMain m_scrollMainScript = null!;
    private int m_currentEventId;

    public static void DownloadResource(int eventId, string tagName)
    {
        // The templates of the ranking are all fetched, since which one a band uses depends on its
        // count of rewards.
        SysDownload.Download(
            [PathContent, UIDialogRewardListItemPoint.Path, .. UIDialogRewardListItemRanking.Paths.Values], tagName);
        DownloadPointReward(eventId, tagName);
        DownloadLoopReward(eventId, tagName);
        DownloadRankingReward(eventId, tagName);
        // A training card's row shows a card link instead of an item's picture, so the card's icon
        // and its prefab are fetched apart from the rewards.
        if (SysMaster.GetEventObjectPassEventId(eventId)?.training_card_id is { } cardId)
            SysDownload.Download([SysPath.Card.Prefab.Icon, SysPath.GetCardIcon(cardId)], tagName);
    }

    /// <summary>
    /// Must run before the content is set up, as the script is null until then. Without a tag the
    /// resources go under the dialog's own TagName.
    /// </summary>
    public void Init(int eventId, string? tagName)
    {
        m_currentEventId = eventId;
        m_scrollMainScript = ui!.GetComponent<UIDialogRewardListMain>()!;
        m_scrollMainScript.Init(eventId, tagName ?? TagName);
    }

    /// <param name="rankingBorderInfoObject">Without borders there are no tabs.</param>
    public void In(
        UIDialogRewardListMain.kTabType tabType, RankingBorderInfoObject[]? rankingBorderInfoObject,
        GameObjectDelegate? finishCallback = null)
    {
        In(finishCallback);
        m_scrollMainScript.Setup(tabType, rankingBorderInfoObject);
    }

    /// <summary>Shows the rewards of one spot.</summary>
    public void InOutingMap(Sys.OutingSpot spot, GameObjectDelegate? finishCallback = null)
    {
        In(finishCallback);
        m_scrollMainScript.SetupOutingMap(spot);
    }

    public void InRevivalEvent(int event_id, GameObjectDelegate? finishCallback = null)
    {
        // Init is repeated just for another event; for the same id the content already points at
        // it.
        if (event_id != m_currentEventId)
            Init(event_id, TagName);
        In(UIDialogRewardListMain.kTabType.Point, null, finishCallback);
    }

    private static void DownloadPointReward(int eventId, string tagName) =>
        DownloadIcons(SysMaster.GetEventPointRewardObjectList(eventId)?.Select(row => row.reward), tagName);

    private static void DownloadLoopReward(int eventId, string tagName) =>
        DownloadIcons(SysMaster.GetEventPointLoopRewardObjectList(eventId)?.Select(row => row.reward), tagName);

    private static void DownloadRankingReward(int eventId, string tagName) =>
        DownloadIcons(SysMaster.GetEventRankingRewardObjectList(eventId)?.Select(row => row.reward), tagName);

    private static void DownloadIcons(IEnumerable<ItemEventInfoRootObject?>? rewards, string tagName)
    {
        foreach (var reward in rewards ?? [])
            SysDownload.DownloadItemEventInfoArray(reward?.item_event_info, tagName);
    }
}
