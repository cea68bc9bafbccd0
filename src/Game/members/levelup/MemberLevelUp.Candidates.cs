/*
 * Picks helpers for a level-up without the player's hand. SelectRecommended takes candidates from
 * one source, either the owned actors or the stacks of material, then drops those that must be
 * kept and cuts the rest to the limit. Both sources already deliver their candidates best first,
 * and the later steps keep that order. A candidate is made from an owned card or from a card id
 * alone.
 */
using FilterType = K7.Game.SortFilterCommon.FilterType;
using OrderType = K7.Game.SortFilterCommon.OrderType;
using Pool = K7.Game.MemberLevelUpRecommended.MemberButtonType;
using Rarity = K7.Game.MemberLevelUpRecommended.RarityButtonType;
using SortType = K7.Game.SortFilterCommon.SortType;

namespace K7.Game;

public sealed partial class MemberLevelUp
{
    /// <summary>
    /// Who could help, best first: those of the card's own attribute before the others, and rarer ones first. Never the rarest.
    /// </summary>
    public static class LevelUpRecommended
    {
        /// <summary>
        /// Tied to the limit of the selection, so a recommendation never holds more than the player
        /// could choose.
        /// </summary>
        public const int MaxCard = CardSelection.MaxSelect;

        public static List<SelectCardData> SelectRecommended(UCardObject baseCard, List<Rarity> rarities, Pool pool)
        {
            var own = (Sys.AttrType)SysMaster.GetCardObject(baseCard.card_id)!.attr_type;
            // False for an attribute outside the enum. The stacks are then asked with Comedy, and
            // the member search gets None for both of its attribute tests.
            var hasAttribute = Enum.IsDefined(own);
            var candidates = pool switch
            {
                Pool.SkillOthers => skillOthersRecommended(rarities, hasAttribute ? own : Sys.AttrType.Comedy),
                Pool.ExpOthers => expOthersRecommended(rarities, hasAttribute ? own : Sys.AttrType.Comedy),
                Pool.Member => memberRecommended(
                    [.. Allowed(rarities).Select(rarity => FilterType.N + (rarity - Rarity.N))],
                    hasAttribute ? (FilterType)own : FilterType.None,
                    hasAttribute ? FilterType.NonComedy + (own - Sys.AttrType.Comedy) : FilterType.None),
                _ => [],
            };
            // A set, because it is asked again for each owned candidate.
            var kept = getNotPertnerCard(baseCard).GetCardNoList().ToHashSet();
            var isLevelMax = SysMaster.IsCardLevelMax(baseCard.card_id, baseCard.ultimate, baseCard.card_level);
            // The filters run before Take, so a dropped card does not use up a place. An owned
            // card falls out if it is the base card, stands in a unit, is a favorite or is of the
            // SellOthers type; a candidate without a card object skips these tests. At the last
            // level those of rarity N fall out too.
            return
            [
                .. candidates
                    .Where(candidate => candidate.uCardObj is not { } card
                        || !kept.Contains(card.card_no) && card.favorite_flag <= 0
                        && SysMaster.GetCharaObjectFromCardID(card.card_id)?.chara_type != (int)Sys.CharaType.SellOthers)
                    .Where(candidate => !isLevelMax || candidate.Rarity != (int)Sys.Rarity.N)
                    .Take(MaxCard),
            ];
        }

        /// <summary>Only actors who have neither bloomed nor trained; of equally rare ones the weakest first.</summary>
        public static List<SelectCardData> memberRecommended(
            List<FilterType> rarities, FilterType ownAttribute, FilterType otherAttribute)
        {
            // Rarities are alternatives and need OR, while the tests in Untouched must all hold
            // and need AND. One filter has a single way to combine its tests, hence two passes.
            var allowed = Sorted(CardData.memberCardDataList, rarities, SortFilterCommon.CommonFilterCalc.OR);
            // The own attribute goes first as a whole, so an N card of that attribute stands
            // before an SR card of the other group.
            return [.. Untouched(ownAttribute), .. Untouched(otherAttribute)];

            List<SelectCardData> Untouched(FilterType attribute) => convertSelectCardDataList(Sorted(
                allowed, [FilterType.NonBlooming, FilterType.NonSpecialTraining, attribute],
                SortFilterCommon.CommonFilterCalc.AND).GetUCardObjList());
        }

        public static List<SelectCardData> expOthersRecommended(List<Rarity> rarities, Sys.AttrType attribute) =>
            FromStacks(rarities, attribute, MemberCardDataManager.MaterialCardType.Exp);

        public static List<SelectCardData> skillOthersRecommended(List<Rarity> rarities, Sys.AttrType attribute) =>
            FromStacks(rarities, attribute, MemberCardDataManager.MaterialCardType.Skill);

        /// <summary>The card itself, and all that stand in a unit.</summary>
        public static List<UCardObject> getNotPertnerCard(UCardObject baseCard) =>
            [baseCard, .. MemberDecks.CardsInUse().Select(SysUser.GetCardObject).OfType<UCardObject>()];

        public static List<SelectCardData> convertSelectCardDataList(List<UCardObject> cards) =>
            cards.ConvertAll(card => new SelectCardData(card));

        public static List<SelectCardData> convertSelectCardDataList(List<int> cardIds) =>
            cardIds.ConvertAll(cardId => new SelectCardData(cardId));

        /// <summary>
        /// The order comes from this array and not from the argument, so rarer ones lead however
        /// the player ticked them. N and SR ticked give SR, N; All gives the three of them, and no
        /// other rarity can come out.
        /// </summary>
        private static IEnumerable<Rarity> Allowed(List<Rarity> rarities) =>
            ((Rarity[])[Rarity.SR, Rarity.R, Rarity.N])
                .Where(rarity => rarities.Contains(rarity) || rarities.Contains(Rarity.All));

        /// <summary>
        /// The nesting makes the order: the own attribute with SR, R, N, then the others with SR,
        /// R, N. With two rarities allowed MaterialRecommeded is asked four times.
        /// </summary>
        private static List<SelectCardData> FromStacks(
            List<Rarity> rarities, Sys.AttrType attribute, MemberCardDataManager.MaterialCardType type) =>
        [
            .. from isOwn in (bool[])[true, false]
               from rarity in Allowed(rarities)
               from cardId in MemberCardDataManager.MaterialRecommeded(
                   attribute, type, (MemberCardDataManager.SelectRarity)rarity, isOwn)
               select new SelectCardData(cardId),
        ];

        private static List<MemberCardData> Sorted(
            List<MemberCardData> cards, List<FilterType> tests, SortFilterCommon.CommonFilterCalc calc)
        {
            // Made anew for each call, so the filter that the player set for the list plays no
            // part here.
            var filter = new SortFilterCommon.FilterData();
            (filter.commonFilterData.filterTypeList, filter.commonFilterData.filterCalc) = (tests, calc);
            // Orders and keys pair up by position: rarity falls, while level, total and card id
            // rise. Two SR cards at levels 1 and 20 therefore come out with level 1 first, which
            // spends the less developed one.
            return cards.Sort(
                [OrderType.Descending, OrderType.Ascending, OrderType.Ascending, OrderType.Ascending],
                [SortType.Rarity, SortType.CardLevel, SortType.Total, SortType.CardId], filter, null);
        }
    }
}
