namespace K7.Game;

/// <summary>A line that somebody says aloud.</summary>
[Authored]
public sealed class VoiceData
{
    public string Type = ""; // the folder of the cue sheet
    public string CueSheet = "";
    public int CueName;
    public string Serif = "";
}
