namespace K7.Packer.Art;

/// <summary>
/// What a feeling does to a face: how far the eyes are open (or "closed", "smile"), how the brows lie, the mouth at rest
/// and while talking, and the blush. The rows stand in content/art/members/moods.txt.
/// </summary>
/// <param name="Stares">Nothing makes them blink or look aside. That happens in stories alone, so no other figure has such a face.</param>
internal sealed record Mood(
    string Eyes, float BrowIn, float BrowOut, float BrowArch, string Mouth, string Talking, float Blush, bool Tears, bool Stares)
{
    /// <summary>Eyes that are only lines neither blink nor look aside.</summary>
    public bool HasStillEyes => Stares || Eyes is "closed" or "smile" or "tight";

    public static Dictionary<string, Mood> Read(string text) => Rows.Read(text, row =>
        new Mood(row[2], Rows.Number(row[4]), Rows.Number(row[5]), Rows.Number(row[6]), row[8], row[9], Rows.Number(row[11]),
            row[12..].Contains("tears"), row[12..].Contains("stares")));

    public static IEnumerable<string> Everyday(Dictionary<string, Mood> moods) =>
        moods.Where(mood => !mood.Value.Stares).Select(mood => mood.Key);
}
