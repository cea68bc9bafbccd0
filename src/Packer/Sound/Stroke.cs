namespace K7.Packer.Sound;

/// <summary>
/// One word of a bar with its place in it, in beats: tones to play together, or none for a hold that lengthens what came
/// before. A rest leaves no stroke. Where it glides, the last tone is where to.
/// </summary>
internal sealed record Stroke(double At, double Length, Tone[] Tones, double Accent, bool Short, bool Glides);
