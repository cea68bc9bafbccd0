namespace K7.Game;

/// <summary>For sequences: the template of a kind of icon.</summary>
public sealed class FluxEmoIconScriptableData : EmoIconRecord;
