using K7.Engine.Audio;

namespace K7.Packer.Voices;

/// <summary>Somebody's way of speaking. Beside the sound, all is in percent of the usual.</summary>
/// <param name="Range">How far the pitch moves in a sentence.</param>
/// <param name="Slide">How far it moves within a syllable.</param>
public readonly record struct Manner(Timbre Timbre, int Pace, int Range, int Slide);
