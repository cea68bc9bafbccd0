namespace K7.Packer.Preview;

/// <summary>What a look through many drawings has found: a line for each that has a fault.</summary>
internal static class Findings
{
    /// <param name="drawings">Each with a look at it that tells its fault, or nothing. They are looked at side by side.</param>
    /// <param name="names">Parts of the names of those to look at; none for all.</param>
    public static string[] Of(IEnumerable<(string Name, Func<string> Fault)> drawings, string[] names) =>
    [
        .. drawings.Where(drawing => names.Length == 0 || names.Any(drawing.Name.Contains)).AsParallel().AsOrdered()
            .Select(drawing => (drawing.Name, Fault: drawing.Fault()))
            .Where(drawing => drawing.Fault.Length > 0).Select(drawing => $"{drawing.Name}: {drawing.Fault}"),
    ];

    /// <summary>Prints them.</summary>
    /// <returns>The program's exit code: 1 if there are any.</returns>
    public static int Tell(string[] findings)
    {
        foreach (var finding in findings)
            Console.WriteLine(finding);
        return findings.Length == 0 ? 0 : 1;
    }
}
