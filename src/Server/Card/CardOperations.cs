using K7.Server.Rules;
using K7.Server.World;
using static K7.Api.enApiType;

namespace K7.Server.Card;

using Bloom = Api.Card.Bloom;
using Evolutionultimate = Api.Card.Evolutionultimate;
using Selftraining = Api.Card.Selftraining;
using Specialtraining = Api.Card.Specialtraining;

/// <summary>What makes cards stronger.</summary>
internal static class CardOperations
{
    private const int FullBloom = 2, SpecialTrainings = 3, UltimateItem = 59;

    public static void AddTo(Handlers handlers)
    {
        handlers.Add<Selftraining.Request.Main, Selftraining.Response.Main>(CardSelftraining, AnswerSelftraining);
        handlers.Add<Specialtraining.Request.Main, Specialtraining.Response.Main>(CardSpecialtraining, AnswerSpecialtraining);
        handlers.Add<Bloom.Request.Main, Bloom.Response.Main>(CardBloom, AnswerBloom);
        handlers.Add<Evolutionultimate.Request.Main, Evolutionultimate.Response.Main>(CardEvolutionultimate, AnswerEvolution);
    }

    private static Selftraining.Response.Main AnswerSelftraining(Call call, Selftraining.Request.Main request)
    {
        var card = Cards.FindActor(call, request.base_card_no);
        List<LevelUpMaterial> materials =
        [
            .. Cards.Consume(call, card.card_no, request.material_card_list)
                .Select(eaten => Material(eaten.card_id, Cards.Actor(call, eaten))),
        ];
        foreach (var stack in request.material_card_material_list ?? [])
        {
            if (stack.num is < 1 or > LevelUp.MostMaterials)
                throw new Refusal(enStatusCode.BadRequest);
            Cards.TakeMaterial(call, stack.card_id, stack.num);
            materials.AddRange(Enumerable.Repeat(Material(stack.card_id, null), stack.num));
        }
        if (materials.Count is 0 or > LevelUp.MostMaterials)
            throw new Refusal(enStatusCode.BadRequest, "There is nothing to train with, or too much.");
        Cards.CloseRanks(call);

        var great = call.Dice.Chance(
            Campaigns.Raise(call, Campaigns.Member, Campaigns.GreatSuccess, call.Rules.great_success_rate));
        var kind = Cards.Kind(call, card.card_id);
        var grown = LevelUp.Of(call.Rules.card, kind, card, materials, call.World.Skills.LeadMax(kind.skill_star_id),
            Campaigns.SkillFactor(call), great);
        if ((grown.Level, grown.Exp, grown.StarLevel, grown.StarExp)
            == (card.card_level, card.card_exp, card.star_level, card.star_exp))
            throw new Refusal(enStatusCode.BadRequest, "The card can't grow any further.");
        Goods.PayCoins(call, grown.Coins);
        (card.card_level, card.card_exp, card.star_level, card.star_exp) =
            (grown.Level, grown.Exp, grown.StarLevel, grown.StarExp);
        Missions.Count(call, Deed.Training);
        return new() { great_success_flag = great ? 1 : 0 };

        LevelUpMaterial Material(int cardId, UCardObject? owned) =>
            new(Cards.Kind(call, cardId), Cards.CharaOf(call, cardId), owned);
    }

    private static Specialtraining.Response.Main AnswerSpecialtraining(Call call, Specialtraining.Request.Main request)
    {
        var card = Cards.FindActor(call, request.card_no);
        var kind = Cards.Kind(call, card.card_id);
        if (request.count < 1 || request.count > SpecialTrainings - card.specialtraining)
            throw new Refusal(enStatusCode.BadRequest);
        for (var i = 0; i < request.count; i++)
        {
            card.specialtraining++;
            Goods.PayCoins(call, CardGrowth.TrainingCoins(call.Rules.card, kind.rarity, card.specialtraining));
            Goods.Pay(call, card.specialtraining switch
            {
                1 => kind.specialtraining1,
                2 => kind.specialtraining2,
                _ => kind.specialtraining3,
            });
        }
        return new();
    }

    private static Bloom.Response.Main AnswerBloom(Call call, Bloom.Request.Main request)
    {
        var card = Cards.FindActor(call, request.base_card_no);
        var kind = Cards.Kind(call, card.card_id);
        var partners = Cards.Consume(call, request.base_card_no, request.material_card_list);
        if (partners.Length == 0 || partners.Length > FullBloom - kind.bloom
            || partners.Any(partner => Cards.Kind(call, partner.card_id).bloom_group_id != kind.bloom_group_id))
            throw new Refusal(enStatusCode.BadRequest, "These cards can't bloom together.");
        if (call.User.u_continue?.continue_main is not null && call.Hidden.lesson?.cards?.Contains(card.card_no) == true)
            throw new Refusal(enStatusCode.Conflict, "The card is in a lesson.");
        Cards.CloseRanks(call);
        for (var i = 0; i < partners.Length; i++)
        {
            kind = Array.Find(call.Master.m_card!,
                next => next.bloom_group_id == kind.bloom_group_id && next.bloom == kind.bloom + 1)
                ?? throw new Refusal(enStatusCode.BadRequest, "The card has no further stage.");
            Goods.PayCoins(call, CardGrowth.BloomCoins(call.Rules.card, kind.rarity, kind.bloom));
            Cards.Meet(call, kind);
        }
        card.card_id = kind.card_id;
        Missions.Count(call, Deed.Bloom);
        return new() { u_deck_theater = call.User.u_deck_theater };
    }

    private static Evolutionultimate.Response.Main AnswerEvolution(Call call, Evolutionultimate.Request.Main request)
    {
        var card = Cards.FindActor(call, request.base_card_no);
        var kind = Cards.Kind(call, card.card_id);
        if (request.item_id != UltimateItem || card.ultimate > 0 || kind.rarity < 2 || kind.bloom < FullBloom
            || (call.Master.m_bloom_group_ultimate_limited ?? []).Any(row => row.bloom_group_id == kind.bloom_group_id))
            throw new Refusal(enStatusCode.BadRequest, "The card can't evolve.");
        Goods.PayItem(call, UltimateItem, 1);
        Goods.PayCoins(call, CardGrowth.UltimateCoins(call.Rules.card, kind.rarity));
        card.ultimate = 1;
        Rows.Open(ref call.User.u_card_album, row => row.card_id, new() { card_id = kind.card_id, get_type = 1 }).ultimate = 1;
        return new();
    }
}
