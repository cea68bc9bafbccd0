namespace K7.Game;

/// <summary>The table in which the sequences of an act look up their voices.</summary>
public sealed class DigestFluxCriVoice : FluxCriSoundBase;
