namespace K7.Packer.Sound;

/// <summary>What all sound texts have in common: lines of words, and comments from a # that stands by itself.</summary>
internal static class SoundText
{
    public static IEnumerable<Words> Lines(string file, string text)
    {
        var number = 0;
        foreach (var line in text.Split('\n'))
            yield return new Words(file, ++number, WithoutComment(line));
    }

    public static string WithoutComment(string line)
    {
        for (var i = line.IndexOf('#'); i >= 0; i = line.IndexOf('#', i + 1))
            if ((i == 0 || char.IsWhiteSpace(line[i - 1])) && (i + 1 == line.Length || char.IsWhiteSpace(line[i + 1])))
                return line[..i];
        return line;
    }
}
