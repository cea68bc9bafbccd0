using K7.Engine.Audio;

namespace K7.Game;

/// <summary>
/// Knows the cue sheets that are loaded. Each has an object of its own below this one, which goes with it; whoever still holds
/// the sheet then holds nothing. The common sheets stay unless everything goes.
/// </summary>
public sealed class AppCueSheetManager : MonoSingleton<AppCueSheetManager>
{
    private readonly Dictionary<string, AppCueSheet> m_cueSheetDic = [];
    private Mixer m_mixer = null!;

    /// <summary>
    /// The sheet of that name. One that isn't loaded yet is, from the files at the path (the name itself when none is given);
    /// nothing while its bank isn't on the device.
    /// </summary>
    /// <param name="androidUseLowLatencyVoicePool">Means nothing here: all sounds are quick.</param>
    /// <param name="binder">Means nothing here: sheets are plain files.</param>
    public static AppCueSheet? addCueSheetList(
        string cueSheetName, bool androidUseLowLatencyVoicePool, string? path, object? binder) =>
        getCueSheet(cueSheetName) ?? Instance?.load(cueSheetName, androidUseLowLatencyVoicePool, path ?? cueSheetName);

    public static AppCueSheet? addCueSheetList(SysSound.CueSheetInfo sheet) =>
        addCueSheetList(sheet.cueSheetName, false, sheet.cueSheetPath, null);

    public static AppCueSheet? getCueSheet(string cueSheetName) => Instance?.m_cueSheetDic.GetValueOrDefault(cueSheetName);

    /// <summary>Removes a sheet, unless it is a common one.</summary>
    public static void removeCueSheet(string? cueSheetName)
    {
        if (!isCommonCueSheet(cueSheetName))
            removeCueSheetExecute(cueSheetName);
    }

    /// <summary>Removes all sheets, or all but the common ones.</summary>
    public static void RemoveCueSheet(bool isAll)
    {
        foreach (var name in Instance?.m_cueSheetDic.Keys.ToArray() ?? [])
            if (isAll || !isCommonCueSheet(name))
                removeCueSheetExecute(name);
    }

    /// <summary>
    /// What is heard everywhere: the interface, the basic music, the guide, and the music that the player chose.
    /// </summary>
    public static bool isCommonCueSheet(string? cueSheetName) =>
        cueSheetName == SysSound.GetBasicBgm().cueSheetName
        || cueSheetName == SysSound.GetBasic().cueSheetName
        || cueSheetName == SysSound.GetPartVoiceZurod().cueSheetName
        || cueSheetName == FavoriteName(SysOption.localKeyJukebox1)
        || cueSheetName == FavoriteName(SysOption.localKeyJukebox2)
        || cueSheetName == FavoriteName(SysOption.localKeyJukebox3);

    public static void removeCueSheetExecute(string? cueSheetName)
    {
        if (string.IsNullOrEmpty(cueSheetName) || Instance is not { } manager)
            return;
        manager.m_mixer.Unregister(cueSheetName);
        if (manager.m_cueSheetDic.Remove(cueSheetName, out var sheet))
            sheet.Object.Destroy();
    }

    protected override void onAwake()
    {
        m_mixer = GameRun.Current.Mixer;
        Object.AddComponent<AppBasicCueSheet>();
    }

    private static string FavoriteName(string key) => SysSound.GetMusic(AppSaveDataManager.GetInt(key)).cueSheetName;

    private AppCueSheet? load(string cueSheetName, bool androidUseLowLatencyVoicePool, string path)
    {
        var file = $"{AppAssetManager.PathResource}sound/{path.ToLowerInvariant()}";
        // Paths come from tables, and must not lead out of the sound folder.
        if (path.Split('/', '\\').Contains("..") || !File.Exists(file + ".acb"))
            return null;
        var sheet = new SceneObject(cueSheetName, Object).AddComponent<AppCueSheet>();
        m_mixer.Register(cueSheetName, file + ".acb", file + ".awb");
        sheet.Init(cueSheetName, androidUseLowLatencyVoicePool);
        return m_cueSheetDic[cueSheetName] = sheet;
    }
}
