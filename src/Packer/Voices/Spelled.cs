using System.Text.RegularExpressions;
using K7.Engine.Audio;

namespace K7.Packer.Voices;

/// <summary>Guesses the syllables of an English word from its letters. Nobody is to understand them, so near is enough.</summary>
internal static partial class Spelled
{
    public static List<(Onset Onset, Vowel Vowel)> Syllables(string word)
    {
        word = word.ToLowerInvariant().Replace("'", "").Replace("’", "");
        // Digits, and letters of other scripts, are a syllable each.
        if (!word.Any(char.IsAsciiLetter))
            return [.. word.Select(letter => ((Onset)(letter % 4 + 1), (Vowel)(letter % 5)))];
        var syllables = Syllable().Matches(SilentE().Replace(word, ""))
            .Select(match => (OnsetOf(match.Groups[1].Value), VowelOf(match.Groups[2].Value))).ToList();
        return syllables.Count > 0 ? syllables : [(OnsetOf(word), Vowel.M)];
    }

    private static Onset OnsetOf(string consonants) => consonants is "" ? Onset.Open : consonants[0] switch
    {
        'm' or 'n' => Onset.Hum,
        'l' or 'r' or 'w' or 'y' or 'v' => Onset.Glide,
        's' or 'f' or 'h' or 'z' or 'x' or 'j' => Onset.Hiss,
        _ => consonants.StartsWith("th", StringComparison.Ordinal) ? Onset.Glide : Onset.Stop,
    };

    private static Vowel VowelOf(string vowels) => vowels switch
    {
        "ee" or "ea" or "ie" or ['i' or 'y', ..] => Vowel.I,
        "oo" or "ou" or "ue" => Vowel.U,
        "ai" or "ay" or ['e' or 'é' or 'è', ..] => Vowel.E,
        ['a', ..] => Vowel.A,
        ['o', ..] => Vowel.O,
        _ => Vowel.Uh,
    };

    [GeneratedRegex("(y?[^aeiouyéè]*)([aeiouéè]+(?:y(?![aeiou]))?|y)")]
    private static partial Regex Syllable();

    /// <summary>The e of "stage", "lines" and "oiled", but not that of "the", "table", "roses" or "wanted".</summary>
    [GeneratedRegex("(?<=[aeiouy][^aeiouy]+)(?<![bcdfgkptz]l)(e$|(?<![scxzgh])e(?=s$)|(?<![td])e(?=d$))")]
    private static partial Regex SilentE();
}
