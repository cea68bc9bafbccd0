using System.Text.RegularExpressions;

namespace K7.Play;

/// <summary>What is written in one way on all screens, which walks watch over: 10,000 coins, ×5, and no brackets of elsewhere.</summary>
public static partial class Spelling
{
    /// <summary>A text on the screen that is written in another way, if there is one.</summary>
    public static string? Slip() => Sight.TextsOfTheGame().FirstOrDefault(text => Wrong().IsMatch(text));

    /// <summary>A longer number is somebody's ID, and one among letters part of a code.</summary>
    [GeneratedRegex(@"(?<![\w,.])\d{5,7}(?!\w)|\bx ?\d|× \d|[「」『』【】]")]
    private static partial Regex Wrong();
}
