using System.Collections;

namespace K7.Game;

/// <summary>
/// Finds and shows the picture behind a preparation screen. The scene fetches the pictures while the old screen still shows,
/// and makes the background when it sets itself up; all of it belongs to the scene's tag.
/// </summary>
public sealed class AppPreGBg
{
    private const int Default_Key = 0;
    private static readonly Vector3 Place = new(0, 0, 500);

    private PreBgDataScriptableObject.PathSet? m_pathSet;

    public enum BgType
    {
        Lesson,
        Digest,
        Performance,
        Outing,
    }

    /// <summary>One step a frame. The downloads may still run when it ends.</summary>
    public IEnumerator DownloadPreBg(int program_id, string tagName)
    {
        m_pathSet = null;
        SysDownload.Download(SysPath.Bg.Prefab.PrepBgPath, tagName);
        var request = AppResourceManager.Download(PreBgDataScriptableObject.PATH_ASSET, tagName);
        while (!request.IsDone)
            yield return null;
        if (request.IsError)
            yield break;
        m_pathSet = AppResourceManager.Load<PreBgDataScriptableObject>(PreBgDataScriptableObject.PATH_ASSET, tagName)
            ?.GetPathSet(EventOf(program_id));
        if (m_pathSet is not { } set)
            yield break;
        foreach (var path in (string[])
            [
                set.PathLesson, set.PathDigest, set.PathPerformance,
                set.PathOutingSpot01, set.PathOutingSpot02, set.PathOutingSpot03, set.PathOutingSpot04,
            ])
        {
            SysDownload.Download([path], tagName);
            yield return null;
        }
    }

    /// <summary>After <see cref="DownloadPreBg"/>: says which of the pictures it will be, so that it is there in time.</summary>
    /// <param name="spot_id">The place of an outing, if it is one.</param>
    public void Want(BgType bgType, int? spot_id = null)
    {
        AppResourceManager.AssetManager?.WantEarly(SysPath.Bg.Prefab.PrepBgPath);
        AppResourceManager.AssetManager?.WantEarly((spot_id is { } spot ? PathOf(spot) : PathOf(bgType)) ?? "");
    }

    public void CreateInstancePrepBg(BgType bgType, string tagName) => Create(PathOf(bgType), tagName);

    /// <summary>The same for lessons and digests at one of the places of an outing, 1 to 4.</summary>
    public void CreateInstanceOutingPrepBg(int spot_id, string tagName) => Create(PathOf(spot_id), tagName);

    private string? PathOf(BgType bgType) => bgType switch
    {
        BgType.Lesson => m_pathSet?.PathLesson,
        BgType.Digest => m_pathSet?.PathDigest,
        BgType.Performance => m_pathSet?.PathPerformance,
        _ => null,
    };

    private string? PathOf(int spot_id) => spot_id switch
    {
        1 => m_pathSet?.PathOutingSpot01,
        2 => m_pathSet?.PathOutingSpot02,
        3 => m_pathSet?.PathOutingSpot03,
        4 => m_pathSet?.PathOutingSpot04,
        _ => null,
    };

    private void Create(string? path, string tagName)
    {
        if (m_pathSet is null)
            return;
        var background = AppUIManager.CreateInstancePanel(SysPath.Bg.Prefab.PrepBgPath, tagName);
        background.LocalPosition = Place;
        if (!string.IsNullOrWhiteSpace(path))
            background.GetComponent<PrepBg>()?.SetBg(path, tagName);
    }

    /// <summary>
    /// The event that the program belongs to. Once an ordinary event is over, its program is one like all others.
    /// </summary>
    private static int EventOf(int program_id)
    {
        if (SysMaster.GetProgramObject(program_id) is { program_type: (int)Sys.ProgramType.EventRevival })
            return SysUser.Instance.u_event_revival_select?.event_id ?? Default_Key;
        return SysMaster.GetEventObject(program_id) is { } found
            && (found.event_ed_flag == 0 || !found.Traits.HasShow)
                ? found.event_id
                : Default_Key;
    }
}
