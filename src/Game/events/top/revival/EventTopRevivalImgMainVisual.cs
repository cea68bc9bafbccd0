/*
 * Builds the download and the display of a revival's poster from the same path pattern, so the
 * texture set is the one fetched.
 */
namespace K7.Game;

/// <summary>The poster of a revival.</summary>
public sealed class EventTopRevivalImgMainVisual : EventTopImgMainVisual
{
    /// <summary>
    /// Resource 7 gives EventBg02_007.png.
    /// </summary>
    private const string BgPath = "Img/EventBg02/EventBg02_{0:000}.png";

    public static new void DownloadTexture(int resourceNo) =>
        SysDownload.Download(SysString.Format(BgPath, resourceNo), AppSceneEventTop.kTagName);

    public override void Init(int resourceNo) => SetTexture(SysString.Format(BgPath, resourceNo), AppSceneEventTop.kTagName);
}
