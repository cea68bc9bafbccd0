/*
 * Carries the confirmed list from SceneNext to FromNext as a screen argument. Init then hands
 * AppDownloadProgress two callbacks: one starts Request, which asks for the files under kTagName
 * over several frames, and the other leaves through JumpTop. UnloadResource ends both the asking
 * and the tag.
 */
using System.Collections;

namespace K7.Game;

/// <summary>Fetches everything that the player confirmed, and runs the start-up chain again.</summary>
public sealed class AppSceneDownloadLongAll : AppScene<AppSceneDownloadLongAll>
{
    private const string kTagName = "DownloadLongAll";
    private const string m_kArgsKeyName01 = "downloadAll";
    private const int RequestsPerFrame = 20;

    private AppAssetManager.DwonloadAll? m_downloadAll;
    private Routine? _requesting;

    /// <summary>Opens the screen.</summary>
    public static void SceneNext(AppAssetManager.DwonloadAll downloadAll) =>
        AppSceneManager.Next(
            AppScreen.ScreenType.DownloadLong_All, new KeyValuePair<string, object?>(m_kArgsKeyName01, downloadAll));

    public override void FromNext(AppScreen.ScreenType screen, Dictionary<string, object?>? args) =>
        m_downloadAll = args?.GetValueOrDefault(m_kArgsKeyName01) as AppAssetManager.DwonloadAll;

    public override IEnumerator DownloadResource()
    {
        AppDownloadProgress.DownloadAssetLong(kTagName);
        yield break;
    }

    public override IEnumerator Init()
    {
        AppDownloadProgress.Init(kTagName, Finish, () => _requesting = Run(Request()));
        yield return null;
    }

    public override void UpdateStart() => AppDownloadProgress.DownloadStart();

    public override void UnloadResource()
    {
        // Stopped before the tag is released, or the routine could ask for more files under it
        // afterwards.
        _requesting?.Stop();
        AppDownloadProgress.UnloadResource();
        AppTagManager.ReleaseTags(kTagName);
    }

    private static void Finish()
    {
        DownloadProgress.ParcentFlag = false;
        AppSceneManager.JumpTop();
    }

    /// <summary>Asks for some files each frame: every one that is here already is read and checked.</summary>
    private IEnumerator Request()
    {
        // Without a list in the arguments, the routine ends at once and asks for nothing.
        var files = m_downloadAll?.downloadFiles ?? [];
        for (var i = 0; i < files.Count; i++)
        {
            AppResourceManager.Download(files[i], kTagName);
            // Tested after the request, so the first pause follows a single file: 45 files go out
            // as 1, 20, 20 and 4.
            if (i % RequestsPerFrame == 0)
                yield return null;
        }
    }
}
