namespace K7.Game;

/// <summary>The table of label templates for sequences.</summary>
public class FluxShowLabelInfoScriptableObject : LabelList<FluxShowLabelInfoLabel>;
