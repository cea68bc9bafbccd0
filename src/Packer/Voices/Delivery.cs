using System.Text;
using System.Text.RegularExpressions;
using K7.Engine.Assets;
using K7.Engine.Audio;

namespace K7.Packer.Voices;

/// <summary>
/// Finds the rhythm and the tune of a line. A phrase begins high and sinks, its weighty words stand out, and its last syllable
/// does what the mark behind it says. The same words are always spoken the same way.
/// </summary>
internal static partial class Delivery
{
    /// <summary>Seconds of a plain syllable. With the rests, that makes some 220 words a minute.</summary>
    private const double Beat = 0.155;

    /// <summary>What a mark does to the phrase before it. Pitches are in semitones.</summary>
    /// <param name="Lift">Of the whole phrase.</param>
    /// <param name="From">Where the last syllable begins.</param>
    /// <param name="Hold">How many beats the last syllable lasts.</param>
    private sealed record Mood(double Pace, double Level, double Lift, double From, double To, double Hold, double Rest);

    private static readonly Mood
        Statement = new(Pace: 1, Level: 1, Lift: 0, From: 0, To: -3.5, Hold: 1.6, Rest: 0.3),
        Comma = new(Pace: 1, Level: 1, Lift: 0, From: -0.5, To: 1, Hold: 1.45, Rest: 0.17),
        Question = new(Pace: 1.03, Level: 1, Lift: 0.5, From: 0, To: 6.5, Hold: 1.8, Rest: 0.32),
        Exclamation = new(Pace: 1.14, Level: 1.2, Lift: 2.5, From: 3.5, To: -1, Hold: 1.8, Rest: 0.25),
        Amazement = new(Pace: 1.14, Level: 1.2, Lift: 2, From: 0, To: 6.5, Hold: 1.9, Rest: 0.3),
        Trailing = new(Pace: 0.88, Level: 0.8, Lift: -1, From: -0.5, To: -1.5, Hold: 2, Rest: 0.42);

    public static Murmur Of(string text, Manner manner)
    {
        var syllables = new List<Syllable>();
        foreach (Match phrase in Phrase().Matches(Unspoken().Replace(text, " ")))
            Add(syllables, [.. phrase.Groups["word"].Captures.Select(word => word.Value)],
                MoodOf(phrase.Groups["mark"].Value), manner);
        // A line of nothing but dots or marks is a small "hm".
        if (syllables.Count == 0)
            Add(syllables, ["hm"], MoodOf(text), manner);
        syllables[^1] = syllables[^1] with { Rest = 0 };
        return new Murmur(manner.Timbre, [.. syllables]);
    }

    private static Mood MoodOf(string mark) =>
        mark.Contains('?') ? mark.Contains('!') ? Amazement : Question
        : mark.Contains('!') ? Exclamation
        : mark.Contains("..") || mark.Contains('…') ? Trailing
        : mark.Contains('.') || mark.AsSpan().IndexOfAny(",;:—–") < 0 ? Statement
        : Comma;

    private static void Add(List<Syllable> syllables, string[] words, Mood mood, Manner manner)
    {
        var sounds = words.SelectMany(word => Spelled.Syllables(word).Select((sound, place) => (sound.Onset, sound.Vowel,
            IsStressed: place == 0 && word.Length > 3,
            Whim: Fnv64.Of(Encoding.UTF8.GetBytes($"{place}{word}")) % 101 / 50.0 - 1))).ToArray();
        var beat = Beat * 100 / manner.Pace / mood.Pace;
        for (var i = 0; i < sounds.Length; i++)
        {
            var (onset, vowel, isStressed, whim) = sounds[i];
            var isLast = i == sounds.Length - 1;
            var pitch = 1.2 - 2.8 * i / sounds.Length + (isStressed ? 1.6 : -0.3) + whim * 1.1;
            var slide = (isStressed ? 0.7 : -0.45) * manner.Slide / 100;
            var (from, to) = isLast ? (mood.From + whim * 0.5, mood.To) : (pitch - slide, pitch + slide);
            var beats = isLast ? mood.Hold : (isStressed ? 1.15 : 0.88) + whim * 0.08;
            syllables.Add(new Syllable(onset, vowel, Ticks(beat * beats), isLast ? Ticks(mood.Rest * 100 / manner.Pace) : default,
                Quarters(from), Quarters(to), (byte)(mood.Level * (isStressed || isLast ? 100 : 80))));
        }

        // Even the most level voice must be heard to ask.
        sbyte Quarters(double semitones) =>
            (sbyte)Math.Round((mood.Lift + semitones) * 4 * float.Lerp(manner.Range / 100f, 1, semitones > 5 ? 0.6f : 0));
    }

    private static byte Ticks(double seconds) => (byte)Math.Clamp(Math.Round(seconds * 100), 1, byte.MaxValue);

    /// <summary>Colour codes, tags and written-out line breaks.</summary>
    [GeneratedRegex(@"\[([0-9a-fA-F]{6,8}|-|/?[a-z])\]|<[^<>]*>|\\n")]
    private static partial Regex Unspoken();

    [GeneratedRegex(@"((?<word>[\p{L}\p{N}][\p{L}\p{N}'’]*)[^\p{L}\p{N}.,;:!?…—–]*)+(?<mark>[^\p{L}\p{N}]*)")]
    private static partial Regex Phrase();
}
