using K7.Server.Deck;
using K7.Server.Events;
using K7.Server.Friend;
using K7.Server.Players;
using K7.Server.Rules;
using K7.Server.World;

namespace K7.Server.Acts;

/// <summary>
/// One play of an act, be it a performance, an etude or an outing. The client has shown its estimate and decides by it whether
/// the act is cleared, so the server takes those very points or none.
/// </summary>
internal sealed class Playing(Call call, Act act, Entry entry, Casting casting)
{
    private const int MostDrops = 5, OnlySeen = 2;

    private readonly Outcome _outcome = new();

    /// <summary>Plays the act; null when the points can't be true, and then nothing has changed.</summary>
    public static Outcome? Play(Call call, Act act, Entry entry)
    {
        if (entry.Sp < 1 || entry.Sp >= ActPoints.Boosts.Length)
            throw new Refusal(enStatusCode.BadRequest, "No such boost.");
        if (!act.IsOnShow)
            throw new Refusal(enStatusCode.TimeOver);
        if (entry.SpotId is { } spot && ((act.Spot ?? spot) != spot || !Spots.IsOpen(call, act.Event!, spot)))
            throw new Refusal(enStatusCode.BadRequest, "The act isn't played there.");
        foreach (var deck in entry.EditedDecks ?? [])
        {
            DeckOperations.SetPerformance(call, deck.deck_no,
                deck.card_no_1, deck.card_no_2, deck.card_no_3, deck.card_no_4, deck.card_no_5);
        }
        Stamina.AddSp(call, -entry.Sp);
        if (Casting.Of(call, act, entry) is { } casting && IsTrue(act, entry, casting))
            return new Playing(call, act, entry, casting).Run();
        call.Discard();
        return null;
    }

    // An etude's ad-libs are rolled by the client.
    private static bool IsTrue(Act act, Entry entry, Casting casting) => act is Etude
        ? casting.Points.Etude(casting.Cast).CanBe(entry.Points, entry.Sp)
        : (long)(casting.Points.Digest(casting.Cast) * ActPoints.Boosts[entry.Sp]) == entry.Points;

    private Outcome Run()
    {
        _outcome.IsCleared = ActPoints.Clears(entry.Points, act.Given, act.Need);
        Count();
        if (!_outcome.IsCleared)
        {
            if (act is Etude)
                act.Close();
            else
                (act.Given, act.Spot) = (act.Given + (uint)entry.Points, entry.SpotId);
            return _outcome;
        }

        if (act is Etude etude)
            _outcome.OverAct = etude.OverAct(entry.Points);
        else
            _outcome.Clear = Goods.Give(call, Applause(), "Act");
        var mark = new ActMark { program_id = act.ProgramId, number = act.Number };
        if (Rows.Open(ref call.Hidden.cleared_acts, row => (row.program_id, row.number), mark) == mark)
            _outcome.FirstClear = Goods.Give(call, call.Rules.acts.first_clear, "First-time reward");
        if (act.Event is { event_ed_flag: 0 } running)
            GainPoints(running);
        act.SetLevel(act.Level + 1);
        act.Close();
        _outcome.Emergency = Bill.Follow(call, act, entry.SpotId);
        return _outcome;
    }

    // What counts whether the act is cleared or not.
    private void Count()
    {
        call.Status.play_performance_count++;
        Missions.Count(call, Deed.Digest);
        Goods.Hold(call, new() { type = (int)ItemType.FriendPoint, num = casting.FriendPoints });
        Mailbox.Leave(call, entry.GuestId, Mailbox.Kind.Support);
        Rows.Open(ref call.User.u_card_album, row => row.card_id, new() { card_id = entry.GuestCardId, get_type = OnlySeen });
        if (act.Event is not { Traits.HasTrainee: true } camp)
            return;
        var taught = call.Events.RuleOf(camp.event_id).training_points + casting.Boosts.Sum(row => row.bonus_event_point);
        Camps.Train(call, camp, taught * entry.Sp * (act.IsEmergency ? 2 : 1), clears: _outcome.IsCleared ? 1 : 0);
        if (_outcome.IsCleared && act.Level >= act.LastLevel)
            EventPoints.RowOf(call, camp.event_id).add_performance_level_flag = 1;
    }

    // One entry of coins, and the drops with equal ones added up.
    private ItemEventInfoRootObject Applause()
    {
        var drops = call.Rules.acts.drops ?? [];
        var coins = Campaigns.Raise(call, Campaigns.Acting, Campaigns.ActCoins, Grown(act.Rule.coins));
        return new()
        {
            item_event_info =
            [
                new() { type = (int)ItemType.Coin, num = coins },
                .. Enumerable.Range(0, drops.Length == 0 ? 0 : Math.Min(entry.Sp, MostDrops))
                    .Select(_ => call.Dice.Pick(drops, drop => drop.weight)).GroupBy(drop => (drop.type, drop.option_id))
                    .Select(equal => new ItemEventInfoObject
                    {
                        type = equal.Key.type,
                        option_id = equal.Key.option_id,
                        num = equal.Sum(drop => drop.num),
                    }),
            ],
        };
    }

    private void GainPoints(MEventObject running)
    {
        var rules = call.Rules.events;
        _outcome.BoostPoints = Bonus(casting.Boosts.Sum(row => row.bonus_event_point));
        if (act is not Etude)
        {
            _outcome.SetPoints = Bonus(casting.HasSet ? rules.set_points : 0);
            _outcome.LinkPoints = Bonus(casting.EventLinks * rules.link_points);
        }
        var points = (int)(Grown(act.Rule.event_points) * (Tables.Number(_outcome.OverAct) ?? 1))
            + (_outcome.BoostPoints ?? 0) + (_outcome.SetPoints ?? 0) + (_outcome.LinkPoints ?? 0);
        _outcome.EventRewards = EventPoints.Add(call, running, points, entry.SpotId ?? 1);

        if (running.Traits.Gift is { } gift)
            Goods.Hold(call, new() { type = (int)gift, num = points, option_id = running.event_id });

        int? Bonus(int each) => each > 0 ? each * entry.Sp : null;
    }

    private int Grown(int each) => each * entry.Sp * (100 + (act.Level - 1) * call.Rules.acts.level_bonus) / 100;
}
