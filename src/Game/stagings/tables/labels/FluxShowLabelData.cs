namespace K7.Game;

/// <summary>For sequences: what a label says.</summary>
public sealed class FluxShowLabelData : ShowLabelRecord;
