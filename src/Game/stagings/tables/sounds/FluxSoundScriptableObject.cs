namespace K7.Game;

/// <summary>The table of music and effects for sequences.</summary>
public class FluxSoundScriptableObject : RecordList<FluxSoundScriptableData>;
