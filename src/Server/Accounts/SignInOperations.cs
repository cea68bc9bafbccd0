/*
 * Ties players to accounts of sign-in services, so that another device can take them over. A check
 * shows whom an account holds, and Updoauth then moves that player to the calling device through
 * Handover. Both look the player up by what SignIns.Check returns, not by the oauth_id as sent.
 * Binding, unbinding and listing work on the caller's own ties through SignIns.
 */
using K7.Server.Players;
using static K7.Api.enApiType;

namespace K7.Server.Accounts;

using Bindoauth = Api.Player.Bindoauth;
using Cfmunoauth = Api.Player.Cfmunoauth.Response;
using Check = Api.Player.Check;
using Downoauth = Api.Player.Downoauth;
using Updoauth = Api.Player.Updoauth;

/// <summary>Accounts of sign-in services that back up a player.</summary>
internal static class SignInOperations
{
    public static void AddTo(Handlers handlers)
    {
        handlers.Add<Check.Request.Main, Check.Response.Main>(PlayerCheck, AnswerCheck);
        handlers.Add<Bindoauth.Request.Main, Bindoauth.Response.Main>(PlayerBindoauth, AnswerBindoauth);
        handlers.Add<Updoauth.Request.Main, Updoauth.Response.Main>(PlayerUpdoauth, AnswerUpdoauth);
        handlers.Add<Downoauth.Request.Main, Downoauth.Response.Main>(PlayerDownoauth, AnswerDownoauth);
        handlers.Add(PlayerCfmunoauth, AnswerCfmunoauth);
    }

    private static Check.Response.Main AnswerCheck(Call call, Check.Request.Main request)
    {
        var account = SignIns.Check(call, request.oauth_type, request.oauth_id);
        // An account without a player is no error here, and the answer stays empty; AnswerUpdoauth
        // refuses the same case.
        if (Find(call, request.oauth_type!, account) is not { } player)
            return new();
        (var name, var rank, var diamonds) = Handover.Describe(player);
        return new() { is_existed = 1, transfer_data = new() { player_name = name, player_rank = rank, diamond = diamonds } };
    }

    private static Bindoauth.Response.Main AnswerBindoauth(Call call, Bindoauth.Request.Main request)
    {
        SignIns.Bind(call, request.oauth_type, request.oauth_id);
        return new() { bind_flag = 1 };
    }

    private static Updoauth.Response.Main AnswerUpdoauth(Call call, Updoauth.Request.Main request)
    {
        var account = SignIns.Check(call, request.oauth_type, request.oauth_id);
        var player = Find(call, request.oauth_type!, account)
            ?? throw new Refusal(enStatusCode.Conflict, "The account has no player.");
        // Nothing moves if the device already has this player. A device without a player compares
        // null with the id, which differs, so the move goes ahead. If it had player 7 and the
        // account holds 9, its device row points to 9 afterwards.
        if (player.User.player_id != call.Player?.User.player_id)
            Handover.Move(call, player);
        (var name, var rank, var diamonds) = Handover.Describe(player);
        return new() { transfer_data = new() { player_name = name, player_rank = rank, diamond = diamonds } };
    }

    private static Downoauth.Response.Main AnswerDownoauth(Call call, Downoauth.Request.Main request)
    {
        // A dictionary lookup throws on a null key, so a missing service is looked up as empty
        // text.
        if (!SignIns.Bound(call).ContainsKey(request.oauth_type ?? ""))
            throw new Refusal(enStatusCode.Conflict, "Nothing is bound.");
        SignIns.Unbind(call, request.oauth_type!);
        return new() { unbind_flag = 1 };
    }

    private static Cfmunoauth.Main AnswerCfmunoauth(Call call)
    {
        // Keyed by service name. One that isn't bound gives a null name and the flag 0.
        var bound = SignIns.Bound(call);
        return new()
        {
            google_name = bound.GetValueOrDefault("google"),
            facebook_name = bound.GetValueOrDefault("facebook"),
            apple_name = bound.GetValueOrDefault("apple"),
            oauth_bind = new()
            {
                google = bound.ContainsKey("google") ? 1 : 0,
                facebook = bound.ContainsKey("facebook") ? 1 : 0,
                apple = bound.ContainsKey("apple") ? 1 : 0,
            },
        };
    }

    /// <summary>
    /// PlayerOf gives 0 for an account without a player, which becomes null here. Otherwise the
    /// state is loaded from the store, as the player needn't be the caller's.
    /// </summary>
    private static PlayerState? Find(Call call, string service, string account) =>
        SignIns.PlayerOf(call, service, account) is not 0 and var playerId ? call.Server.Store.LoadPlayer(playerId)
            : null;
}
