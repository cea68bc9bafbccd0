/*
 * Places a spot on each anchor of the map and keeps track of the selected one and the newest one.
 * Init selects the default spot through OnClickSpot, just as a tap would, so listeners must
 * subscribe to onClickSpotEvent before Init to hear of the first choice.
 */
namespace K7.Game;

/// <summary>The map itself. It puts a button on each of its anchors, and knows which one is chosen.</summary>
public sealed class OutingMapControl3D : Component
{
    [Authored] private List<SceneObject> m_linkSpotList = [];
    [Authored] private SceneObject m_ctrlNames = null!; // hidden until their texts are loaded
    private OutingMapSpot? m_currentSelectedSpot, m_newestSpot;

    public event Action<OutingMapSpotData>? onClickSpotEvent;

    public void Init(OutingMapSpotDataCollection spots)
    {
        m_ctrlNames.SetActive(true);
        var (first, newest) = (spots.GetDefaultSelectSpotData(), spots.GetNewestSpotData());
        foreach (var (i, anchor) in m_linkSpotList.Index())
        {
            // Anchors are counted from 0 and spots from 1, so the order of the authored list
            // decides the places: anchor 0 gets spot 1.
            var data = spots.GetSpotDataBy(i + 1)!;
            var spot = OutingMapSpot.Create(anchor, data, i, OnClickSpot);
            if (data == first)
                OnClickSpot(spot);
            if (data == newest)
                m_newestSpot = spot;
        }
    }

    public void OnClickSpot(OutingMapSpot spot)
    {
        // A second tap on the selected spot raises no event.
        if (spot == m_currentSelectedSpot)
            return;
        m_currentSelectedSpot?.RemoveArrow();
        spot.SetArrow();
        onClickSpotEvent?.Invoke(spot.OutingMapSpotData);
        m_currentSelectedSpot = spot;
    }

    public void PlayReleaseEffect()
    {
        if (!AppSceneOutingMap.Instance!.IsEventEnd)
            m_newestSpot?.PlayReleaseEffect();
    }
}
