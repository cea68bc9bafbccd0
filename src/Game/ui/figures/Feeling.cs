using K7.Engine.Audio;

namespace K7.Game;

/// <summary>What somebody felt last, since when, and the voice that tells of it, if there is one.</summary>
internal sealed record Feeling(string Face, Playback Voice, double Since);
