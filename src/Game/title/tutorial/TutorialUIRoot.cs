/*
 * Shows one spot at a time, together with the hole that keeps its place undimmed. Setup has to run
 * before OnSpot, for it fills m_datas in the order T, C, B, by which an anchor id picks its entry.
 * TutorialMainManager switches the dimming itself through Filter, so OnSpot and OffSpot leave that
 * alone.
 */
using CursorData = K7.Game.TutorialMainInfoScriptableObject.CursorData;

namespace K7.Game;

/// <summary>The layer of the spots: the filter that dims the screen, with a hole where a spot lies.</summary>
public sealed class TutorialUIRoot : MonoAutoHierarchy
{
    [Authored] private SceneObject m_anchorT = null!;
    [Authored] private SceneObject m_anchorC = null!;
    [Authored] private SceneObject m_anchorB = null!;
    [Authored] private TutorialAnimator m_filter = null!;
    [Authored] private TutorialHole m_hole = null!;
    private Data[] m_datas = [];

    private sealed record Data(TutorialSpot spot, SceneObject anchor);

    public TutorialAnimator Filter => m_filter;

    public void Setup()
    {
        SetActive(true);
        m_datas = [Make(m_anchorT), Make(m_anchorC), Make(m_anchorB)];
        OffSpot();
        m_filter.Off();
    }

    /// <param name="isIn">Whether the spot comes in, or is there at once.</param>
    public void OnSpot(CursorData data, bool isIn, bool isLoop)
    {
        // The last spot may hang from another anchor, so all go off before the new one shows.
        OffSpot();
        var (spot, anchor) = m_datas[data.anchorId];
        // The hole takes the place as given, while the frame needs it from its anchor. A bright
        // spot widens only the hole; its frame keeps data.size.
        m_hole.Open(data.at, data.isBright ? TutorialHole.Everything : data.size);
        spot.Aim(data.at - anchor.LocalPosition.AsVector2(), data.size);
        spot.Play(data.animeNameSpot);
        if (isIn)
            spot.In();
        else
            spot.On();
        spot.PlayScaleLoop(isLoop);
    }

    public void OffSpot()
    {
        m_hole.Close();
        foreach (var data in m_datas)
            data.spot.Off();
    }

    private static Data Make(SceneObject anchor)
    {
        var spot = AppUIManager.CreateInstance(TutorialMainManager.PathSpot, anchor, TutorialMainManager.TagName);
        return new(spot.GetComponent<TutorialSpot>()!, anchor);
    }
}
