namespace K7.Game;

/// <summary>The table of song words for sequences.</summary>
public class FluxSongWordsScriptableObject : RecordList<FluxSongWordsScriptableData>;
