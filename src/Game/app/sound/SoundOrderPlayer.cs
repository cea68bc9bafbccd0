namespace K7.Game;

/// <summary>
/// Plays any cue that a motion names by its code: the sheet's name without "Sound", "@" and the cue, as in "012_001_001@se_d01".
/// Somebody else loads the sheet; without it there is silence.
/// </summary>
public abstract class SoundOrderPlayer : Component
{
    public void play(string cueSheetCode)
    {
        if (Find(cueSheetCode, out var cueName) is { } sheet)
            play(sheet, cueName);
    }

    public void stop(string cueSheetCode) => Find(cueSheetCode, out var cueName)?.stop(cueName, false);

    protected abstract void play(AppCueSheet cueSheet, string cueName);

    private static AppCueSheet? Find(string cueSheetCode, out string cueName)
    {
        cueName = "";
        if (cueSheetCode.Split('@') is not [var sheet, var cue])
            return null;
        cueName = cue;
        return AppCueSheetManager.getCueSheet("Sound" + sheet);
    }
}
