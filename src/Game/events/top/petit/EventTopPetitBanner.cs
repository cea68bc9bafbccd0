/*
 * Loads a small event's banner into its picture by running the coroutine of the downloader that
 * its owner passes in.
 */
namespace K7.Game;

/// <summary>The picture of a small event's banner.</summary>
public sealed class EventTopPetitBanner : Component
{
    private const string PathBannerBlank = "Img/Banner01/Banner01_00_000.png";
    private const string BannerID = "eventBanner";

    [Authored] private Picture m_uiTexture = null!;
    [Authored] private SceneObject? m_indicator;

    /// <summary>
    /// Requests the blank picture under the same path and tag that Init hands to the downloader, so
    /// the two must stay alike.
    /// </summary>
    public static void DownloadBlankBanner() => SysDownload.Download(PathBannerBlank, AppSceneEventTop.kTagName);

    public void Init(BannerDownloadBase banner, string? url) =>
        Run(banner.BannerResorceDownload(m_uiTexture, m_indicator, BannerID, PathBannerBlank, url, AppSceneEventTop.kTagName));
}
