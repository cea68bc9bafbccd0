using K7.Server.Players;
using K7.Server.Rules;
using K7.Server.World;

namespace K7.Server.Friend;

/// <summary>
/// What one player does for another waits here for that one's next request. Nobody writes another's record: a request of
/// theirs may be under way and would write over it.
/// </summary>
internal static class Mailbox
{
    public const int FlowerPoints = 10, SupportPoints = 5;

    public enum Kind
    {
        Request = 1,
        Friendship,
        Flower,
        Support,
    }

    /// <summary>Neighbours get no mail.</summary>
    public static void Leave(Call call, uint playerId, Kind kind)
    {
        if (Profiles.IsReal(playerId))
            call.Changes.Add(new("INSERT INTO mail (player_id, kind) VALUES ($1, $2)", playerId, (int)kind));
    }

    public static void Empty(Call call)
    {
        Read(call);
        // Whoever asked may have taken it back since.
        if (Notices.Of(call).friend_accept_flag == 1 && !call.Ties.HasNew(FriendKind.Asking))
            Notices.Of(call).friend_accept_flag = 0;
    }

    private static void Read(Call call)
    {
        var me = call.User.player_id;
        List<(long Id, Kind Kind)> mail = call.Server.Store.Read(database =>
        {
            var found = new List<(long, Kind)>();
            using var row = database.Query("SELECT id, kind FROM mail WHERE player_id = $1 ORDER BY id", me);
            while (row.Read())
                found.Add((row.GetInt64(0), (Kind)row.GetInt32(1)));
            return found;
        });
        if (mail.Count == 0)
            return;

        call.Changes.Add(new("DELETE FROM mail WHERE player_id = $1 AND id <= $2", me, mail[^1].Id));
        int Count(Kind kind) => mail.Count(letter => letter.Kind == kind);
        if (Count(Kind.Request) > 0)
            Notices.Of(call).friend_accept_flag = 1;
        if (Count(Kind.Friendship) > 0)
            Notices.Of(call).friend_flag = 1;
        Missions.Count(call, Deed.Friend, Count(Kind.Friendship));
        Credit(call, Count(Kind.Flower), Count(Kind.Support));
    }

    /// <summary>The points are paid, and told of, when the player next comes home.</summary>
    public static void Credit(Call call, int flowers, int supports)
    {
        var hidden = call.Hidden;
        hidden.friend_flower_count += flowers;
        hidden.friend_support_count += supports;
        hidden.friend_point_gain += flowers * FlowerPoints + supports * SupportPoints;
    }
}
