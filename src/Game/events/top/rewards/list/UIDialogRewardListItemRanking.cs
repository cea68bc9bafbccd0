/*
 * Fills one band of the ranking: its range in percent, its plate, the points at its border and its
 * rewards. The caller picks a template from Paths by the count of rewards, rounded up to an even
 * number. Init then deals the rewards out to the template's slots in order, and a slot left over
 * hides itself.
 */
using TovarLib;

namespace K7.Game;

/// <summary>A band of the ranking with its rewards, and the points that it takes to be in it.</summary>
public sealed class UIDialogRewardListItemRanking : Component
{
    /// <summary>The templates, by the rewards that they have room for.</summary>
    public static readonly IReadOnlyDictionary<int, string> Paths = new Dictionary<int, string>
    {
        [2] = "Prefab/UI/Event/DialogContL_Reward_Item_Ranking02.prefab",
        [4] = "Prefab/UI/Event/DialogContL_Reward_Item_Ranking04.prefab",
        [6] = "Prefab/UI/Event/DialogContL_Reward_Item_Ranking06.prefab",
        [8] = "Prefab/UI/Event/DialogContL_Reward_Item_Ranking08.prefab",
    };

    /// <summary>
    /// Ids 1 to 3 get plates 1 to 3; from id 4 on, bands share plate 0, which also sets the colour
    /// of the labels.
    /// </summary>
    private const int BandsWithOwnPlate = 3;

    [Authored] private Ranking m_ranking = new();

    /// <param name="max_event_ranking_prev">Where the band begins, in percent.</param>
    /// <param name="nameID">The unit of the points.</param>
    public void Init(
        MEventRankingRewardObject eventObject, float max_event_ranking_prev, RankingBorderInfoObject? rankingBorderInfoObject,
        int? nameID, string tagName)
    {
        // The start is already one step past the end of the band before: after a band that ends at
        // 10, it is 10.1.
        m_ranking.rankingLabel.SetFixedString(
            $"{EventWords.Tenths(max_event_ranking_prev)}~{EventWords.Tenths(eventObject.max_event_ranking)}%");
        var plate = eventObject.event_ranking_reward_id <= BandsWithOwnPlate ? eventObject.event_ranking_reward_id : 0;
        m_ranking.rankingBaseSptite.SpriteName = $"PlateTitle4_0{plate}";
        m_ranking.labelColorContainer.ApplyColorIndex = plate;
        // A band for which no border was handed over shows a dash before the unit.
        m_ranking.borderPointLabel.Write(rankingBorderInfoObject?.event_point is { } border
            ? SysString.CreateSeparatedString(border) + SysString.GetEventUnitName(nameID, border)
            : "- " + SysString.GetEventUnitName(nameID));

        var goods = eventObject.reward?.item_event_info ?? [];
        // Hidden slots are searched too, so that the index matches the place in the template. With
        // three rewards and four slots, the fourth gets null.
        foreach (var (index, slot) in Object.GetComponentsInChildren<UIDialogRewardListItemRankingSlot>(true).Index())
            slot.Show(goods.ElementAtOrDefault(index), tagName);
    }

    [Authored]
    public sealed class Ranking
    {
        public CommonLabelObject rankingLabel = null!;
        public Label borderPointLabel = null!;
        public Sprite rankingBaseSptite = null!;
        public UILabelColorContainer labelColorContainer = null!;
    }
}
