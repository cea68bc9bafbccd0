using K7.Server.Players;
using K7.Server.Rules;
using K7.Server.World;

namespace K7.Server.Friend;

/// <summary>
/// The players whom the server plays. They take a few minutes to say yes to a request, now and then ask somebody themselves,
/// and give their friends flowers.
/// </summary>
internal static class Neighbours
{
    private const int MostAsking = 5;
    private static readonly TimeSpan TimeToAnswer = TimeSpan.FromMinutes(5);

    public static Neighbour? Find(Call call, uint playerId) =>
        Array.Find(call.Rules.neighbours ?? [], neighbour => neighbour.player_id == playerId);

    /// <summary>Those whom the player has no tie with.</summary>
    public static Neighbour[] Strangers(Call call) =>
        [.. (call.Rules.neighbours ?? []).Where(neighbour => call.Ties.To(neighbour.player_id) is null)];

    /// <summary>Lets those answer who have had the time to.</summary>
    public static void Answer(Call call)
    {
        foreach (var tie in call.Ties.All(FriendKind.Asked))
        {
            if (Profiles.IsReal(tie.Asked.PlayerId) || tie.Date + TimeToAnswer > call.Now || !call.Ties.HasRoom)
                continue;
            call.Ties.Befriend(tie);
            Notices.Of(call).friend_flag = 1;
        }
    }

    /// <summary>What they do each day.</summary>
    public static void BeginDay(Call call)
    {
        var friends = call.Ties.All(FriendKind.Friend).Count(tie => Find(call, call.Ties.Other(tie)) is { days_away: 0 });
        Mailbox.Credit(call, flowers: friends, supports: call.Dice.Next(friends + 1));

        var strangers = Array.FindAll(Strangers(call),
            neighbour => neighbour is { days_away: 0, full_flag: 0 } && !call.Ties.HaveParted(neighbour.player_id));
        if (strangers.Length > 0 && call.Ties.Count(FriendKind.Asking) < MostAsking)
            call.Ties.Open(call.Dice.Pick(strangers).player_id, call.User.player_id);
    }
}
