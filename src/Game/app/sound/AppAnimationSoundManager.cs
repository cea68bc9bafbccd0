namespace K7.Game;

/// <summary>Plays single effects for motions and clicks, and loads their sheets when they are first needed.</summary>
public sealed class AppAnimationSoundManager : MonoSingleton<AppAnimationSoundManager>
{
    private readonly List<AppCueSheet> appCueSheetList = [];

    public static void PlaySe(string cueSheetName, string cueSheetPath, string cueName) =>
        Instance?.SheetOf(cueSheetName, cueSheetPath)?.playSe(cueName);

    /// <summary>Gives back the sheets that were loaded here.</summary>
    public static void RemoveCueSheet()
    {
        if (Instance is not { } manager)
            return;
        foreach (var sheet in manager.appCueSheetList)
            AppCueSheetManager.removeCueSheet(sheet.cueSheetName);
        manager.appCueSheetList.Clear();
    }

    private AppCueSheet? SheetOf(string name, string path)
    {
        if (AppCueSheetManager.getCueSheet(name) is { } known)
            return known;
        if (AppCueSheetManager.addCueSheetList(name, false, path, null) is not { } sheet)
            return null;
        appCueSheetList.Add(sheet);
        return sheet;
    }
}
