namespace K7.Game;

/// <summary>
/// The characters that the player can type. Content writes them down as they are read; look-ups want their codes in order.
/// </summary>
public sealed class CharacterDataSet
{
    [Authored] private string[] _letters = [];
    private List<ushort>? _charaList;

    /// <summary>The codes, ascending.</summary>
    public List<ushort> charaList => _charaList ??= [.. string.Concat(_letters).Select(ConvertCharacter).Distinct().Order()];

    public static ushort ConvertCharacter(char c) => c;

    /// <summary>Takes the codes in place of the old ones. They must ascend.</summary>
    public void Add(List<ushort> list) => _charaList = list;

    public void Clear() => _charaList = [];
}
