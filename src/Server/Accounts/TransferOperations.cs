/*
 * Hands a player over to another device by public id and code, and keeps the flag for a social
 * backup. AddTo binds each request to its method. AnswerChange gives out the code, AnswerCheck
 * previews the player behind it, and AnswerRegister moves that player to the caller. The last two
 * go through Find, which returns a player only when id and code match and otherwise refuses with a
 * wait.
 */
using System.Security.Cryptography;
using System.Text;
using K7.Server.Players;
using K7.Server.Rules;
using K7.Server.World;
using static K7.Api.enApiType;

namespace K7.Server.Accounts;

using Change = Api.Transfer.Change;
using Check = Api.Transfer.Check;
using Register = Api.Transfer.Register;
using Snscancel = Api.Transfer.Snscancel.Response;
using Snschange = Api.Transfer.Snschange.Response;
using Snsregister = Api.Transfer.Snsregister.Response;

/// <summary>Moving a player to another device by public id and handover code.</summary>
internal static class TransferOperations
{
    private const int NoBackup = 0, SocialBackup = 2; // Sys.BackupStatus

    public static void AddTo(Handlers handlers)
    {
        handlers.Add<Change.Request.Main, Change.Response.Main>(TransferChange, AnswerChange);
        handlers.Add<Check.Request.Main, Check.Response.Main>(TransferCheck, AnswerCheck);
        handlers.Add<Register.Request.Main, Register.Response.Main>(TransferRegister, AnswerRegister);
        handlers.Add(TransferSnschange, AnswerSnschange);
        handlers.Add(TransferSnscancel, AnswerSnscancel);
        // Answered with an empty message; no player state is touched.
        handlers.Add(TransferSnsregister, _ => new Snsregister.Main());
    }

    private static Change.Response.Main AnswerChange(Call call, Change.Request.Main request)
    {
        // The first visit only counts for a mission. The page shows the code it had before, so that stays.
        if (request.task_rookie_flag == 1)
            Missions.Count(call, Deed.Handover);
        else
            call.User.transfer_code = Handover.NewCode();
        return new() { user = new() { transfer_code = call.User.transfer_code } };
    }

    private static Check.Response.Main AnswerCheck(Call call, Check.Request.Main request)
    {
        (var name, var rank, var diamonds) = Handover.Describe(Find(call, request.public_id, request.transfer_code));
        return new() { transfer_data = new() { player_name = name, player_rank = rank, diamond = diamonds } };
    }

    private static Register.Response.Main AnswerRegister(Call call, Register.Request.Main request)
    {
        var player = Find(call, request.public_id, request.transfer_code);
        // A device without a player has null here, which equals no id, so it passes on to the
        // move.
        if (player.User.player_id == call.Player?.User.player_id)
            throw new Refusal(enStatusCode.Conflict, "The player is here already.");
        // A code works once.
        player.User.transfer_code = Handover.NewCode();
        Handover.Move(call, player);
        (var name, var rank, var diamonds) = Handover.Describe(player);
        return new() { transfer_data = new() { player_name = name, player_rank = rank, diamond = diamonds } };
    }

    private static Snschange.Main AnswerSnschange(Call call)
    {
        call.User.open_id_state = SocialBackup;
        return new() { user = new() { open_id_state = SocialBackup } };
    }

    private static Snscancel.Main AnswerSnscancel(Call call)
    {
        // Setting the backup twice is harmless, but cancelling one that isn't set is refused.
        if (call.User.open_id_state == NoBackup)
            throw new Refusal(enStatusCode.AlreadyFlagged);
        call.User.open_id_state = NoBackup;
        return new() { user = new() { open_id_state = NoBackup } };
    }

    // A wrong id and a wrong code get the same answer, so that nobody learns which ids exist.
    private static PlayerState Find(Call call, uint publicId, string? code)
    {
        // No row gives 0, which stands for no player below.
        var playerId = call.Server.Store.Read(database =>
            Convert.ToUInt32(database.Value("SELECT player_id FROM player WHERE public_id = $1", publicId) ?? 0));
        var player = playerId == 0 ? null : call.Server.Store.LoadPlayer(playerId);
        // Typed "ab12" is compared as "AB12". Only the given code is raised, so stored codes must
        // hold no lower-case letters or they would never match.
        var given = Encoding.UTF8.GetBytes((code ?? "").ToUpperInvariant());
        // A player whose code is null matches nothing. The comparison takes equally long wherever
        // codes of the same length differ.
        if (player?.User.transfer_code is { } known
            && CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(known), given))
            return player;
        // Failures count against the public id and the device, also for ids that don't exist. The
        // wait travels with the refusal.
        throw new Refusal(enStatusCode.BadRequest, "No such player.")
        {
            Wait = call.Server.Attempts.Fail($"handover {publicId}", Convert.ToHexString(call.Headers.Device)),
        };
    }
}
