namespace K7.Game;

/// <summary>How the belts before an outing's act look in each season.</summary>
[Authored]
public sealed class OutingStartMaskScriptableObject
{
    public List<StartMaskData> startMaskDataList = [];

    public void AddStartMaskData(StartMaskData design) => startMaskDataList.Add(design);

    public void Clear() => startMaskDataList = [];
}
