/*
 * Downloads and shows the picture by the same path and tag, so DownloadTexture has to run with the
 * same id before Init.
 */
namespace K7.Game;

/// <summary>The picture of a season's keepsake.</summary>
public sealed class EventTopSeasonImgEvItem : CommonTextureObject
{
    public static void DownloadTexture(int itemIconId) =>
        SysDownload.Download(SysPath.GetEventItem(itemIconId), AppSceneEventTop.kTagName);

    public void Init(int itemIconId) => SetTexture(SysPath.GetEventItem(itemIconId), AppSceneEventTop.kTagName);
}
