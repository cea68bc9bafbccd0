namespace K7.Game;

// The tables in which stagings look up their sounds and voices: those of shows, and of other screens that play like them.

public sealed class PerformanceTimelineCriSound : TimelineCriSoundBase;

public sealed class PerformanceTimelineCriVoice : TimelineCriSoundBase;

public sealed class PerformanceFluxCriSound : FluxCriSoundBase;

public sealed class PerformanceFluxCriVoice : FluxCriSoundBase;
