namespace K7.Game;

/// <summary>For sequences: the template of a type of balloon.</summary>
public sealed class FluxMessageInfoScriptableData : MessageInfoRecord;
