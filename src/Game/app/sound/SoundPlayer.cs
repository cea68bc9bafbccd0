namespace K7.Game;

/// <summary>Plays the cues of one sheet, which somebody else loads, when a motion names them.</summary>
public abstract class SoundPlayer : Component
{
    private const string Prefix = "Sound";

    /// <summary>Without "Sound", wherever it stood.</summary>
    [Authored] private string m_cueSheetName = "";

    private AppCueSheet? m_cueSheet;

    public string CueSheetName
    {
        get => Prefix + m_cueSheetName;
        set
        {
            m_cueSheetName = value.Replace(Prefix, "", StringComparison.Ordinal);
            m_cueSheet = null;
        }
    }

    /// <summary>The sheet, once it is loaded.</summary>
    private AppCueSheet? Sheet => m_cueSheet = m_cueSheet.OrNone() ?? AppCueSheetManager.getCueSheet(CueSheetName);

    public void play(string cueName)
    {
        if (Sheet is { } sheet)
            play(sheet, cueName);
    }

    public void stop(string cueName) => Sheet?.stop(cueName, false);

    protected abstract void play(AppCueSheet cueSheet, string cueName);
}
