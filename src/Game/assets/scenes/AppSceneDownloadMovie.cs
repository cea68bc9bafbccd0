using System.Collections;

namespace K7.Game;

/// <summary>
/// Stands in for the screen that plays the opening movie until the movie is here, and then opens that screen again.
/// </summary>
public sealed class AppSceneDownloadMovie : AppScene<AppSceneDownloadMovie>
{
    private const string TagName = "DownloadMovie";
    private const string NextScreen = AppSceneMovie.NextScreenKey;
    private const string IsTutorialMovie = AppSceneTitle.KEY_IsTutorialMovie;
    private const int MovieStep = 2;

    private object? m_nextScreen;

    public override void FromNext(AppScreen.ScreenType screen, Dictionary<string, object?>? args) =>
        m_nextScreen = args?.GetValueOrDefault(NextScreen);

    public override IEnumerator DownloadResource()
    {
        AppDownloadProgress.DownloadAssetLong(TagName);
        yield break;
    }

    public override IEnumerator Init()
    {
        AppDownloadProgress.Init(TagName, Finish, () => AppResourceManager.Download(AppSceneMovie.MoviePath, TagName));
        yield return null;
    }

    public override void UpdateStart() => AppDownloadProgress.DownloadStart();

    public override void UnloadResource()
    {
        AppDownloadProgress.UnloadResource();
        AppTagManager.ReleaseTags(TagName);
    }

    private void Finish()
    {
        if (SysRequest.Store.userData.main_tutorial_id == MovieStep && AppGlobalManager.GetInt(IsTutorialMovie, 0) == 1)
        {
            AppGlobalManager.SetInt(IsTutorialMovie, 2);
            AppSceneManager.Jump(AppScreen.ScreenType.Story_Game);
        }
        else if (AppResourceManager.IsDownloaded(AppSceneMovie.MoviePath))
        {
            AppSceneManager.Next(AppSceneManager.CurrentScreen, new KeyValuePair<string, object?>(NextScreen, m_nextScreen));
        }
        else
        {
            // There is no movie to be had. The show goes on without it.
            AppSceneManager.Next(m_nextScreen is AppScreen.ScreenType next ? next : AppScreen.ScreenType.Title_Top);
        }
    }
}
