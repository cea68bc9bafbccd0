namespace K7.Game;

/// <summary>For sequences: the template of a label, with its sizes.</summary>
public sealed class FluxShowLabelInfoLabel : ShowLabelInfoRecord;
