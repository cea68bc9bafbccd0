using K7.Server.Players;
using K7.Server.Rules;
using K7.Server.World;
using Microsoft.Data.Sqlite;

namespace K7.Server.Friend;

/// <summary>
/// A player's ties for the length of one request. They lie in a table that all players share, so requests that change one
/// with another real player take turns: see <see cref="AreChangedBy"/>.
/// </summary>
internal sealed class Ties
{
    private readonly Call _call;
    private readonly List<Tie> _ties;

    public Ties(Call call)
    {
        _call = call;
        _ties = Read(call, Me);
        TakeOverOld();
    }

    private uint Me => _call.User.player_id;

    public bool HasRoom => Count(FriendKind.Friend) < (_call.World.Rank(_call.Status.player_rank)?.friend_max ?? 0);

    /// <summary>Whether the operation must be the only one of these from its first look at a tie until it is saved.</summary>
    public static bool AreChangedBy(ApiOperation operation) =>
        operation.Type is enApiType.InfoFriend or enApiType.PerformanceSupport
        || operation.Path.StartsWith("api/friend/", StringComparison.Ordinal);

    /// <summary>How many ties of a kind somebody else has.</summary>
    public static int CountOf(Call call, uint playerId, FriendKind kind) =>
        Read(call, playerId).Count(tie => KindFor(playerId, tie) == kind);

    public Tie? To(uint playerId) => _ties.Find(tie => Other(tie) == playerId);

    public uint Other(Tie tie) => tie.Opposite(Me).PlayerId;

    public Tie.Side Mine(Tie tie) => tie.Of(Me);

    public FriendKind? KindOf(Tie? tie) => tie is null ? null : KindFor(Me, tie);

    public Tie[] All(FriendKind kind) => [.. _ties.Where(tie => KindOf(tie) == kind)];

    public int Count(FriendKind kind) => _ties.Count(tie => KindOf(tie) == kind);

    /// <summary>One of the two is the player.</summary>
    public void Open(uint asker, uint asked)
    {
        var tie = new Tie(new(asker), new(asked) { IsNew = true }) { Date = _call.Now };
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

    public void Save(Tie tie) => _call.Changes.Add(new(
        "INSERT OR REPLACE INTO tie VALUES ($1, $2, $3, $4, $5, $6, $7, $8)",
        tie.Asker.PlayerId, tie.Asked.PlayerId, tie.AreFriends, ServerClock.Text(tie.Date),
        tie.Asker.FlowerDay, tie.Asker.IsNew, tie.Asked.FlowerDay, tie.Asked.IsNew));

    public void End(Tie tie)
    {
        _ties.Remove(tie);
        _call.Changes.Add(new("DELETE FROM tie WHERE asker = $1 AND asked = $2", tie.Asker.PlayerId, tie.Asked.PlayerId));
    }

    private static FriendKind KindFor(uint playerId, Tie tie) =>
        tie.AreFriends ? FriendKind.Friend : tie.Asker.PlayerId == playerId ? FriendKind.Asked : FriendKind.Asking;

    private static List<Tie> Read(Call call, uint playerId) => call.Server.Store.Read(database =>
    {
        var ties = new List<Tie>();
        using var row = database.Query("SELECT * FROM tie WHERE asker = $1 OR asked = $1 ORDER BY date", playerId);
        while (row.Read())
        {
            ties.Add(new Tie(Side(id: 0, own: 4), Side(id: 1, own: 6))
            {
                AreFriends = row.GetBoolean(2),
                Date = ServerClock.Parse(row.GetString(3)) ?? call.Now,
            });
        }
        return ties;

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
            (tie.AreFriends, tie.Date) = (old.kind == (int)FriendKind.Friend, ServerClock.Parse(old.date) ?? _call.Now);
            _ties.Add(tie);
            Save(tie);
        }
        _call.Hidden.friends = null;
    }
}
