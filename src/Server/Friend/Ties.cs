using K7.Server.Players;
using K7.Server.Rules;
using K7.Server.World;

namespace K7.Server.Friend;

/// <summary>
/// A player's ties for the length of one request. They lie in a table that all players share, so requests that change one
/// with another real player take turns: see <see cref="FriendOperations.Touched"/>.
/// </summary>
internal sealed class Ties
{
    private const int Asked = 0, Friends = 1, Parted = 2; // what a row of the table can be

    private readonly Call _call;
    private readonly List<Tie> _ties, _parted;

    public Ties(Call call)
    {
        _call = call;
        var all = Read(call, Me).ToLookup(tie => tie.IsOver);
        (_ties, _parted) = ([.. all[false]], [.. all[true]]);
        TakeOverOld();
    }

    private uint Me => _call.User.player_id;

    public bool HasRoom => Count(FriendKind.Friend) < (_call.World.Rank(_call.Status.player_rank)?.friend_max ?? 0);

    /// <summary>How many ties of a kind somebody else has.</summary>
    public static int CountOf(Call call, uint playerId, FriendKind kind) =>
        Read(call, playerId).Count(tie => !tie.IsOver && KindFor(playerId, tie) == kind);

    public Tie? To(uint playerId) => _ties.Find(tie => Other(tie) == playerId);

    /// <summary>Whether the player has sent that neighbour away.</summary>
    public bool HaveParted(uint neighbourId) => _parted.Exists(tie => Other(tie) == neighbourId);

    public uint Other(Tie tie) => tie.Opposite(Me).PlayerId;

    public Tie.Side Mine(Tie tie) => tie.Of(Me);

    public FriendKind? KindOf(Tie? tie) => tie is null ? null : KindFor(Me, tie);

    public Tie[] All(FriendKind kind) => [.. _ties.Where(tie => KindOf(tie) == kind)];

    public int Count(FriendKind kind) => _ties.Count(tie => KindOf(tie) == kind);

    /// <summary>Whether the player has yet to see one of them in a list.</summary>
    public bool HasNew(FriendKind kind) => _ties.Exists(tie => KindOf(tie) == kind && Mine(tie).IsNew);

    /// <summary>One of the two is the player.</summary>
    public void Open(uint asker, uint asked)
    {
        var tie = new Tie(new(asker), new(asked) { IsNew = true }) { Date = _call.Now, AskedOn = _call.Now };
        // Who parts and makes friends again has still given the day's flower.
        if (_parted.Find(old => Other(old) == Other(tie)) is { } old)
        {
            _parted.Remove(old);
            (tie.Asker.FlowerDay, tie.Asked.FlowerDay) = (old.Of(asker).FlowerDay, old.Of(asked).FlowerDay);
            Delete(old);
        }
        _ties.Add(tie);
        Save(tie);
        if (asked == Me)
            Notices.Of(_call).friend_accept_flag = 1;
        else
            Mailbox.Leave(_call, asked, Mailbox.Kind.Request);
    }

    public void Befriend(Tie tie)
    {
        (tie.AreFriends, tie.Date, tie.Asker.IsNew, tie.Asked.IsNew) = (true, _call.Now, true, true);
        Save(tie);
        Missions.Count(_call, Deed.Friend);
        Mailbox.Leave(_call, Other(tie), Mailbox.Kind.Friendship);
    }

    /// <summary>Saves what only concerns the player. The other one may change their side at the same time.</summary>
    public void SaveMine(Tie tie)
    {
        var side = tie.Asker.PlayerId == Me ? "asker" : "asked";
        _call.Changes.Add(new($"UPDATE tie SET {side}_flower_day = $3, {side}_new = $4 WHERE asker = $1 AND asked = $2",
            tie.Asker.PlayerId, tie.Asked.PlayerId, Mine(tie).FlowerDay, Mine(tie).IsNew));
    }

    public void End(Tie tie)
    {
        _ties.Remove(tie);
        if (!Profiles.IsReal(Other(tie)) || tie.Asker.FlowerDay == _call.Today || tie.Asked.FlowerDay == _call.Today)
        {
            _parted.Add(tie);
            Save(tie, Parted);
        }
        else
            Delete(tie);
    }

    private void Save(Tie tie) => Save(tie, tie.AreFriends ? Friends : Asked);

    private void Save(Tie tie, int standing) => _call.Changes.Add(new(
        """
        INSERT OR REPLACE INTO tie (
            asker, asked, friends, date, asker_flower_day, asker_new, asked_flower_day, asked_new, asked_on)
        VALUES ($1, $2, $3, $4, $5, $6, $7, $8, $9)
        """,
        tie.Asker.PlayerId, tie.Asked.PlayerId, standing, ServerClock.Text(tie.Date),
        tie.Asker.FlowerDay, tie.Asker.IsNew, tie.Asked.FlowerDay, tie.Asked.IsNew, ServerClock.Text(tie.AskedOn)));

    private void Delete(Tie tie) =>
        _call.Changes.Add(new("DELETE FROM tie WHERE asker = $1 AND asked = $2", tie.Asker.PlayerId, tie.Asked.PlayerId));

    private static FriendKind KindFor(uint playerId, Tie tie) =>
        tie.AreFriends ? FriendKind.Friend : tie.Asker.PlayerId == playerId ? FriendKind.Asked : FriendKind.Asking;

    private static List<Tie> Read(Call call, uint playerId) => call.Server.Store.Read(database =>
    {
        var ties = new List<Tie>();
        using var row = database.Query("SELECT * FROM tie WHERE asker = $1 OR asked = $1 ORDER BY date", playerId);
        while (row.Read())
        {
            var date = Moment(row.GetString(3)) ?? call.Now;
            ties.Add(new Tie(Side(id: 0, own: 4), Side(id: 1, own: 6))
            {
                AreFriends = row.GetInt32(2) == Friends,
                IsOver = row.GetInt32(2) == Parted,
                Date = date,
                AskedOn = Moment(row.GetString(8)) ?? date,
            });
        }
        return ties;

        // It lies ahead when the machine's clock did.
        DateTime? Moment(string text) => ServerClock.Parse(text) is { } moment ? moment < call.Now ? moment : call.Now : null;

        Tie.Side Side(int id, int own) =>
            new((uint)row.GetInt64(id)) { FlowerDay = row.GetInt32(own), IsNew = row.GetBoolean(own + 1) };
    });

    // Older servers kept a player's ties with neighbours in the player's own record.
    private void TakeOverOld()
    {
        foreach (var old in _call.Hidden.friends ?? [])
        {
            var (mine, other) =
                (new Tie.Side(Me) { FlowerDay = old.flower_day, IsNew = old.new_flag != 0 }, new Tie.Side(old.player_id));
            Tie tie = old.kind == (int)FriendKind.Asking ? new(other, mine) : new(mine, other);
            tie.AreFriends = old.kind == (int)FriendKind.Friend;
            tie.Date = tie.AskedOn = ServerClock.Parse(old.date) ?? _call.Now;
            _ties.Add(tie);
            Save(tie);
        }
        _call.Hidden.friends = null;
    }
}
