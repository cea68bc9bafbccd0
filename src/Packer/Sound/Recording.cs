namespace K7.Packer.Sound;

/// <summary>A finished sound and, in frames, the stretch of it that can go round and round.</summary>
internal sealed record Recording(Stereo Sound, int LoopStart, int LoopEnd);
