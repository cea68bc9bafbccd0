namespace K7.Engine.Audio;

/// <summary>What a wordless voice sounds like, whatever it says. All but the pitch is in percent.</summary>
/// <param name="Pitch">Its middle, in Hz.</param>
/// <param name="Mouth">Where its vowels lie: 100 for a grown man, 117 for a woman, 130 for a child.</param>
/// <param name="Ring">From muffled to ringing.</param>
/// <param name="Whistle">How far it is a single tone without vowels.</param>
public readonly record struct Timbre(ushort Pitch, byte Mouth, byte Ring, byte Breath, byte Rough, byte Tremor, byte Whistle);
