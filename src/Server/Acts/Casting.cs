using K7.Server.Events;
using K7.Server.Friend;
using K7.Server.Rules;

namespace K7.Server.Acts;

/// <summary>Who plays an act and what they score, from the server's own records.</summary>
/// <param name="Boosts">The rows by which the event favours those on stage: the unit's, then the guest's.</param>
/// <param name="EventLinks">How many of the link skills that count are the event's own.</param>
/// <param name="FriendPoints">What bringing the guest earns.</param>
internal sealed record Casting(
    ActCast Cast, ActPoints Points, MEventBoostCardObject[] Boosts, bool HasSet, int EventLinks, int FriendPoints)
{
    /// <summary>The cast that an entry names; null when the deck isn't full or the guest has no such card.</summary>
    public static Casting? Of(Call call, Act act, Entry entry)
    {
        if (Array.Find(call.User.u_deck_performance ?? [], row => row.deck_no == entry.DeckNo) is not { } deck)
            return null;
        long?[] places = [deck.card_no_1, deck.card_no_2, deck.card_no_3, deck.card_no_4, deck.card_no_5];
        (var found, var friendPoints) = Guest(call, act, entry.GuestId);
        if (places.Contains(null) || found is not { } guest || guest.Kind.card_id != entry.GuestCardId)
            return null;

        Performer[] unit = [.. places.Select(cardNo => Own(Cards.Find(call, cardNo!.Value)))];
        MCardObject[] onStage = [.. unit.Append(guest).Select(card => card.Kind)];
        var points = new ActPoints(call.Rules.card, call.World.Skills, act.Attribute, act.Team, Favoured(onStage));
        var links = LinkSkills.Counting(
            Links(call, act, onStage), link => link.Factor, link => link.IsOfEvent, act.Event?.Traits.HasTrainee == true);
        var cast = new ActCast(unit, guest,
            points.Supporters(call.User.u_card!.Where(card => !places.Contains(card.card_no)).Select(Own)),
            [.. links.Select(link => link.Factor)], IsCampMember: entry.GuestId == 0);
        var hasSet = BoostCards.Set(Favoured(onStage[..^1]), row => Cards.Kind(call, row.card_id).bloom_group_id).Count > 0;
        return new(cast, points, Favoured(onStage), hasSet, links.Count(link => link.IsOfEvent), friendPoints);

        Performer Own(UCardObject card) => Playing(call, card.card_id, card.card_level, card.specialtraining, card.star_level);

        MEventBoostCardObject[] Favoured(MCardObject[] cards) =>
            [.. EventPoints.Boosts(call, act.Event, cards.Select(card => card.card_id)).Where(BoostCards.IsForActs)];
    }

    // Whoever was offered once can be brought, since a chosen guest outlives a fresh list.
    private static (Performer? Card, int FriendPoints) Guest(Call call, Act act, uint playerId)
    {
        if (playerId == 0)
        {
            return Camps.CardOf(call, act.Event) is { } own
                ? (Playing(call, own.card_id, own.card_level, own.specialtraining, own.star_level), 0) : (null, 0);
        }
        var guest = Array.Find(call.Hidden.offered_guests ?? [], offered => offered.player_id == playerId)
            ?? (call.Hidden.offered_neighbours?.Contains(playerId) == true ? Profiles.Show(call, playerId) : null);
        return guest?.deck_performance?.ElementAtOrDefault(act.Attribute - 1) is { } lent
            ? (Playing(call, lent.card_id, lent.card_level, lent.specialtraining, lent.star_level), guest.add_friend_point ?? 0)
            : (null, 0);
    }

    // Derived from the cards, whatever the request says of them.
    private static IEnumerable<(double Factor, bool IsOfEvent)> Links(Call call, Act act, MCardObject[] cards)
    {
        (var skills, var master) = (call.World.Skills, call.Master);
        foreach (var link in skills.EventLinks)
        {
            if (LinkSkills.Has(cards, link) && (master.m_skill_link_special ?? []).Any(row =>
                row.skill_link_special_id == link.mSkillEventID && row.program_id == act.ProgramId))
                yield return (Acting.Pick(act.Attribute, link.mComedy, link.mAction, link.mSerious, 0), true);
        }
        foreach (var link in LinkSkills.Of(cards, skills.Links, call.Now,
            id => (master.m_skill_link ?? []).Any(row => row.skill_link_id == id)))
            yield return (Acting.Pick(act.Attribute, link.mComedy, link.mAction, link.mSerious, 0), false);
    }

    private static Performer Playing(Call call, int cardId, int level, int trainings, int starLevel)
    {
        var kind = Cards.Kind(call, cardId);
        return new(kind, call.World.Chara(kind.chara_id)?.team_type ?? 0, level, trainings, starLevel);
    }
}
