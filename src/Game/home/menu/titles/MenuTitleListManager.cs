namespace K7.Game;

/// <summary>What the list of titles asks of the server. A refusal leads back to the top, so nobody hears of an error.</summary>
public sealed class MenuTitleListManager : MonoSingleton<MenuTitleListManager>
{
    public static Api.Title.Reward.Response.Root? titleReward => ApiCommManager.Instance?.DataStoreReader.TitleReward;

    /// <param name="success">Receives the rewards. Titles without one add nothing.</param>
    public static void ConnectRewardGet(int[] titleIds, Action<ItemEventInfoObject[]> success, Action? error = null) =>
        SysRequestTitle.Reward(
            titleIds, DialogNetworkError.OrTop(() => success(titleReward?.body?.title_achievement?.item_event_info ?? [])));

    public static void ConnectTitleSet(int mainId, int? subId, Action success, Action? error = null) =>
        SysRequestTitle.Equipment(mainId, subId, DialogNetworkError.OrTop(success));
}
