namespace K7.Engine.Audio;

/// <summary>
/// Sound on its way into a bank: Ogg Vorbis, stereo, at the mixer's rate, or a <see cref="Murmur"/>. A streamed one goes to the
/// stream file and is in memory only while it plays; the others stay there as long as their sheet is registered.
/// </summary>
public readonly record struct WaveData(ReadOnlyMemory<byte> Bytes, int Frames, bool Streamed);
