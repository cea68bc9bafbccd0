namespace K7.Game;

/// <summary>The table of icon templates for sequences.</summary>
public class FluxEmoIconScriptableObject : RecordList<FluxEmoIconScriptableData>;
