namespace K7.Game;

/// <summary>
/// The sounds under every finger. They are silent until their sheet was fetched and <see cref="CreateCueSheet"/> ran.
/// </summary>
public sealed class AppBasicCueSheet : MonoSingleton<AppBasicCueSheet>
{
    private AppCueSheet? m_cueSheet;

    public static void CreateCueSheet()
    {
        if (Instance is { } basic)
            basic.m_cueSheet =
                AppCueSheetManager.addCueSheetList(AppSound.BasicSeCueSheetName, false, AppSound.BasicSeCueSheetPath, null);
    }

    public static void ClickPlay() => play(AppSound.BasicSeCue.Click);

    public static void OkPlay() => play(AppSound.BasicSeCue.Ok);

    public static void ClosePlay() => play(AppSound.BasicSeCue.Close);

    public static void TabPlay() => play(AppSound.BasicSeCue.Tab);

    /// <summary>Something was won: it lands after a third of a second.</summary>
    public static void WonPlay() => Instance?.m_cueSheet?.playSe("won");

    public static void SetVolume(float volume) => Instance?.m_cueSheet?.volume(volume);

    private static void play(AppSound.BasicSeCue cue) => Instance?.m_cueSheet?.playSe(AppSound.GetCueNameBasicSe(cue));
}
