using System.Reflection;
using K7.Engine.Graphics;
using K7.Engine.Scene;
using K7.Game;
using K7.Play.Scenes;

namespace K7.Play;

/// <summary>
/// Shows templates and dialogs one by one, with sample content, and lays pictures of all of them side by side. A scene is a
/// public static operation of any class in the folder Scenes; it opens something under <see cref="Tag"/>. One that has to wait
/// for something first takes the driver.
/// </summary>
public sealed class Gallery(Driver driver)
{
    /// <summary>What a scene makes belongs to this tag, and goes when the next one comes.</summary>
    public const string Tag = "Gallery";

    private const int Columns = 3;

    private static readonly string[] Folders = ["prefab/", "scriptableobject/", "img/item01/", "img/card01/"];

    private static readonly SortedDictionary<string, Action<Driver>> Scenes = new(
        typeof(Gallery).Assembly.GetTypes()
            .Where(type => type.Namespace == "K7.Play.Scenes" && type is { IsAbstract: true, IsSealed: true })
            .SelectMany(type => type.GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly))
            .ToDictionary(method => method.Name, OpenerOf),
        StringComparer.Ordinal);

    private static readonly PerGame<List<SceneObject>> Aside = new(() => []);

    private bool _hasEverything;

    public static IEnumerable<string> Names => Scenes.Keys;

    /// <summary>Opens a scene, or a template by its path below Prefab. Content of dialogs gets a window of its size.</summary>
    public void Show(string name)
    {
        Clear();
        if (Scenes.TryGetValue(name, out var open))
            open(driver);
        else
            ShowTemplate("Prefab/" + name);
        // Long enough to come in, and not so long that what goes by itself has gone.
        driver.Play(0.7);
    }

    /// <summary>Takes away what the last scene made. Behind it stands the title.</summary>
    public void Clear()
    {
        driver.WaitUntil(() => AppSceneManager.CurrentScreen == AppScreen.ScreenType.Title_Top, "the title", 60);
        // The video, the guide and some screens have tags of their own.
        if (Driver.Find("CloseVideo") is not null)
            driver.Tap(driver.Reach("CloseVideo", settle: false));
        TutorialMainManager.UnloadResource();
        // A staging isn't waited for: it may go on for a minute.
        foreach (var hand in World.Current.Root.GetComponentsInChildren<Stagehand>().ToArray())
            hand.Object.Destroy();
        driver.Rest();
        if (!_hasEverything)
            FetchEverything();
        AppTagManager.ReleaseTags(Tag);
        StaticMenu.Instance?.SetBeginDelegate(null); // the screen that asked to be told has just gone
        AppAndroidBackManager.SetDelegate(null); // and so has one that took the back key
        string[] tags = [AppSceneStory.TagName, AppSceneLoginBonus.TagName, AppScenePresent.TagName, AppSceneStaffRoll.TagName];
        foreach (var tag in tags.Concat([AppSceneDigestMain.TagName, DigestMainFluxManager.TagName]))
            AppTagManager.ReleaseTags(tag);
        ShowTitle(true);
        Aside.Value.ForEach(part => part.SetActive(true));
        Aside.Value.Clear();
        // A screen that is left gives its texts back.
        var texts = SysString.LoadCategory(Enum.GetValues<FixedStringAppCategory.ID>());
        driver.WaitUntil(() => !texts.MoveNext(), "all texts");
        driver.Play(0.1);
    }

    /// <summary>Scenes that bring their own background hide the title.</summary>
    public static void ShowTitle(bool isShown) => AppUIManager.GetPanel(App.UI.Main)!.Object.SetActive(isShown);

    /// <summary>For a scene that needs the title's panel for itself. The title is back for the next one.</summary>
    public static void PutTitleAside()
    {
        Aside.Value.AddRange(AppUIManager.GetPanel(App.UI.Main)!.Object.Children.Where(part => part.ActiveSelf));
        Aside.Value.ForEach(part => part.SetActive(false));
    }

    /// <summary>Saves one picture with all scenes whose names contain the word.</summary>
    public void SaveSheet(string path, string word)
    {
        var pictures = new List<(string, PixelImage)>();
        foreach (var name in Names.Where(name => name.Contains(word, StringComparison.OrdinalIgnoreCase)))
        {
            Show(name);
            // What is celebrated has a breath before it.
            driver.Play(0.9);
            pictures.Add((name, ContactSheet.Shrink(driver.Capture())));
        }
        ContactSheet.Of(pictures, Columns).SavePng(path);
    }

    private static Action<Driver> OpenerOf(MethodInfo scene)
    {
        if (scene.GetParameters().Length > 0)
            return scene.CreateDelegate<Action<Driver>>();
        var open = scene.CreateDelegate<Action>();
        return _ => open();
    }

    /// <summary>
    /// Screens fetch and load what they need; here dialogs of all screens come together, for a player of their own.
    /// </summary>
    private void FetchEverything()
    {
        _hasEverything = true;
        driver.Register();
        SysDownload.Download(
            AppResourceManager.AssetManager!.Assets.Keys.Where(path => Array.Exists(Folders, path.StartsWith)), nameof(Gallery));
        driver.WaitUntil(() => !AppResourceManager.IsDownload, "all templates", 60);
    }

    private static void ShowTemplate(string path)
    {
        var name = path[(path.LastIndexOf('/') + 1)..];
        if (name.StartsWith("DialogCont", StringComparison.Ordinal))
            UIDialogManager.Create(
                SizeOf(name["DialogCont".Length..]), UIDialog.Icon.Info, name, path, UIDialog.Button.S_Mi,
                UIDialog.ButtonLabel.Close, _ => { }, App.UI.Front, Tag).In();
        else
            AppUIManager.CreateInstance(path, App.UI.Front, Tag);
    }

    private static UIDialog.Window SizeOf(string content) => content[0] switch
    {
        'S' => UIDialog.Window.Small,
        'M' => UIDialog.Window.Middle,
        'W' => UIDialog.Window.Wide,
        _ => content.StartsWith("LL", StringComparison.Ordinal) ? UIDialog.Window.LargeLong : UIDialog.Window.Large,
    };
}
