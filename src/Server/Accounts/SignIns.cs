using System.Globalization;
using System.Security.Cryptography;
using K7.Server.Store;

namespace K7.Server.Accounts;

/// <summary>
/// Stands in for the outside sign-in services. Their accounts have a name and a password; who signs in gets an id that is signed
/// for the device and soon ends, and only such ids count when accounts are bound to players.
/// </summary>
internal static class SignIns
{
    private const int Rounds = 100_000, ShortestPassword = 8;

    /// <summary>A new player signs in first and thinks of two names afterwards, which may take an evening.</summary>
    private const int MinutesGood = 24 * 60;

    private static readonly string[] Services = ["google", "facebook", "apple"];

    /// <summary>The id for an account, or nothing for one that there isn't.</summary>
    /// <param name="makes">Whether to make it, then.</param>
    /// <param name="left">Ends the wait of somebody who has hung up.</param>
    public static async Task<string?> SignIn(
        ServerContext server, byte[] device, string service, string account, string password, bool makes,
        CancellationToken left)
    {
        if (!Services.Contains(service) || account.Length is 0 or > 40 || password.Length is 0 or > 200
            || account.Any(char.IsControl))
            throw new Refusal(enStatusCode.BadRequest);
        // Guesses at an account wait for each other, from however many devices they come. Who has signed in there before doesn't
        // stand in that line, so that nobody can shut its owner out.
        string guessed = $"{service} {account}", guesser = Convert.ToHexString(device);
        using var turn = await server.SignIns.Take(HasSignedIn(server, device, service, account) ? guesser : guessed, left);
        if (Find(server, service, account) is not { } known)
        {
            if (password.Length < ShortestPassword)
                throw new Refusal(enStatusCode.Forbidden);
            if (!makes)
                return null;
            var salt = RandomNumberGenerator.GetBytes(16);
            known = (salt, await Hash(server, password, salt, left));
            await server.Store.SaveAsync(new Save(null, 0, [new Statement(
                "INSERT INTO account (service, account, salt, password) VALUES ($1, $2, $3, $4)", service, account, salt,
                known.Hash)]));
        }
        else if (await Hash(server, password, known.Salt, left) is var given
            && !CryptographicOperations.FixedTimeEquals(known.Hash, given))
        {
            // Hanging up doesn't shorten it for the next guess.
            await Task.Delay(server.Attempts.Fail(guessed, guesser), CancellationToken.None);
            throw new Refusal(enStatusCode.Forbidden);
        }
        await server.Store.SaveAsync(new Save(null, 0, [new Statement(
            "INSERT OR IGNORE INTO signed_in (service, account, device) VALUES ($1, $2, $3)", service, account, device)]));
        var end = DateTimeOffset.UtcNow.AddMinutes(MinutesGood).ToUnixTimeSeconds().ToString(CultureInfo.InvariantCulture);
        return string.Join('\n', account, end, server.Vault.Sign(Proof(device, service, account, end)));
    }

    /// <summary>The account that an id names, if the device has signed in with it.</summary>
    public static string Check(Call call, string? service, string? id)
    {
        if (service is not null && id?.Split('\n') is [var account, var end, var signature]
            && call.Server.Vault.IsSigned(Proof(call.Headers.Device, service, account, end), signature)
            && long.Parse(end, CultureInfo.InvariantCulture) > DateTimeOffset.UtcNow.ToUnixTimeSeconds())
            return account;
        throw new Refusal(enStatusCode.Forbidden, "Nobody has signed in.");
    }

    /// <summary>The player an account is bound to, or 0.</summary>
    public static uint PlayerOf(Call call, string service, string account) => call.Server.Store.Read(database => Convert.ToUInt32(
        database.Value("SELECT player_id FROM account WHERE service = $1 AND account = $2", service, account) ?? 0));

    /// <summary>Binds an account to the calling player, in place of any other of the same service.</summary>
    public static void Bind(Call call, string? service, string? id)
    {
        var account = Check(call, service, id);
        if (PlayerOf(call, service!, account) is not 0)
            throw new Refusal(enStatusCode.Conflict, "The account belongs to a player.");
        Unbind(call, service!);
        call.Changes.Add(new Statement("UPDATE account SET player_id = $3 WHERE service = $1 AND account = $2",
            service, account, call.User.player_id));
    }

    public static void Unbind(Call call, string service) => call.Changes.Add(new Statement(
        "UPDATE account SET player_id = NULL WHERE service = $1 AND player_id = $2", service, call.User.player_id));

    /// <summary>The accounts bound to the calling player, by service.</summary>
    public static Dictionary<string, string> Bound(Call call) => call.Server.Store.Read(database =>
    {
        var accounts = new Dictionary<string, string>();
        using var rows = database.Query("SELECT service, account FROM account WHERE player_id = $1",
            call.User.player_id);
        while (rows.Read())
            accounts[rows.GetString(0)] = rows.GetString(1);
        return accounts;
    });

    private static (byte[] Salt, byte[] Hash)? Find(ServerContext server, string service, string account) =>
        server.Store.Read<(byte[], byte[])?>(database =>
        {
            using var row = database.Query(
                "SELECT salt, password FROM account WHERE service = $1 AND account = $2", service, account);
            return row.Read() ? (row.GetFieldValue<byte[]>(0), row.GetFieldValue<byte[]>(1)) : null;
        });

    private static bool HasSignedIn(ServerContext server, byte[] device, string service, string account) =>
        server.Store.Read(database => database.Value("SELECT 1 FROM signed_in WHERE service = $1 AND account = $2 AND device = $3",
            service, account, device)) is not null;

    // It takes long on purpose. One at a time, or many at once would keep all threads from everybody else.
    private static async Task<byte[]> Hash(ServerContext server, string password, byte[] salt, CancellationToken left)
    {
        using var turn = await server.SignIns.Take("", left);
        return await Task.Run(
            () => Rfc2898DeriveBytes.Pbkdf2(password, salt, Rounds, HashAlgorithmName.SHA256, 32), CancellationToken.None);
    }

    private static string Proof(byte[] device, string service, string account, string end) =>
        string.Join('\n', "sign-in", Convert.ToHexString(device), service, account, end);
}
