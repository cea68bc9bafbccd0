namespace K7.Packer.Text;

/// <summary>
/// A word of a line: <c>key=value</c>, or a value alone, whose key is then empty. The value is kept as it was written;
/// quotes, sums and names in it are read when the line is worked on (<see cref="ValueReader"/>).
/// </summary>
public readonly record struct SourceWord(string Key, string Value)
{
    public bool IsQuoted => Value.StartsWith('"');
}
