/*
 * Prepares the game's lasting pieces before the title. DownloadResource asks for shaders and the
 * keyword file and waits for the guide. Init hands AppDownloadProgress two callbacks: one asks for
 * the menu, the dialog and the music, the other runs Setup. Setup reads the templates beside the
 * frames, loads them, creates the menu and the dialog, and moves on. What TagName holds goes in
 * UnloadResource; the two created objects have tags of their own.
 */
using System.Collections;

namespace K7.Game;

/// <summary>Fetches what every later screen relies on, behind the long download's display, and opens the title.</summary>
public sealed class AppSceneDownloadLong : AppScene<AppSceneDownloadLong>
{
    private const string TagName = "DownloadLong";

    private static readonly string[] Paths =
    [
        "Shader/SpriteDecal.shader",
        "Shader/SpriteAlphaTransition.shader",
        "Shader/TransparentColoredAlpha.shader",
        AppAndroidBackManager.KeywordPath,
    ];

    public override IEnumerator DownloadResource()
    {
        SysDownload.Scene(AppTag.Static);
        SysDownload.Download(Paths, TagName);
        var guide = AppDownloadProgress.DownloadAsset(TagName);
        while (guide is { IsDone: false })
            yield return null;
        AppDownloadProgress.DownloadAssetLong(TagName);
        AppResourceManager.AssetManager?.WantEarly(DownloadProgressLong.MainPath);
    }

    public override IEnumerator Init()
    {
        AppAndroidBackManager.LoadAsset();
        AppBasicCueSheet.CreateCueSheet();
        AppDownloadProgress.Init(TagName, () => Run(Setup()), () =>
        {
            StaticMenu.Download();
            StaticDialog.Download();
            AppBgmManager.MusicDownload();
        });
        yield return null;
    }

    public override void UpdateStart() => AppDownloadProgress.DownloadStart();

    public override void UnloadResource()
    {
        AppDownloadProgress.UnloadResource();
        AppTagManager.ReleaseTags(TagName);
    }

    public void next_title() => AppSceneManager.Next(AppScreen.ScreenType.Title_Top);

    private IEnumerator Setup()
    {
        AppSceneManager.CreateStaticString();
        string[] templates = [.. StaticMenu.Templates, .. StaticDialog.Templates];
        // A path without an asset bundle gives a finished task, so it holds nothing up here.
        var reading = Background.All(templates.Concat(CommonBgManager.Templates).Select(AppResourceManager.ReadAhead));
        while (!AppSceneManager.IsStaticString || !reading.IsCompleted)
            yield return null;
        // Made one a frame, as all at once would be a hitch. The backgrounds wait for the menu, which puts their pictures away.
        foreach (var path in templates)
        {
            // The result isn't needed: TagName holds the asset until UnloadResource releases it.
            AppResourceManager.Load<SceneObject>(path, TagName);
            yield return null;
        }
        // On a second pass through the start-up chain the menu may still stand, and is then kept.
        if (StaticMenu.Instance is null)
            CreateStatic<StaticMenu>();
        yield return null;
        if (StaticDialog.Instance is null)
            CreateStatic<StaticDialog>();
        yield return null;
        next_title();
    }

    /// <summary>Makes what stands on all screens from now on.</summary>
    private static void CreateStatic<T>() where T : Component, new()
    {
        var target = new SceneObject(typeof(T).Name, AppUIManager.Instance!.Object);
        // The tag is the type's name, such as StaticMenu, so releasing TagName leaves the object
        // standing. It goes on before the component, so that code run by AddComponent can already
        // find it.
        AppTagManager.Attach(target, target.Name);
        target.AddComponent<T>();
    }
}
