using K7.Packer.Sound;

namespace K7.Packer.World;

/// <summary>How long the pieces of the jukebox play, told from their scores without recording them.</summary>
/// <param name="folder">The content folder.</param>
public sealed class MusicLengths(string folder)
{
    /// <summary>Below the content folder. A piece's score has the piece's name.</summary>
    public const string Scores = "sound/music";

    /// <summary>Rounded up, as the last chord rings on a little.</summary>
    public int SecondsOf(Thing music)
    {
        var file = Path.Combine(folder, Scores, $"{music.Name}.txt");
        if (!File.Exists(file))
            throw music.Error($"There is no score {Scores}/{music.Name}.txt.");
        var score = ScoreReader.Read(file, File.ReadLines(file).Select((line, index) => (index + 1, line)));
        return (int)Math.Ceiling(new Performance(score).SectionStarts[^1]);
    }
}
