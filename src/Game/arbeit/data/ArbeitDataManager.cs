/*
 * Builds the places and the pair from the scene data and passes later changes on to them. Create
 * must run first, since Spot and Chara are null until then.
 */
using System.Collections;

namespace K7.Game;

/// <summary>What is known during one visit to the town: its places, the pair, and the campaigns.</summary>
public sealed class ArbeitDataManager : MonoSingleton<ArbeitDataManager>
{
    private const string m_tagName = AppSceneArbeit.TagName;

    public int AreaId { get; private set; }

    public ArbeitDataChara Chara { get; private set; } = null!;

    public ArbeitDataSpot Spot { get; private set; } = null!;

    public ArbeitDataCampaign Campaign { get; } = new();

    public void Create(AppSceneArbeit.SceneData sceneData)
    {
        AreaId = sceneData.areaId;
        Spot = new ArbeitDataSpot(AreaId, m_tagName);
        Chara = new ArbeitDataChara(sceneData.cardNums, AreaId, m_tagName);
    }

    public IEnumerator DownloadPaths(Action<string[]> result)
    {
        var paths = Chara.DownloadPaths();
        // Spot's callback appends to paths during this wait, so the result can be sent only after
        // it.
        yield return Spot.DownloadPaths(paths.AddRange);
        result([.. paths]);
    }

    public void DataUpdate(int spotId) => Spot.DataUpdate(spotId);

    public void Change(int spotId) => Chara.Change(spotId);
}
