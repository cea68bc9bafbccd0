namespace K7.Game;

/// <summary>Wick, who looks after the jukebox.</summary>
public sealed class MenuJukeboxChr : Guide;
