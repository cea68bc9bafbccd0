using System.Globalization;

namespace K7.Server.Accounts;

/// <summary>Checks what players write, which others will see.</summary>
internal static class Words
{
    /// <summary>The text without blanks around it, if it can stand.</summary>
    public static string Check(Call call, string? text, int longest, bool mayBeEmpty = false)
    {
        var plain = (text ?? "").Trim();
        if (plain.Length == 0 && !mayBeEmpty)
            throw new Refusal(enStatusCode.BadRequest, "The text is empty.");
        if (new StringInfo(plain).LengthInTextElements > longest || plain.Length > 4 * longest)
            throw new Refusal(enStatusCode.BadRequest, "The text is too long.");
        // Square brackets would colour the labels that show the text.
        if (plain.Any(letter => char.IsControl(letter) || letter is '[' or ']')
            || (call.Rules.banned_words ?? []).Any(word => plain.Contains(word, StringComparison.OrdinalIgnoreCase)))
            throw new Refusal(enStatusCode.ContainedNgword);
        return plain;
    }
}
