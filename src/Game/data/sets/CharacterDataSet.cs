namespace K7.Game;

/// <summary>
/// The characters that the player can type. Content writes them down as they are read; look-ups want their codes in order.
/// </summary>
public sealed class CharacterDataSet
{
    [Authored] private string[] _letters = [];
    /// <summary>Of each whole script its first and its last letter.</summary>
    [Authored] private string[] _scripts = [];
    private List<ushort>? _charaList;

    /// <summary>The codes, ascending.</summary>
    public List<ushort> charaList => _charaList ??=
        [.. string.Concat(_letters).Concat(_scripts.SelectMany(LettersOf)).Select(ConvertCharacter).Distinct().Order()];

    public static ushort ConvertCharacter(char c) => c;

    private static IEnumerable<char> LettersOf(string ends)
    {
        for (var letter = ends[0]; letter <= ends[1]; letter++)
            yield return letter;
    }

    /// <summary>Takes the codes in place of the old ones. They must ascend.</summary>
    public void Add(List<ushort> list) => _charaList = list;

    public void Clear() => _charaList = [];
}
