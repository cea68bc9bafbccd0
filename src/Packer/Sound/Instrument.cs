/*
 * Reads instruments from text and plays them. ReadAll goes through the lines once: an "instrument"
 * line opens a new one, and a line after it adds a layer to the one last opened, its kind chosen
 * by the first word. Play then hands a note to the layers in turn, and they share one track.
 */
namespace K7.Packer.Sound;

/// <summary>A named way to make notes sound, built from layers that play together.</summary>
internal sealed class Instrument(string name)
{
    private readonly List<Layer> _layers = [];

    public string Name => name;

    public void Play(in Note note, Stereo track)
    {
        foreach (var layer in _layers)
            layer.Play(note, track);
    }

    /// <summary>Reads all instruments of a text, by name.</summary>
    public static Dictionary<string, Instrument> ReadAll(string file, string text)
    {
        var all = new Dictionary<string, Instrument>();
        Instrument? current = null;
        foreach (var words in SoundText.Lines(file, text))
        {
            if (words.IsEmpty)
                continue;
            var kind = words.Next();
            if (kind == "instrument")
            {
                current = new Instrument(words.Next());
                // It is entered while still without layers; those that follow reach the entry
                // through current, which is the same object.
                if (!all.TryAdd(current.Name, current))
                    throw words.Error($"there are two instruments named {current.Name}");
            }
            else if (current == null)
                throw words.Error("this stands before the first instrument");
            else
                current._layers.Add(kind switch
                {
                    "struck" => new StruckLayer(words),
                    "blown" => new BlownLayer(words),
                    "air" => new AirLayer(words),
                    "thump" => new ThumpLayer(words),
                    _ => throw words.Error($"\"{kind}\" is no kind of layer"),
                });
            words.Finish();
        }
        return all;
    }
}
