namespace K7.Game;

/// <summary>What an event does with its cue.</summary>
public enum FCRISoundAction { Play, Stop, ChangeVolume }
