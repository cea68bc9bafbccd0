namespace K7.Game;

/// <summary>The table of lines for sequences.</summary>
public class FluxMessageDataScriptableObject : RecordList<FluxMessageDataScriptableData>;
