using System.Collections.Concurrent;
using K7.Api.Codec;
using K7.Server.Players;
using Microsoft.Data.Sqlite;

namespace K7.Server.Store;

/// <summary>
/// The players on disk, each member of their records a row of its own, so that a request writes no more than it changed. Reading
/// takes a tenth of a millisecond and goes on while others write. All that wait to be saved share one commit.
/// </summary>
internal sealed class PlayerStore : IDisposable
{
    public const uint FirstPlayerId = 10_001;

    // "device" holds a hash of the device id, which is all a player has for a login.
    private const string Tables = """
        CREATE TABLE IF NOT EXISTS player (player_id INTEGER PRIMARY KEY, public_id INTEGER NOT NULL UNIQUE);
        CREATE TABLE IF NOT EXISTS member (
            player_id INTEGER NOT NULL, name TEXT NOT NULL, value BLOB NOT NULL, PRIMARY KEY (player_id, name));
        CREATE TABLE IF NOT EXISTS device (
            device BLOB PRIMARY KEY, player_id INTEGER NOT NULL, request_id INTEGER, digest BLOB, reply BLOB);
        CREATE TABLE IF NOT EXISTS account (
            service TEXT NOT NULL, account TEXT NOT NULL, salt BLOB NOT NULL, password BLOB NOT NULL, player_id INTEGER,
            PRIMARY KEY (service, account));
        CREATE TABLE IF NOT EXISTS signed_in (
            service TEXT NOT NULL, account TEXT NOT NULL, device BLOB NOT NULL, PRIMARY KEY (service, account, device));
        CREATE TABLE IF NOT EXISTS tie (
            asker INTEGER NOT NULL, asked INTEGER NOT NULL, friends INTEGER NOT NULL, date TEXT NOT NULL,
            asker_flower_day INTEGER NOT NULL, asker_new INTEGER NOT NULL,
            asked_flower_day INTEGER NOT NULL, asked_new INTEGER NOT NULL, PRIMARY KEY (asker, asked));
        CREATE INDEX IF NOT EXISTS tie_asked ON tie (asked);
        CREATE TABLE IF NOT EXISTS mail (id INTEGER PRIMARY KEY AUTOINCREMENT, player_id INTEGER NOT NULL, kind INTEGER NOT NULL);
        CREATE INDEX IF NOT EXISTS mail_player ON mail (player_id);
        CREATE TABLE IF NOT EXISTS visit (player_id INTEGER PRIMARY KEY, date INTEGER NOT NULL);
        CREATE INDEX IF NOT EXISTS visit_date ON visit (date);
        CREATE TABLE IF NOT EXISTS crash_report (date TEXT NOT NULL, player_id INTEGER, report TEXT NOT NULL);
        CREATE TABLE IF NOT EXISTS clock (id INTEGER PRIMARY KEY CHECK (id = 1), date INTEGER NOT NULL);
        """;

    // Whoever has the handover code has the player.
    private const string Secret = nameof(UserObject.transfer_code);

    private readonly string _file;
    private readonly Vault _vault;
    private readonly ServerClock _clock;
    private readonly Action<string> _log;
    private readonly ConcurrentBag<Database> _readers = [];
    private readonly BlockingCollection<Save> _saves = [];
    private readonly Database _writer;
    private readonly Thread _thread;
    private uint _lastPlayerId;

    public PlayerStore(string file, Vault vault, ServerClock clock, Action<string> log)
    {
        _file = file;
        _vault = vault;
        _clock = clock;
        _log = log;
        if (File.Exists(file))
            Examine();
        else
            Create();
        _writer = new Database(file);
        _writer.Run("PRAGMA journal_mode = WAL");
        _writer.Run(Tables);
        // Older servers noted neither what the machine's clock said, nor when friends had asked.
        AddColumn("clock", "machine", "INTEGER NOT NULL DEFAULT 0");
        AddColumn("tie", "asked_on", "TEXT NOT NULL DEFAULT ''");
        GoOnWithTheClock();
        _lastPlayerId = Convert.ToUInt32(_writer.Value("SELECT max(player_id) FROM player") ?? FirstPlayerId - 1);
        _thread = new Thread(WriteSaves) { IsBackground = true, Name = "Player store" };
        _thread.Start();
    }

    /// <summary>A number that no player has had. It is taken when a player is saved under it.</summary>
    public uint NextPlayerId() => Interlocked.Increment(ref _lastPlayerId);

    public Device? FindDevice(byte[] device, long requestId, byte[] digest) => Read(database =>
    {
        using var row = database.Query("""
            SELECT player_id, coalesce(request_id, 0), CASE WHEN request_id = $2 AND digest = $3 THEN reply END
            FROM device WHERE device = $1
            """, device, requestId, digest);
        if (!row.Read())
            return null;
        var reply = row.IsDBNull(2) ? null : _vault.Open(row.GetFieldValue<byte[]>(2));
        return new Device((uint)row.GetInt64(0), row.GetInt64(1), reply);
    });

    /// <summary>
    /// How to write down what a device was answered last; only id 0 takes its count back. Answers can hold secrets, so they lie
    /// sealed.
    /// </summary>
    public Statement WriteReply(byte[] device, long requestId, byte[] digest, byte[]? reply) => new(
        "UPDATE device SET request_id = $2, digest = $3, reply = $4 WHERE device = $1 AND ($2 = 0 OR ifnull(request_id, 0) < $2)",
        device, requestId, digest, reply is null ? null : _vault.Seal(reply));

    /// <summary>A player's records as they were saved last.</summary>
    public PlayerState LoadPlayer(uint playerId)
    {
        try
        {
            return new PlayerState(Load(playerId));
        }
        catch (MsgPackException error)
        {
            throw StorageFault.Damaged(_file, error);
        }
    }

