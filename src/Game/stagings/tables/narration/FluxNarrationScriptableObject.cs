namespace K7.Game;

/// <summary>The table of the narrator's texts for sequences.</summary>
public class FluxNarrationScriptableObject : RecordList<FluxNarrationScriptableData>;
