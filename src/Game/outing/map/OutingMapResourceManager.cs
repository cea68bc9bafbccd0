/*
 * Holds the paths of the visited map and starts their download. Init must run before the paths are
 * read, and it needs the scene's event data, from which it takes the map id. Dropping the instance
 * on unloading makes the next visit build its paths anew.
 */
namespace K7.Game;

/// <summary>Knows the files of the map that is visited, and fetches them.</summary>
public sealed class OutingMapResourceManager
{
    private static readonly PerGame<OutingMapResourceManager?> s_instance = new();

    public static OutingMapResourceManager Instance => s_instance.Value ??= new();

    public OutingMapResourcePathData ResourcePathData { get; private set; } = null!;

    public OutingMapResourcePathData.Prefab PrefabPathData => ResourcePathData.PrefabPath;

    public OutingMapResourcePathData.Img ImgPathData => ResourcePathData.ImgPath;

    private static OutingMapEventData Event => AppSceneOutingMap.Instance!.OutingMapEventData;

    public static void deleteInstance() => s_instance.Value = null;

    public void Init() => ResourcePathData = new(Event.OutingMapId);

    /// <summary>
    /// Besides the map's own files this fetches what its dialogs show, so that they can open
    /// without a download of their own.
    /// </summary>
    public void DownloadResource(string tagName)
    {
        AppBgmManager.MusicDownload();
        UIDialogRewardList.DownloadResource(Event.EventId, tagName);
        SysDownload.CreateDialogStopLesson(tagName);
        SysDownload.CreateDialogLessonPartnerAll(Event.ProgramId, tagName);
        SysDownload.Download([.. ResourcePathData.GetAllPaths(), SysSound.GetOutingSe().cueSheetAcbDownloadPath], tagName);
    }
}
