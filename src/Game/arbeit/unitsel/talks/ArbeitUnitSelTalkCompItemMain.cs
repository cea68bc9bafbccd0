/*
 * Fills one row of the talk list with two faces, their relation and a mark for each of the
 * player's places. Everything is looked up afresh in Set, so a row can be given another pair.
 */
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>A pair in the list of talks, with a mark for each place at which it was heard.</summary>
public sealed class ArbeitUnitSelTalkCompItemMain : Component
{
    [Authored] private Label relation = null!;
    [Authored] private Picture[] iconList = [];
    [Part("Place#")] private SceneObject[] spotList = [];

    public void Set(int areaId, int[]? charaIds, string tagName)
    {
        // Without exactly two ids the row keeps what it showed.
        if (charaIds is not { Length: 2 })
            return;
        var data = ArbeitUnitSelDataManager.Instance!.Data;
        foreach (var (icon, charaId) in iconList.Zip(charaIds))
            icon.Texture = AppResourceManager.Load<Texture>(SysPath.GetVoteIcon(charaId), tagName);
        relation.Text = data.GetRelationText(charaIds) ?? "";
        foreach (var (i, row) in spotList.Index())
        {
            // The row has a fixed number of place marks; those beyond the area's places are
            // hidden.
            row.SetActive(i < data.SpotCount(areaId));
            if (data.GetSpotDataFromIdx(areaId, i) is not { } spot)
                continue;
            row.GetComponentInChildren<Label>(true)!.Text = spot.spotName;
            row.Find("Clear")!.SetActive(ArbeitUnitSelData.IsClearPair(areaId, spot.spotId, charaIds));
        }
    }
}
