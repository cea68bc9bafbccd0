namespace K7.Engine.Audio;

/// <summary>The shape of the mouth in a syllable. "Uh" is the one without any effort, "M" the closed one.</summary>
public enum Vowel : byte { A, E, I, O, U, Uh, M }
