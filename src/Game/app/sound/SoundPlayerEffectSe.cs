using System.Globalization;

namespace K7.Game;

/// <summary>Plays the sounds of a table, which the story fills, when a motion names their places in it.</summary>
public sealed class SoundPlayerEffectSe : Component
{
    private CueSheetSet[] m_cueSheetSet = [];

    public sealed class CueSheetSet
    {
        public string cueSheetName = "";
        public string cueName = "";
    }

    public void SetcueSheet(CueSheetSet[]? cueSheetSet) => m_cueSheetSet = cueSheetSet ?? [];

    public void play(string index_str) => Find(index_str, out var cueName)?.playSe(cueName);

    public void stop(string index_str) => Find(index_str, out var cueName)?.stop(cueName, false);

    private AppCueSheet? Find(string index_str, out string cueName)
    {
        cueName = "";
        if (!int.TryParse(index_str, NumberStyles.None, CultureInfo.InvariantCulture, out var index)
            || index >= m_cueSheetSet.Length)
            return null;
        var (sheet, cue) = (m_cueSheetSet[index].cueSheetName, m_cueSheetSet[index].cueName);
        if (string.IsNullOrWhiteSpace(sheet) || string.IsNullOrWhiteSpace(cue))
            return null;
        cueName = cue;
        return AppCueSheetManager.getCueSheet(sheet);
    }
}
