namespace K7.Game;

/// <summary>The table of voices for sequences.</summary>
public class FluxVoiceScriptableObject : RecordList<FluxVoiceScriptableData>;
