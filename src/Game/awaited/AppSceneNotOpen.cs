using System.Collections;
using K7.Engine.Input;

namespace K7.Game;

/// <summary>Stands in for a scene that isn't built yet: a plain page that says so, with a way back.</summary>
public sealed class AppSceneNotOpen : Component, IAppScene
{
    private const string Tag = "NotOpen";

    public void FromNext(AppScreen.ScreenType screen, Dictionary<string, object?>? args)
    {
    }

    public void FromJump(AppScreen.ScreenType screen)
    {
    }

    public void FromBack(int enumId)
    {
    }

    public IEnumerator DownloadResource()
    {
        yield break;
    }

    public void UnloadResource() => AppTagManager.ReleaseTags(Tag);

    public IEnumerator Init()
    {
        var page = AppUIManager.CreateInstance("Prefab/UI/Dialog/NotOpen", App.UI.Main, Tag);
        var button = page.GetComponentInChildren<CommonButton>()!;
        var screen = AppSceneManager.CurrentScreen;
        if (StaticMenu.Instance is { } menu && AppScreen.GetHeader(screen) != AppScreen.HeaderType.None)
        {
            // The menu brings its own background and way back.
            page.Find("Cover")?.SetActive(false);
            button.SetActive(false);
            menu.SetTitleBarText(screen.ToString().Replace('_', ' '));
            menu.AddBack(0);
        }
        else
        {
            button.SetDelegate(_ => GoBack());
            AppAndroidBackManager.SetDelegate(GoBack);
        }
        yield break;
    }

    public void UpdateStart()
    {
    }

    /// <summary>To the screen before this one, or to the title when there was none.</summary>
    private static void GoBack()
    {
        var current = AppSceneManager.CurrentScreen;
        var history = AppSceneManager.ScreenList!;
        var before = history.FindLastIndex(screen => screen != current);
        var screen = before < 0 ? AppScreen.ScreenType.Title_Top : history[before];
        AppSceneManager.Back(AppScreen.GetArea(screen) < AppScreen.AreaType.Title ? AppScreen.ScreenType.Title_Top : screen, 0);
    }
}
