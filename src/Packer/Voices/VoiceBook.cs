using System.Security.Cryptography;
using System.Text;
using K7.Engine.Assets;
using K7.Engine.Audio;
using K7.Packer.Packing;
using K7.Packer.Sound;

namespace K7.Packer.Voices;

/// <summary>
/// Everybody's wordless voice (content/sound/voices.txt), and the maker of sheets from their lines. A line becomes a recipe of
/// some hundred bytes in next to no time. Whoever isn't in the book gets a voice made of their name.
/// </summary>
public sealed class VoiceBook
{
    public const string File = "sound/voices.txt";

    private readonly Dictionary<string, Manner> _manners = new(StringComparer.OrdinalIgnoreCase);
    private readonly Dictionary<string, string> _names;

    /// <param name="names">Of those in the world, by their numbers.</param>
    public VoiceBook(string file, string text, IReadOnlyDictionary<int, string> names)
    {
        _names = names.ToDictionary(name => $"{name.Key}", name => name.Value);
        Members = [.. names.Keys];
        Digest = Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text + string.Concat(names) + Code)));
        foreach (var words in SoundText.Lines(file, text).Where(words => !words.IsEmpty))
        {
            var name = words.Next();
            if (!_manners.TryAdd(name, Read(words)))
                throw words.Error($"{name} has a voice already");
        }
    }

    /// <summary>For the digest of a job that packs lines.</summary>
    public string Digest { get; }

    /// <summary>The numbers of all who are in the world.</summary>
    public IReadOnlyCollection<int> Members { get; }

    public IEnumerable<string> Speakers => _manners.Keys;

    private static string Code => CodeDigest.Of("Packer/Voices", "Packer/Sound/SheetFiles.cs", "Engine/Audio");

    public static VoiceBook Read(ContentFolder content, IReadOnlyDictionary<int, string>? names) =>
        new(content.FullPath(File), content.Files.Contains(File) ? content.Text(File) : "",
            names ?? new Dictionary<int, string>());

    public Murmur Say(string speaker, string text) => Delivery.Of(text, MannerOf(speaker));

    public double Seconds(string speaker, string text) => (double)Say(speaker, text).Frames / Mixer.Rate;

    /// <summary>The bank and the stream file of every sheet that the lines name.</summary>
    public IEnumerable<PackedFile> Pack(IEnumerable<SpokenLine> lines) => lines.GroupBy(line => line.Sheet).SelectMany(sheet =>
    {
        var files = new SheetFiles(sheet.Key, streams: true);
        foreach (var line in sheet)
            files.Add(line.Cue, Say(line.Speaker, line.Text));
        return files.Pack();
    });

    private Manner MannerOf(string speaker)
    {
        var name = _names.GetValueOrDefault(speaker, speaker);
        if (_manners.TryGetValue(name, out var manner))
            return manner;
        var dice = new Random((int)(Fnv64.Of(Encoding.UTF8.GetBytes(name.ToLowerInvariant())) >> 33));
        var pitch = dice.Next(130, 250);
        var timbre = new Timbre((ushort)pitch, MouthFor(pitch), (byte)dice.Next(30, 70), (byte)dice.Next(30), 0, 0, 0);
        return new Manner(timbre, dice.Next(92, 110), dice.Next(80, 120), 100);
    }

    private static Manner Read(Words words)
    {
        var pitch = Within("pitch", 180, 70, 1500);
        var timbre = new Timbre((ushort)pitch, (byte)Within("mouth", MouthFor(pitch), 70, 160), Share("ring", 50),
            Share("breath", 10), Share("rough", 0), Share("tremor", 0), Share("whistle", 0));
        var manner = new Manner(timbre, Within("pace", 100, 50, 200), Within("range", 100, 0, 250), Within("slide", 100, 0, 500));
        words.Finish();
        return manner;

        byte Share(string name, int usual) => (byte)Within(name, usual, 0, 100);

        int Within(string name, int usual, int least, int most) =>
            words.Number(name, usual) is var value && value >= least && value <= most
                ? (int)value
                : throw words.Error($"{name} goes from {least} to {most}");
    }

    /// <summary>Higher voices mostly come from smaller mouths.</summary>
    private static byte MouthFor(int pitch) => (byte)Math.Clamp(100 + 17 * Math.Log2(pitch / 120.0), 90, 135);
}
