namespace K7.Game;

/// <summary>For timelines: the cue that an id stands for.</summary>
public sealed class TimelineSoundScriptableData : SoundRecord;
