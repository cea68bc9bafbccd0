namespace K7.Engine.Audio;

/// <summary>How a syllable begins: openly, or as with an m, an l, a t or an s.</summary>
public enum Onset : byte { Open, Hum, Glide, Stop, Hiss }
