namespace K7.Engine.Audio;

/// <summary>One syllable of a <see cref="Murmur"/>.</summary>
/// <param name="Length">In hundredths of a second, like the rest after it.</param>
/// <param name="From">The pitch at its beginning, in quarters of a semitone from the middle of the voice.</param>
/// <param name="Level">In percent of plain speech.</param>
public readonly record struct Syllable(Onset Onset, Vowel Vowel, byte Length, byte Rest, sbyte From, sbyte To, byte Level);
