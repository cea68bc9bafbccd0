/*
 * Answers the calls for voices, effects, clicks and music without playing anything: the play, stop
 * and remove methods have empty bodies. Two methods do work, MusicDownload, which requests files,
 * and AppClickSoundEventClick.Get, which supplies a touch listener.
 */
namespace K7.Game;

// These stand where the game's sound will be: whoever brings a type of this name deletes its stand-in here.

public static class AppCueSheetManager
{
    /// <summary>
    /// The result is null whatever the arguments, so callers must cope with having no sheet.
    /// </summary>
    public static AppCueSheet? addCueSheetList(string name, bool lowLatency, string path, object? binder) => null;

    public static void removeCueSheet(string name)
    {
    }

    public static void RemoveCueSheet(bool isAll)
    {
    }
}

public sealed class AppCueSheet
{
    public void playVoice(string cueName, Action? onFinish)
    {
    }

    public void playSe(string cueName, Action? onFinish = null) { }
    public void stop(string cueName, bool force)
    {
    }
}

public static class AppBasicCueSheet
{
    public static void CreateCueSheet()
    {
    }

    public static void ClickPlay()
    {
    }

    public static void OkPlay()
    {
    }

    public static void ClosePlay()
    {
    }

    public static void TabPlay()
    {
    }
}

public static class AppBgmManager
{
    public static void PlayStop() { }
    public static void BgmReset()
    {
    }

    /// <summary>
    /// Asks for both halves of one sound, the .acb and the .awb, in a single call.
    /// </summary>
    public static void MusicDownload() => SysDownload.Download(
        ["Sound/Sound003/Sound003_001_001.acb", "Sound/Sound003/Sound003_001_001.awb"], "JukeBoxManager");
}

public static class AppClickSoundEventClick
{
    /// <summary>
    /// Adds a listener only where the object has none, so handlers from several callers gather on
    /// one listener.
    /// </summary>
    public static K7.Engine.Input.TouchListener Get(SceneObject go) => go.GetOrAddComponent<K7.Engine.Input.TouchListener>();
}
