/*
 * Sends the requests that start and end a job, and reads the replies back out of SysRequest.Store
 * rather than keeping copies. The start has to come first, because the end request carries the
 * hash from the start reply together with the coins and items counted by the running game. The
 * coin properties build on the end reply, so they describe a finished job only once that reply is
 * stored.
 */
using End = K7.Api.Work.End.Response.Main;

namespace K7.Game;

/// <summary>Opens and closes a job on the server, and reads what it has brought.</summary>
public sealed class ArbeitManager : MonoSingleton<ArbeitManager>
{
    public Api.Work.Start.Response.Main? WorkStart => SysRequest.Store.WorkStart?.body;

    public End? WorkEnd => SysRequest.Store.WorkEnd?.body;

    public Api.Work.Deck.Response.Main? WorkDeck => SysRequest.Store.WorkDeck?.body;

    public float DisplayWidth => ArbeitDisplaySize.Instance.width;

    public float DisplayHeight => ArbeitDisplaySize.Instance.height;

    /// <summary>
    /// Takes the first coin entry among the drops; no reply, no drops or no coin entry gives 0.
    /// </summary>
    public int GetCoin => GetDropItemList()?.FirstOrDefault(drop => drop.type == (int)Sys.ItemType.Coin)?.num ?? 0;

    /// <summary>
    /// Without an end reply that carries the user's status, the locally known purse stands in.
    /// </summary>
    public int TotalCoin => WorkEnd?.item_save_info?.u_status?.coin ?? SysUser.CoinCount;

    /// <summary>
    /// Worked backwards from the new total: 1200 now with 50 earned gives 1150 before the job.
    /// </summary>
    public int PrevCoin => TotalCoin - GetCoin;

    private static int AreaId => ArbeitDataManager.Instance!.AreaId;

    /// <summary>The coins are among them.</summary>
    public ItemEventInfoObject[]? GetDropItemList() =>
        WorkEnd?.work_clear?.item_event_info is { Length: > 0 } drops ? drops : null;

    /// <param name="error">For a place that still rests.</param>
    public void ConnectInGameStart(int spotId, Action success, Action<enStatusCode> error) =>
        SysRequestWork.Start(AreaId, spotId, status =>
        {
            // A resting place is left to the caller, who can let the player choose again; other
            // failures open the network error dialog here.
            if (status == enStatusCode.InPreparation)
            {
                error(status);
            }
            else if (status == enStatusCode.OK)
            {
                success();
            }
            else
            {
                Log.Info($"ConnectInGameStart error:{status}");
                DialogNetworkError.OpenTop(status);
            }
        });

    /// <param name="error">Never runs: every failure leads to the title.</param>
    /// <param name="injustice">For numbers that the server doesn't believe.</param>
    public void ConnectInGameEnd(int spotId, Action success, Action? error, Action injustice)
    {
        var get = AppSceneArbeit.Instance!.InGame.Get;
        SysRequestWork.End(WorkStart?.hash ?? "", AreaId, spotId, get.coin, get.item, status =>
        {
            if (status != enStatusCode.OK)
                DialogNetworkError.OpenTop(status);
            else if (WorkEnd?.injustice_flag == 1)
                injustice();
            else
                success();
        });
    }
}
