namespace K7.Packer.Text;

/// <summary>
/// Something that a person wrote wrongly, with the place where it stands. It reads like a compiler's error, so that the
/// build and editors lead to the line.
/// </summary>
public sealed class ContentException(string file, int line, string message) : Exception($"{file}({line}): error: {message}")
{
    public string File { get; } = file;

    public int Line { get; } = line;

    /// <summary>What is wrong, without the place.</summary>
    public string Fault { get; } = message;
}
