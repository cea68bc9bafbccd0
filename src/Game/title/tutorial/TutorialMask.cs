/*
 * Keeps one cursor and one render object for each anchor and brings one anchor at a time into use.
 * TutorialMainManager calls Setup first, then OnFilter, InCursor and OffCursor as pages and spots
 * come and go. The entries of m_datas stand in the order of AnchorType, so an anchor id is
 * directly an index into them.
 */
using CursorData = K7.Game.TutorialMainInfoScriptableObject.CursorData;

namespace K7.Game;

/// <summary>
/// Lies over the screen during the tutorial: a cursor at each of the three anchors, and for each the camera that shows the
/// layer of the spots.
/// </summary>
public sealed class TutorialMask : MonoAutoHierarchy
{
    [Authored] private SceneObject m_anchorT = null!;
    [Authored] private SceneObject m_anchorC = null!;
    [Authored] private SceneObject m_anchorB = null!;
    [Authored] private SceneObject m_renderT = null!;
    [Authored] private SceneObject m_renderC = null!;
    [Authored] private SceneObject m_renderB = null!;
    private Data[] m_datas = [];

    private sealed record Data(TutorialCursor cursor, SceneObject anchor, SceneObject render);

    public void Setup()
    {
        m_datas = [Make(m_anchorT, m_renderT), Make(m_anchorC, m_renderC), Make(m_anchorB, m_renderB)];
        OffCursor(enableCol: false);
    }

    /// <summary>Catches the touches of the whole screen.</summary>
    public void OnFilter() => Choose((int)TutorialMainManager.AnchorType.C);

    public void InCursor(CursorData data)
    {
        Choose(data.anchorId);
        if (string.IsNullOrWhiteSpace(data.animeNameCursor))
        {
            // Choose has just turned the chosen anchor's touches on; this turns them off again.
            // Its render object stays active, so the spot is still seen.
            OffCursor(enableCol: false);
            return;
        }
        for (var i = 0; i < m_datas.Length; i++)
        {
            var (cursor, anchor, _) = m_datas[i];
            cursor.EnableCursor(i == data.anchorId);
            if (i != data.anchorId)
                continue;
            // The place counts from the middle of the screen, the cursor's from its anchor: a spot
            // at y 300 with an anchor at y 500 gives -200.
            cursor.Aim(data.at - anchor.LocalPosition.AsVector2(), data.size, data.animeNameCursor);
            cursor.Play(data.animeNameCursor);
            cursor.In();
        }
    }

    /// <summary>
    /// Leaves the render objects as they are. Before Setup the list is empty and nothing happens.
    /// </summary>
    public void OffCursor(bool enableCol)
    {
        foreach (var data in m_datas)
        {
            data.cursor.EnableCursor(false);
            data.cursor.EnableCol(enableCol);
        }
    }

    private static Data Make(SceneObject anchor, SceneObject render)
    {
        var cursor = AppUIManager.CreateInstance(TutorialMainManager.PathCursor, anchor, TutorialMainManager.TagName);
        return new(cursor.GetComponent<TutorialCursor>()!, anchor, render);
    }

    private void Choose(int anchorId)
    {
        SetActive(true);
        for (var i = 0; i < m_datas.Length; i++)
        {
            m_datas[i].cursor.EnableCol(i == anchorId);
            m_datas[i].render.SetActive(i == anchorId);
        }
    }
}
