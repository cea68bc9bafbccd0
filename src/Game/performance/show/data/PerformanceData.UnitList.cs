/*
 * Keeps the cast as a list in which the position is the figure, while each entry's cardNo
 * remembers its slot on the cast screen. Both Create methods go through Of, which numbers the
 * slots. ChangeOrder rearranges the list without touching cardNo, so the same order can be applied
 * again with the same result. The getters read the list in its current order.
 */
namespace K7.Game;

public sealed partial class PerformanceData
{
    /// <summary>The cast, by figure from 0.</summary>
    public sealed class UnitList
    {
        private List<UnitData> m_dataList = [];

        public int Length => m_dataList.Count;

        /// <summary>
        /// A card that the master doesn't know keeps its place with character 0 and variant 0, so
        /// later slots don't shift.
        /// </summary>
        public static UnitList? Create(int[]? cardIds) => Of(cardIds?.Select(cardId =>
            SysMaster.GetCardObject(cardId) is { } card ? (cardId, card.chara_id, card.variation_no) : (cardId, 0, 0)));

        public static UnitList? Create(PerformanceTestMain.Charactor[]? charactors) =>
            Of(charactors?.Select(one => (0, one.charactorId, one.variationNo)));

        public void Add(long cardNo, int cardId, int charaId, int variantId) =>
            m_dataList.Add(new(cardNo, cardId, charaId, variantId));

        /// <summary>
        /// These are positions in the list, the numbers that GetCardData takes, and not the stored
        /// cardNo.
        /// </summary>
        public long[] GetCardNos() => [.. Enumerable.Range(0, Length).Select(figure => (long)figure)];

        public int[] GetCardIds() => [.. m_dataList.Select(one => one.cardId)];

        public int[] GetCharaIds() => [.. m_dataList.Select(one => one.charaId)];

        public int[] GetVariantIds() => [.. m_dataList.Select(one => one.variantId)];

        /// <summary>The sheets that the figures wear.</summary>
        public string[] GetSdChrPaths() =>
        [
            .. m_dataList.Select(one =>
                one.cardId == 0 ? $"Img/SdChr/SdChr_{one.charaId:000}_{one.variantId:000}.png" : SysPath.GetSdChr(one.cardId)),
        ];

        public UnitData? GetCardData(long cardNo) => m_dataList.ElementAtOrDefault((int)cardNo);

        public void list(Action<UnitData> action) => m_dataList.ForEach(action);

        /// <param name="order">For each figure a slot of the cast screen, from 1. One that names none changes nothing.</param>
        public void ChangeOrder(int[] order)
        {
            // With order 3, 1, 2 the list becomes slots 2, 0, 1. A slot that isn't found is
            // dropped by OfType, and the count below then differs.
            List<UnitData> ordered = [.. order.Select(slot => m_dataList.Find(one => one.cardNo == slot - 1)).OfType<UnitData>()];
            if (ordered.Count == order.Length)
                m_dataList = ordered;
        }

        private static UnitList? Of(IEnumerable<(int Card, int Chara, int Variant)>? cast)
        {
            if (cast is null)
                return null;
            var unit = new UnitList();
            foreach (var (card, chara, variant) in cast)
                unit.Add(unit.Length, card, chara, variant);
            return unit;
        }

        /// <param name="cardNo">The slot of the cast screen, from 0.</param>
        /// <param name="cardId">0 in a preview.</param>
        public sealed record UnitData(long cardNo, int cardId, int charaId, int variantId);
    }
}
