namespace K7.Game;

/// <summary>The table in which the sequences of an act look up their effects.</summary>
public sealed class DigestFluxCriSound : FluxCriSoundBase;
