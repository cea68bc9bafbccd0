namespace K7.Packer.Art;

/// <summary>
/// What a feeling does to a face: how far the eyes are open (or "closed", "smile"), how the brows lie, the mouth at rest
/// and while talking, and the blush. The rows stand in content/art/members/moods.txt.
/// </summary>
internal sealed record Mood(
    string Eyes, float BrowIn, float BrowOut, float BrowArch, string Mouth, string Talking, float Blush, bool Tears)
{
    /// <summary>Eyes that are only lines neither blink nor look aside.</summary>
    public bool HasStillEyes => Eyes is "closed" or "smile" or "tight";

    public static Dictionary<string, Mood> Read(string text) => Rows.Read(text, row =>
        new Mood(row[2], Rows.Number(row[4]), Rows.Number(row[5]), Rows.Number(row[6]), row[8], row[9], Rows.Number(row[11]),
            row.Length > 12));
}
