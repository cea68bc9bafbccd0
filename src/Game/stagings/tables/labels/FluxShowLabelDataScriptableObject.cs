namespace K7.Game;

/// <summary>The table of label texts for sequences.</summary>
public class FluxShowLabelDataScriptableObject : RecordList<FluxShowLabelData>;
