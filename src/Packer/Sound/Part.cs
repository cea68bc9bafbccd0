namespace K7.Packer.Sound;

/// <summary>Who plays a line of a score, and where in the room: volume in dB, the rest in percent.</summary>
internal sealed class Part
{
    public Part(string name, string instrument, string place)
    {
        Name = name;
        Instrument = instrument;
        Place = place;
    }

    public Part(Words words) : this(words.Next(), words.Next(), words.Place)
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

    /// <summary>Where it is written, to be named when something is wrong with it.</summary>
    public string Place { get; }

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
}
