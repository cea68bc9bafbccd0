namespace K7.Game;

/// <summary>Which face belongs to what is said, aloud or in writing. The packer makes it of the lines in content/world.</summary>
[Authored]
public sealed class FigureFaces
{
    public const string Path = "ScriptableObject/Figures/Faces";

    private List<Voice> voices = [];
    private List<Line> words = [];
    private List<Nature> people = [];
    private Dictionary<string, Voice>? _voices;
    private Dictionary<string, string>? _words;

    public Voice? OfVoice(string voice) => (_voices ??= voices.ToDictionary(line => line.voice)).GetValueOrDefault(voice);

    public string? OfWords(string digest) =>
        (_words ??= words.ToDictionary(line => line.words, line => line.face)).GetValueOrDefault(digest);

    /// <summary>How somebody takes applause, or its lack.</summary>
    public string? OfOutcome(int who, bool isWon) =>
        people.Find(one => one.who == who) is { } nature ? isWon ? nature.won : nature.lost : null;

    [Authored]
    public sealed class Voice
    {
        /// <summary>The sheet and the cue, as "Sound008_001_001/50".</summary>
        public string voice { get; init; } = "";

        public int who { get; init; }

        public string face { get; init; } = "";
    }

    [Authored]
    public sealed class Line
    {
        /// <summary>The digest of the text.</summary>
        public string words { get; init; } = "";

        public string face { get; init; } = "";
    }

    [Authored]
    public sealed class Nature
    {
        public int who { get; init; }

        public string won { get; init; } = "";

        public string lost { get; init; } = "";
    }
}
