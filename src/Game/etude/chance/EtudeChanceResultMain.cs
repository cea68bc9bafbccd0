using System.Collections;
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>What the chance cards have paid: two counters run up, then the boxes open.</summary>
public sealed class EtudeChanceResultMain : Component
{
    [Authored] private SceneObject m_anime = null!;
    [Authored] private CountUp m_total = null!, m_own = null!;
    [Authored] private DropRow m_items = null!;

    /// <summary>Whether it is over, or has been told to hurry.</summary>
    public bool IstEnd { get; private set; }

    public static string[] DownloadPaths() =>
        [SysSound.GeResultSe().cueSheetAcbDownloadPath, SysSound.GeResultSe().cueSheetAwbDownloadPath];

    public EtudeChanceResultMain SetTotalPoint(long prev, long now, int get) => Fill(m_total, prev, now, get);

    public EtudeChanceResultMain SetOwnPoint(long prev, long now, int get) => Fill(m_own, prev, now, get);

    public EtudeChanceResultMain SetItem(ItemEventInfoObject[]? itemList, string tagName)
    {
        m_items.Set(itemList ?? [], tagName, "x");
        return this;
    }

    public void Run(Action? result)
    {
        AppCueSheetManager.addCueSheetList(SysSound.GeResultSe());
        IstEnd = false;
        Object.SetActive(true);
        Run(Play(result));
    }

    public void DoForceEnd() => IstEnd = true;

    public void Unload() => AppCueSheetManager.removeCueSheet(SysSound.GeResultSe().cueSheetName);

    private EtudeChanceResultMain Fill(CountUp counter, long prev, long now, int get)
    {
        var shown = prev == now ? prev : now - get;
        counter.Set(shown, get, now);
        counter.Gain.SetActive(false);
        counter.Counted = _ =>
        {
            if (counter.Total.Value != shown)
                EtudeChanceMain.Sounds?.Point();
            shown = counter.Total.Value;
        };
        return this;
    }

    private IEnumerator Play(Action? result)
    {
        yield return m_anime.Moving("In");
        foreach (var counter in new[] { m_total, m_own })
        {
            counter.Gain.SetActive(true);
            counter.Play();
        }
        yield return Wait.Seconds(CountUp.Breath);
        yield return Wait.Until(() => IstEnd || !m_total.IsCounting && !m_own.IsCounting);
        m_total.Finish();
        m_own.Finish();
        yield return Wait.Seconds(0.2f);

        if (!IstEnd)
            m_items.Open(DoForceEnd);
        yield return Wait.Until(() => IstEnd);
        m_items.Finish();
        result?.Invoke();
    }
}
