using System.Security.Cryptography;
using K7.Server.Players;
using K7.Server.Store;

namespace K7.Server.Accounts;

/// <summary>Moves players from one device to another.</summary>
internal static class Handover
{
    private const int CodeLength = 8;

    /// <summary>Whether an operation can give a player to a device or an account. Those go one after the other.</summary>
    public static bool Moves(ApiOperation operation) => operation.Type is enApiType.TransferRegister or enApiType.PlayerUpdoauth
        or enApiType.PlayerBindoauth or enApiType.PlayerDownoauth or enApiType.PlayerRegister;

    /// <summary>A new handover code. Letters and digits that look alike are left out.</summary>
    public static string NewCode() => RandomNumberGenerator.GetString("ABCDEFGHJKLMNPQRSTUVWXYZ23456789", CodeLength);

    /// <summary>What somebody who wants to take a player over is shown.</summary>
    public static (string? Name, int Rank, int Diamonds) Describe(PlayerState player)
    {
        var status = player.User.u_status ?? new();
        return (player.User.player_name, status.player_rank, status.diamond_free + status.diamond_purchase);
    }

    /// <summary>Gives a player to the calling device. The device that had it so far has to register anew.</summary>
    public static void Move(Call call, PlayerState player)
    {
        var playerId = player.User.player_id;
        call.Changes.AddRange(call.Server.Store.Write(playerId, player.FindChanges()));
        call.Changes.Add(new Statement("DELETE FROM device WHERE player_id = $1", playerId));
        call.Changes.Add(new Statement(
            "INSERT INTO device (device, player_id) VALUES ($1, $2) ON CONFLICT DO UPDATE SET player_id = excluded.player_id",
            call.Headers.Device, playerId));
    }
}
