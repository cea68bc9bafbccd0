namespace K7.Game;

/// <summary>
/// One family of digit sprites, and how a number is written with them: a sprite for each digit, the ones first, those that
/// aren't needed hidden. Writing allocates nothing.
/// </summary>
public sealed class NumberFace(string spriteName)
{
    public static readonly NumberFace Time = new("Num_Time_{0}");
    public static readonly NumberFace Gauge = new("Num_Gauge_{0}");
    public static readonly NumberFace Rank = new("Num_Rank_{0}");
    public static readonly NumberFace Points = new("Num01_{0}");

    private readonly string[] _names = [.. Enumerable.Range(0, 10).Select(digit => string.Format(null, spriteName, digit))];

    /// <summary>How many digits a number has. A negative one counts as 0.</summary>
    public static int CountOf(long number)
    {
        var count = 1;
        for (; number >= 10; number /= 10)
            count++;
        return count;
    }

    public void WriteDigit(Sprite? sprite, long number)
    {
        if (sprite is not null)
            sprite.SpriteName = _names[Math.Max(0, number) % 10];
    }

    /// <summary>
    /// Writes a number and returns its count of digits. One that is too long for the sprites becomes the highest they can show.
    /// </summary>
    public int Write(ReadOnlySpan<Sprite?> digits, long number)
    {
        var count = CountOf(number);
        var isTooLong = count > digits.Length;
        for (var i = 0; i < digits.Length; i++, number /= 10)
        {
            digits[i]?.Object.SetActive(i < count);
            WriteDigit(digits[i], isTooLong ? 9 : number);
        }
        return count;
    }

    /// <summary>Shows the separators that a number of so many digits needs; the first one stands behind the thousands.</summary>
    public static void ShowCommas(ReadOnlySpan<Sprite?> commas, int digitCount)
    {
        for (var i = 0; i < commas.Length; i++)
            commas[i]?.Object.SetActive(digitCount > (i + 1) * 3);
    }
}
