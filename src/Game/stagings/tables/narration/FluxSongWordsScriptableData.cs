namespace K7.Game;

/// <summary>For sequences: words of a song.</summary>
public sealed class FluxSongWordsScriptableData : SongWordsRecord;
