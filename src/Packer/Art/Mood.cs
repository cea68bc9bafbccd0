using System.Globalization;

namespace K7.Packer.Art;

/// <summary>
/// What a feeling does to a face: how far the eyes are open (or "closed", "smile"), how the brows lie, the mouth at rest
/// and while talking, and the blush. The rows stand in content/art/members/moods.txt.
/// </summary>
sealed record Mood(string Eyes, float BrowIn, float BrowOut, float BrowArch, string Mouth, string Talking, float Blush)
{
    public static Dictionary<string, Mood> Read(string text)
    {
        var moods = new Dictionary<string, Mood>();
        foreach (var line in text.Split('\n', StringSplitOptions.RemoveEmptyEntries).Where(l => l[0] != '#'))
        {
            var w = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            float At(int i) => float.Parse(w[i], CultureInfo.InvariantCulture);
            moods[w[0]] = new Mood(w[2], At(4), At(5), At(6), w[8], w[9], At(11));
        }
        return moods;
    }
}
