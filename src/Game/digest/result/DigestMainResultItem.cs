/*
 * Fills a row of drop boxes from the act's spoils and opens it. Init has to come before OnStart,
 * whose callback runs once the row has opened, unless OnSkip ends the routine first.
 */
using System.Collections;

namespace K7.Game;

/// <summary>The boxes beside two counters.</summary>
public sealed class DigestMainResultItem : Component
{
    [Authored] private DropRow m_dropItemList = null!;
    private Action? m_finishDel;
    private Routine? m_ieDropItemIn;

    public void Init()
    {
        var scene = AppSceneDigestMain.Instance!;
        scene.Spoils.Fill(m_dropItemList, scene.tresureCount, AppSceneDigestMain.TagName);
    }

    public void OnStart(Action finishDel)
    {
        m_finishDel = finishDel;
        m_ieDropItemIn = Run(dropItemIn());
    }

    public IEnumerator dropItemIn()
    {
        yield return Wait.For(m_dropItemList.Open);
        m_finishDel?.Invoke();
    }

    /// <summary>Shows them all open, and tells nobody.</summary>
    public void OnSkip()
    {
        // With the routine stopped its callback never runs, so whoever skips must go on by itself.
        m_ieDropItemIn?.Stop();
        m_dropItemList.Finish();
    }
}
