using System.Collections;
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>The stage of a draw: a monitor with the scout's banner, and eleven places for ushers.</summary>
public sealed class ScoutStage : Component
{
    public const string PathBlankBanner = "Img/ScoutBnr01/ScoutBnr01_00_000.png";

    /// <summary>The slot of a single draw.</summary>
    public const int Center = 3;

    /// <summary>The slots of ten, in the order of the cards. Up to the fifth slot they are the front row.</summary>
    public static readonly int[] Slots = [1, 2, 4, 5, 6, 7, 8, 9, 10, 11];

    private const string m_tagName = AppSceneScoutMain.TagName;

    [Authored] private SceneObject ctrlMonitor = null!;
    [Authored] private Picture imgMonitor = null!;
    [Authored] private SceneObject ctrlIndicator = null!;
    [Authored] private ScoutApron apron = null!;
    private Texture? m_banner;

    public ScoutApron Apron => apron;

    /// <summary>The anchors of the slots, from the first.</summary>
    public SceneObject[] linkSdChr =>
        field ??= [.. Enumerable.Range(1, Slots[^1]).Select(slot => Object.FindDeep("Link_" + ScoutProps.FigureName(slot))!)];

    public IEnumerator OnAwake()
    {
        ctrlMonitor.Layer = AppUIManager.GetLayer(App.UI.Back);
        imgMonitor.Texture = AppResourceManager.Load<Texture>(PathBlankBanner, m_tagName);
        yield return null;
    }

    /// <summary>Whatever goes wrong leaves the blank banner, and the indicator on it.</summary>
    public IEnumerator ImgMonitorDownload(int scoutId)
    {
        ctrlIndicator.SetActive(true);
        if (SysMaster.GetScoutObject(scoutId)?.banner_url_detail is { Length: > 0 } detail)
            yield return ShowBanner(detail);
    }

    /// <summary>Makes the figures that the draw needs and that aren't there yet, and shows only those.</summary>
    public IEnumerator CreateSd(Func<SceneObject, IEnumerator> coCreateSdChr)
    {
        var isSingle = AppSceneScoutMain.Instance!.IsSingle;
        foreach (var slot in isSingle ? [Center] : Slots)
        {
            if (linkSdChr[slot - 1].Find(ScoutProps.FigureName(slot)) is not null)
                continue;
            var figure = AppUIManager.CreateInstance(ScoutProps.Figure(Math.Min(slot, 10)), linkSdChr[slot - 1], m_tagName);
            figure.Name = ScoutProps.FigureName(slot);
            yield return coCreateSdChr(figure);
        }
        SetActiveLinkSdChrSingle(isSingle);
        SetActiveLinkSdChrMultiple(!isSingle);
        yield return null;
    }

    public void SetActiveLinkSdChrSingle(bool active) => linkSdChr[Center - 1].SetActive(active);

    public void SetActiveLinkSdChrMultiple(bool active) => Array.ForEach(Slots, slot => linkSdChr[slot - 1].SetActive(active));

    public void SetActiveLinkSdChr(bool active)
    {
        SetActiveLinkSdChrSingle(active);
        SetActiveLinkSdChrMultiple(active);
    }

    protected override void Destroyed() => m_banner?.Dispose();

    private IEnumerator ShowBanner(string url)
    {
        yield return ServedPicture.Fetch(
            url, "scoutMonitor/" + Path.GetFileName(url), AppSceneScout.TagName, made => m_banner = made);
        if (m_banner is null)
            yield break;
        imgMonitor.Texture = m_banner;
        ctrlIndicator.SetActive(false);
    }
}
