/*
 * Registers a new player for the calling device and changes the names, introduction and birthday
 * of an existing one. AddTo ties each request type to its handler, and the advert and token
 * requests change nothing here. Registration puts a new state in call.Player, lets Beginning.Make
 * fill it, and queues the rows that link player and device in call.Changes.
 */
using K7.Server.Players;
using K7.Server.Store;
using static K7.Api.enApiType;

namespace K7.Server.Accounts;

using Advert = Api.Player.Advert;
using Register = Api.Player.Register;
using Token = Api.Player.Token;
using Update = Api.Player.Update;

/// <summary>Registration and the profile.</summary>
internal static class PlayerOperations
{
    private const int LongestPlayerName = 15, LongestHeroineName = 10, LongestIntroduction = 60;

    public static void AddTo(Handlers handlers)
    {
        handlers.Add<Register.Request.Main>(PlayerRegister, AnswerRegister);
        handlers.Add<Update.Request.Main, Update.Response.Main>(PlayerUpdate, AnswerUpdate);
        handlers.Add<Advert.Request.Main>(PlayerAdvert, (_, _) => { });
        handlers.Add<Token.Request.Main, Token.Response.Main>(PlayerToken, (_, _) => new());
    }

    private static void AnswerRegister(Call call, Register.Request.Main request)
    {
        if (call.Player is not null)
            throw new Refusal(enStatusCode.Conflict, "The device has a player.");
        // Both names are checked before a player id is taken, so a refused name uses up none.
        var playerName = Words.Check(call, request.player_name, LongestPlayerName);
        var heroineName = Words.Check(call, request.heroine_name, LongestHeroineName);
        var playerId = call.Server.Store.NextPlayerId();
        call.Player = new PlayerState(playerId);
        call.User.player_name = playerName;
        call.User.heroine_name = heroineName;
        Beginning.Make(call);
        // This has to follow Beginning.Make, which works out the public_id that is stored here.
        call.Changes.Add(
            new Statement("INSERT INTO player (player_id, public_id) VALUES ($1, $2)", playerId, call.User.public_id));
        call.Changes.Add(new Statement("INSERT INTO device (device, player_id) VALUES ($1, $2)", call.Headers.Device, playerId));
        // An account is optional: without an oauth_id the player is registered unbound.
        if (!string.IsNullOrEmpty(request.oauth_id))
            SignIns.Bind(call, request.oauth_type, request.oauth_id);
    }

    private static Update.Response.Main AnswerUpdate(Call call, Update.Request.Main request)
    {
        var user = call.User;
        // A field that is null in the request stays as it was. Only the introduction may be
        // emptied.
        if (request.player_name is { } playerName)
            user.player_name = Words.Check(call, playerName, LongestPlayerName);
        if (request.heroine_name is { } heroineName)
            user.heroine_name = Words.Check(call, heroineName, LongestHeroineName);
        if (request.self_introduction is { } text)
            user.self_introduction = Words.Check(call, text, LongestIntroduction, mayBeEmpty: true);
        if (request.birthday is { } birthday)
        {
            // Text that is no date, or a date later than now, is refused.
            if (ServerClock.Parse(birthday) is not { } date || date > call.Now)
                throw new Refusal(enStatusCode.BadRequest);
            // Only the day is kept, so 14:30 on 5 March 2001 becomes 2001-03-05.
            user.birthday = $"{date:yyyy-MM-dd}";
        }
        // Returns just the fields that were sent, with the values now stored, which come from
        // Words.Check.
        return new()
        {
            user = new()
            {
                player_name = request.player_name is null ? null : user.player_name,
                heroine_name = request.heroine_name is null ? null : user.heroine_name,
                self_introduction = request.self_introduction is null ? null : user.self_introduction,
                birthday = request.birthday is null ? null : user.birthday,
            },
        };
    }
}
