namespace K7.Game;

/// <summary>For sequences: a line that a figure says.</summary>
public sealed class FluxMessageDataScriptableData : MessageRecord;
