namespace K7.Game;

// The tables in which the sequences of an act look up their effects and voices.

public sealed class DigestFluxCriSound : FluxCriSoundBase;

public sealed class DigestFluxCriVoice : FluxCriSoundBase;
