using System.Collections;

namespace K7.Game;

/// <summary>What one job is played by: the sheet and the set of sequences that were drawn for it.</summary>
public sealed class ArbeitInGameData(int areaId, SceneObject parentFlux, SceneObject parentFluxItem, string tagName)
{
    public ArbeitDataScriptableObject ArbeitData { get; } =
        AppResourceManager.Load<ArbeitDataScriptableObject>(AppSceneArbeit.Path.GetArea(areaId), tagName) ?? new();

    public InGameDataMaster Master { get; } =
        new(AppResourceManager.Load<ArbeitMasterDataScriptableObject>(AppSceneArbeit.Path.AssetMaster, tagName));

    public InGameDataFlux Flux { get; } = new(parentFlux, parentFluxItem, tagName);

    public SheetSpot SheetData { get; private set; } = null!;

    public IEnumerator Change(int spotId) => Flux.Change(SheetData = new SheetSpot(ArbeitData, spotId));

    public void Ready() => Flux.Ready();

    public void End() => Flux.End();
}