    /// <summary>The packed members of a player's records, by name.</summary>
    private Dictionary<string, byte[]> Load(uint playerId) => Read(database =>
    {
        var members = new Dictionary<string, byte[]>(96);
        using var rows = database.Query("SELECT name, value FROM member WHERE player_id = $1", playerId);
        while (rows.Read())
            members.Add(rows.GetString(0), rows.GetFieldValue<byte[]>(1));
        if (members.Remove(Secret, out var box) && _vault.Open(box) is { } secret)
            members.Add(Secret, secret);
        return members;
    });

    /// <summary>How to write down members of a player's records.</summary>
    public IEnumerable<Statement> Write(uint playerId, IEnumerable<KeyValuePair<string, byte[]>> members) => members.Select(
        member => new Statement(
            "INSERT INTO member (player_id, name, value) VALUES ($1, $2, $3) ON CONFLICT DO UPDATE SET value = excluded.value",
            playerId, member.Key, member.Key == Secret ? _vault.Seal(member.Value) : member.Value));

    /// <summary>Runs a query of the caller's on a connection that nobody else uses meanwhile.</summary>
    public T Read<T>(Func<Database, T> query)
    {
        Database? database = null;
        T answer;
        try
        {
            if (!_readers.TryTake(out database))
                database = new Database(_file);
            answer = query(database);
        }
        catch (Exception error)
        {
            database?.Dispose();
            if (StorageFault.Of(error, _file) is { } fault)
                throw fault;
            throw;
        }
        _readers.Add(database);
        return answer;
    }

    /// <summary>
    /// Writes a request's changes. When the task ends they lie on disk; it gives false, and nothing was written, when the device
    /// has lost its player since.
    /// </summary>
    public Task<bool> SaveAsync(Save save)
    {
        _saves.Add(save);
        return save.Done.Task;
    }

    public void Dispose()
    {
        _saves.CompleteAdding();
        _thread.Join();
        while (_readers.TryTake(out var reader))
            reader.Dispose();
        _writer.Dispose();
        _saves.Dispose();
    }

    // The file comes into being whole, so that an empty one is known to be a cut one. With a log beside it, a full disk could keep
    // the tables back there.
    private void Create()
    {
        var beside = _file + ".new";
        File.Delete(beside);
        using (var database = new Database(beside, SqliteOpenMode.ReadWriteCreate))
            database.Run(Tables);
        VirusScanner.Outlast(() => File.Move(beside, _file));
    }

    // Looks without writing: what is left of a damaged file may still be saved by hand.
    private void Examine()
    {
        if (new FileInfo(_file).Length == 0)
            throw StorageFault.Damaged(_file);
        using var database = new Database(_file, SqliteOpenMode.ReadOnly);
        if (database.Value("PRAGMA quick_check(1)") is not "ok")
            throw StorageFault.Damaged(_file);
        // Older servers could begin so on a full disk. Nobody has played there yet.
        if (database.Value("SELECT 1 FROM sqlite_master") is null)
            return;
        if (database.Value("SELECT value FROM member WHERE name = $1 ORDER BY rowid DESC", Secret) is byte[] box
            && _vault.Open(box) is null)
            throw StorageFault.Damaged(_vault.KeyFile);
    }

    private void AddColumn(string table, string name, string kind)
    {
        if (_writer.Value("SELECT 1 FROM pragma_table_info($1) WHERE name = $2", table, name) is null)
            _writer.Run($"ALTER TABLE {table} ADD COLUMN {name} {kind}");
    }

    private void GoOnWithTheClock()
    {
        using var row = _writer.Query("SELECT date, machine FROM clock");
        if (row.Read())
            _clock.Last = new(new DateTime(row.GetInt64(0)), new DateTime(row.GetInt64(1)));
    }

    private void WriteSaves()
    {
        var batch = new List<Save>();
        foreach (var first in _saves.GetConsumingEnumerable())
        {
            batch.Add(first);
            while (_saves.TryTake(out var next))
                batch.Add(next);
            Commit(batch);
            batch.Clear();
        }
    }

    private void Commit(IReadOnlyList<Save> batch)
    {
        var accepted = new bool[batch.Count];
        try
        {
            _writer.Run("BEGIN IMMEDIATE");
            for (var i = 0; i < batch.Count; i++)
                accepted[i] = Write(batch[i]);
            var (told, machine) = _clock.Last;
            _writer.Run("INSERT OR REPLACE INTO clock (id, date, machine) VALUES (1, $1, $2)", told.Ticks, machine.Ticks);
            _writer.Run("COMMIT");
        }
        catch (Exception error)
        {
            try
            {
                _writer.Run("ROLLBACK");
            }
            catch (SqliteException)
            {
                // It had not begun, or the database has rolled back by itself.
            }
            if (batch.Count == 1)
            {
                _log($"Nothing could be saved: {error.Message}");
                batch[0].Done.SetException(StorageFault.Of(error, _file) ?? error);
                return;
            }
            // One save that can't be written must not take the others with it.
            foreach (var save in batch)
                Commit([save]);
            return;
        }
        for (var i = 0; i < batch.Count; i++)
            batch[i].Done.SetResult(accepted[i]);
    }

    private bool Write(Save save)
    {
        if (save.Device is not null
            && Convert.ToUInt32(_writer.Value("SELECT player_id FROM device WHERE device = $1", save.Device) ?? 0) != save.Owner)
            return false;
        foreach (var change in save.Changes)
            _writer.Run(change.Sql, change.Values);
        return true;
    }
}
