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

    public void CreateInstancePrepBg(BgType bgType, string tagName) => Create(tagName, set => bgType switch
    {
        BgType.Lesson => set.PathLesson,
        BgType.Digest => set.PathDigest,
        BgType.Performance => set.PathPerformance,
        _ => "",
    });

    /// <summary>The same for lessons and digests at one of the places of an outing, 1 to 4.</summary>
    public void CreateInstanceOutingPrepBg(int spot_id, string tagName) => Create(tagName, set => spot_id switch
    {
        1 => set.PathOutingSpot01,
        2 => set.PathOutingSpot02,
        3 => set.PathOutingSpot03,
        4 => set.PathOutingSpot04,
        _ => "",
    });

    private void Create(string tagName, Func<PreBgDataScriptableObject.PathSet, string> pathOf)
    {
        if (m_pathSet is null)
            return;
        var background = AppUIManager.CreateInstancePanel(SysPath.Bg.Prefab.PrepBgPath, tagName);
        background.LocalPosition = Place;
        if (pathOf(m_pathSet) is var path && !string.IsNullOrWhiteSpace(path))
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
            && (found.event_ed_flag == 0 || found.event_type != (int)Sys.kEventType.Normal)
                ? found.event_id
                : Default_Key;
    }
}
