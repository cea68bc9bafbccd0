namespace K7.Game;

/// <summary>The table of balloon templates for sequences.</summary>
public class FluxMessageInfoScriptableObject : RecordList<FluxMessageInfoScriptableData>;
