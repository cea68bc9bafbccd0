namespace K7.Game;

/// <summary>How an event or a clip wants its cue played. Times are seconds; a fade that isn't wanted is 0.</summary>
public readonly record struct CueOrder(int Id, float Volume, float Start, float FadeIn, float FadeOut);
