using System.Globalization;

namespace K7.Game;

/// <summary>Numbers and letters as screens show them.</summary>
public static partial class SysString
{
    private const string Grouped = "#,0", GroupedWithTenths = "#,0.0";
    private const string None = "- ";

    /// <summary>The number with its thousands set apart.</summary>
    public static string CreateSeparatedString(long num) => num.ToString(Grouped, CultureInfo.InvariantCulture);

    public static string CreateSeparatedString(int num) => CreateSeparatedString((long)num);

    public static string CreateSeparatedString(uint num) => CreateSeparatedString((long)num);

    public static string CreateSeparatedString(float num) => num.ToString(GroupedWithTenths, CultureInfo.InvariantCulture);

    /// <summary>The same, with a dash for nothing.</summary>
    public static string CreateSeparatedStringOrhyphen(long num) => num < 1 ? None : CreateSeparatedString(num);

    public static string CreateSeparatedStringOrhyphen(int num) => CreateSeparatedStringOrhyphen((long)num);

    public static string CreateSeparatedStringOrhyphen(uint num) => CreateSeparatedStringOrhyphen((long)num);

    public static string CreateSeparatedStringOrhyphen(float num) => num > 0 ? CreateSeparatedString(num) : None;

    /// <summary>The number with so many decimals, rounded up: what is left to load is never told too small.</summary>
    public static string CreateRoundupString(double target, int decimalPoint)
    {
        var decimals = Math.Max(0, decimalPoint);
        var factor = Math.Pow(10, decimals);
        return (Math.Ceiling(target * factor) / factor).ToString($"F{decimals}", CultureInfo.InvariantCulture);
    }

    /// <summary>What a text input keeps of a typed letter: the letter, or a square when it isn't allowed.</summary>
    /// <param name="characterList">The codes that are, ascending.</param>
    public static char CheckInputString(char c, List<ushort> characterList) =>
        characterList.BinarySearch(CharacterDataSet.ConvertCharacter(c)) >= 0 ? c : '■';

    public static List<string> GetLineList(string text) => [.. text.Split('\n')];
}
