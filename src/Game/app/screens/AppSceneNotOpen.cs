using System.Collections;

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
        AppUIManager.CreateInstance("Prefab/UI/Dialog/NotOpen", App.UI.Main, Tag);
        yield break;
    }

    public void UpdateStart()
    {
    }
}
