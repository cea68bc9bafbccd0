namespace K7.Packer.Texts;

/// <summary>A mistake in the writer's files, told with the place where it stands.</summary>
public sealed class TextSourceException(string file, int line, string problem) : Exception($"{file}({line}): {problem}");
