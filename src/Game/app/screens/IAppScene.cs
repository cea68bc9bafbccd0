using System.Collections;

namespace K7.Game;

/// <summary>What the scene manager asks of a screen, in this order.</summary>
public interface IAppScene
{
    /// <summary>
    /// Reached by <see cref="AppSceneManager.Next(AppScreen.ScreenType)"/>; the arguments are nothing when there are none.
    /// </summary>
    void FromNext(AppScreen.ScreenType screen, Dictionary<string, object?>? args);

    /// <summary>Reached by an address from a banner or a page.</summary>
    void FromJump(AppScreen.ScreenType screen);

    /// <summary>Reached on the way back; the number names the sub-page.</summary>
    void FromBack(int enumId);

    /// <summary>
    /// The screen that opens in this one's place, when what it was told isn't enough. A link, for one, names no lesson.
    /// </summary>
    AppScreen.ScreenType? Detour => null;

    /// <summary>Downloads what the scene needs while the old screen still shows. One step a frame.</summary>
    IEnumerator DownloadResource();

    /// <summary>Releases what the scene loaded. May be called twice.</summary>
    void UnloadResource();

    /// <summary>Builds the screen behind the loading indicator. One step a frame.</summary>
    IEnumerator Init();

    /// <summary>The screen is shown: the scene starts its own work.</summary>
    void UpdateStart();
}
