namespace K7.Game;

/// <summary>For sequences: the cue that an id stands for.</summary>
public sealed class FluxSoundScriptableData : SoundRecord;
