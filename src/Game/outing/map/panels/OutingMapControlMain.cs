namespace K7.Game;

/// <summary>The panel below the map, in one of two forms: while the event runs, and after its end.</summary>
public sealed class OutingMapControlMain : CommonAnimatorObject
{
    [Authored] private OutingMapSpotSelectOnGoing m_outingMapSpotSelectOnGoing = null!;
    [Authored] private OutingMapSpotSelectOnFree m_outingMapSpotSelectOnFree = null!;

    public OutingMapSpotSelectBase CurrentSelect => IsEventEnd ? m_outingMapSpotSelectOnFree : m_outingMapSpotSelectOnGoing;

    private static bool IsEventEnd => AppSceneOutingMap.Instance!.IsEventEnd;

    public void Init()
    {
        m_outingMapSpotSelectOnGoing.SetActive(!IsEventEnd);
        m_outingMapSpotSelectOnFree.SetActive(IsEventEnd);
        CurrentSelect.Init(OutingMapResourceManager.Instance.PrefabPathData.Path_Acting_ModeSel_Item);
    }

    public void OnClickSpot(OutingMapSpotData spot) => CurrentSelect.SetSpotData(spot);
}
