using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace K7.Server.Accounts;

/// <summary>Checks what players write, which others will see.</summary>
internal static class Words
{
    /// <summary>Marks that turn the direction of all that follows, also beyond the text.</summary>
    private const string Turning = "\u061c\u200e\u200f\u202a\u202b\u202c\u202d\u202e\u2066\u2067\u2068\u2069";

    /// <summary>Letters and a symbol that are drawn as nothing.</summary>
    private const string Blank = "\u115f\u1160\u2800\u3164\uffa0";

    /// <summary>The text without blanks around it, if it can stand.</summary>
    public static string Check(Call call, string? text, int longest, bool mayBeEmpty = false)
    {
        var plain = (text ?? "").Trim();
        if (!plain.EnumerateRunes().Any(IsSeen) && !(mayBeEmpty && plain.Length == 0))
            throw new Refusal(enStatusCode.BadRequest, "The text is empty.");
        if (new StringInfo(plain).LengthInTextElements > longest || plain.Length > 4 * longest)
            throw new Refusal(enStatusCode.BadRequest, "The text is too long.");
        // Square brackets would colour the labels that show the text.
        if (plain.Any(letter => char.IsControl(letter) || letter is '[' or ']' || Turning.Contains(letter))
            || (call.Rules.banned_words ?? []).Any(word => Has(plain, word)))
            throw new Refusal(enStatusCode.ContainedNgword);
        return plain;
    }

    // Only as a word of its own: many a good name has a bad word inside.
    private static bool Has(string text, string word) => Regex.IsMatch(text, $@"(?<!\p{{L}}){Regex.Escape(word)}(?!\p{{L}})",
        RegexOptions.IgnoreCase | RegexOptions.CultureInvariant);

    private static bool IsSeen(Rune letter) => !Rune.IsWhiteSpace(letter) && Rune.GetUnicodeCategory(letter) is not
        (UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark
        or UnicodeCategory.OtherNotAssigned or UnicodeCategory.PrivateUse)
        && !(letter.IsBmp && Blank.Contains((char)letter.Value));
}
