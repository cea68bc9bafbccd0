namespace K7.Game;

/// <summary>For sequences: a text of the narrator.</summary>
public sealed class FluxNarrationScriptableData : NarrationRecord;
