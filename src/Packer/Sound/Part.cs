using K7.Packer.Text;

namespace K7.Packer.Sound;

/// <summary>Who plays a line of a score, and where in the room: volume in dB, the rest in percent.</summary>
internal sealed class Part
{
    private readonly Words _source;

    /// <param name="source">The line to be named when something is wrong with it.</param>
    public Part(string name, string instrument, Words source)
    {
        Name = name;
        Instrument = instrument;
        _source = source;
    }

    public Part(Words words) : this(words.Next(), words.Next(), words)
    {
        Volume = words.Number("volume", 0);
        Pan = words.Number("pan", 0) / 100;
        Hall = words.Number("hall", 25) / 100;
        Chorus = words.Number("chorus", 0) / 100;
        Low = words.Text("low") is { } low
            ? Tone.ParsePitch(low) ?? throw words.Error($"\"{low}\" is no note")
            : Low;
        Voices = (int)words.Number("voices", 3);
        Strum = words.Number("strum", 0) / 1000;
        Pedal = words.Flag("pedal");
        words.Finish();
    }

    public string Name { get; }

    public string Instrument { get; }

    public double Volume { get; }

    public double Pan { get; }

    public double Hall { get; } = 0.25;

    public double Chorus { get; }

    /// <summary>From where upwards chords and their steps are played.</summary>
    public int Low { get; } = 52;

    /// <summary>How many tones an x has.</summary>
    public int Voices { get; } = 3;

    /// <summary>Seconds from one tone of a chord to the next.</summary>
    public double Strum { get; }

    /// <summary>Lets notes ring until the chord changes.</summary>
    public bool Pedal { get; }

    public ContentException Error(string problem) => _source.Error(problem);
}
