/*
 * Builds the poster's path from its number in one way for download and display, so that both name
 * the same picture.
 */
namespace K7.Game;

/// <summary>The poster of an event.</summary>
public class EventTopImgMainVisual : CommonTextureObject
{
    /// <summary>
    /// Number 7 gives EventBg01_007.png.
    /// </summary>
    private const string BgPath = "Img/EventBg01/EventBg01_{0:000}.png";

    public static void DownloadTexture(int resourceNo) =>
        SysDownload.Download(SysString.Format(BgPath, resourceNo), AppSceneEventTop.kTagName);

    public virtual void Init(int resourceNo) => SetTexture(SysString.Format(BgPath, resourceNo), AppSceneEventTop.kTagName);
}
