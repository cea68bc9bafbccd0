/*
 * Gives the opening movie a scene of its own, with MovieMain doing the playing. DownloadResource
 * asks for the prefab that Init builds the screen from, and Init makes the MovieMain that
 * UpdateStart sets going, so they have to run in that order. MovieMain reads NextScreen from here
 * when it leaves.
 */
using System.Collections;

namespace K7.Game;

/// <summary>Plays the opening movie, which is here already, and goes on to the screen that its caller named.</summary>
public sealed class AppSceneMovie : AppScene<AppSceneMovie>
{
    public const string TagName = "Movie";
    /// <summary>
    /// Written with a capital M, unlike the paths in GetMovieSize, which become addresses on the
    /// asset server.
    /// </summary>
    public const string MoviePath_16_9 = "Movie/op_movie.usm";
    public const string MoviePath_2_1 = "Movie/op_movie_2_1.usm";
    public const string NextScreenKey = "nextScreen";

    private const string PathScreen = "Prefab/3D/Movie/Movie_Screen.prefab";

    private MovieMain? m_movieScreen;

    public static string MoviePath => AppView.IsAspectOver ? MoviePath_2_1 : MoviePath_16_9;

    public AppScreen.ScreenType NextScreen { get; private set; } = AppScreen.ScreenType.Title_Top;

    public override void FromNext(AppScreen.ScreenType screen, Dictionary<string, object?>? args)
    {
        // Without arguments, without the key or with a value of another type, NextScreen stays as
        // it is, at first Title_Top.
        if (args?.GetValueOrDefault(NextScreenKey) is AppScreen.ScreenType next)
            NextScreen = next;
    }

    public override IEnumerator DownloadResource()
    {
        AppBgmManager.MusicDownload();
        SysDownload.Download(["Prefab/UI/Download/Download.prefab", PathScreen], TagName);
        yield return null;
    }

    public override IEnumerator Init()
    {
        AppIdleTimerDisabled.On();
        m_movieScreen = AppUIManager.CreateInstance(PathScreen, App.UI.D3D, TagName).GetComponent<MovieMain>()!;
        // Creates the player, which onStart needs in order to play anything.
        m_movieScreen.onAwake();
        AppBgmManager.PlayStop();
        yield return null;
    }

    public override void UpdateStart() => m_movieScreen!.onStart();

    public override void UnloadResource()
    {
        // The counterpart of On in Init.
        AppIdleTimerDisabled.Off();
        AppTagManager.ReleaseTags(TagName);
    }

    protected override void onAwake() => Object.AddComponent<AppMovieManager>();
}
