/*
 * Plays the credits of one story section and then goes on to Story_Main_Top. FromNext keeps the
 * incoming arguments as SceneData, whose section id picks both the screen prefab and the data
 * asset. DownloadResource fetches these and what the asset lists, Init builds the screen, and
 * UpdateStart starts it or leaves at once if there is none. Leave hands the kept arguments on.
 */
using System.Collections;

namespace K7.Game;

/// <summary>
/// The credits after a part of the story. What the story handed over goes on to the list of episodes untouched.
/// </summary>
public sealed class AppSceneStaffRoll : AppScene<AppSceneStaffRoll>
{
    public const string TagName = "StaffRoll";

    private StaffRollMain? m_main;

    public StaffRollSceneData? SceneData { get; private set; }

    /// <summary>
    /// Without arguments there is no section to show, so the story's list is named as the place to
    /// go instead.
    /// </summary>
    public override AppScreen.ScreenType? Detour => SceneData is null ? AppScreen.ScreenType.Story_Main_Top : null;

    /// <summary>
    /// The id is padded to two digits: section 3 gives StaffRoll03, section 12 gives StaffRoll12.
    /// </summary>
    public string GetPathMain() => SceneData is null ? "" : $"Prefab/UI/StaffRoll/StaffRoll{SceneData.sectionId:00}";

    public string GetPathAsset() => SceneData is null ? "" : $"ScriptableObject/StaffRoll/Staffroll_{SceneData.sectionId:00}";

    /// <summary>
    /// When no asset loads, a new one with default values stands in, so callers needn't check for
    /// null.
    /// </summary>
    public StaffRollDataScriptableObject LoadAsset() =>
        AppResourceManager.Load<StaffRollDataScriptableObject>(GetPathAsset(), TagName) ?? new();

    /// <summary>
    /// A sectionId that is missing or isn't an int becomes 0. The pairs are copied into an array,
    /// so later additions to the dictionary don't reach SceneData.
    /// </summary>
    public override void FromNext(AppScreen.ScreenType screen, Dictionary<string, object?>? args) =>
        SceneData = args is null ? null : new(args.GetValueOrDefault("sectionId") as int? ?? 0, [.. args]);

    public override IEnumerator DownloadResource()
    {
        // Has to finish before LoadAsset, as the asset itself names the music and figures to
        // download next.
        yield return new DownloadWait().Add([GetPathMain(), GetPathAsset()], TagName);
        var asset = LoadAsset();
        // A streaming track needs an .awb beside its .acb; for the others "" takes that place in
        // the list.
        foreach (var music in asset.bgmList.Where(music => music.HasSafePath))
            SysDownload.Download([$"Sound/{music.path}.acb", music.streaming ? $"Sound/{music.path}.awb" : ""], TagName);
        SysDownload.Download(asset.prefabList.Select(figure => figure.resourcePath), TagName);
    }

    public override IEnumerator Init()
    {
        yield return SysString.LoadCategory([FixedStringAppCategory.ID.Dialog]);
        AppIdleTimerDisabled.On();
        AppBgmManager.PlayStop();
        Object.AddComponent<TouchManager>();
        // The long roll takes one frame to read, and another to make.
        AppResourceManager.Load<SceneObject>(GetPathMain(), TagName);
        yield return null;
        m_main = AppUIManager.CreateInstance(GetPathMain(), App.UI.Main, TagName).GetComponent<StaffRollMain>();
        m_main?.onAwake();
    }

    /// <summary>A part without credits has nothing to hold the player for.</summary>
    public override void UpdateStart()
    {
        if (m_main is null)
            Leave();
        else
            m_main.onStart();
    }

    public override void UnloadResource()
    {
        // Undoes the On in Init, so that the setting doesn't outlast the credits.
        AppIdleTimerDisabled.Off();
        AppTagManager.ReleaseTags(TagName);
    }

    public void Leave() => AppSceneManager.Next(AppScreen.ScreenType.Story_Main_Top, SceneData?.args);

    public sealed record StaffRollSceneData(int sectionId, KeyValuePair<string, object?>[] args);
}
