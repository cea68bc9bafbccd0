namespace K7.Game;

/// <summary>The cue that an id stands for.</summary>
[Authored]
public class SoundRecord
{
    public int id;

    /// <summary>NONE, SE, BGM or VOICE.</summary>
    public string playType = "";

    /// <summary>Its path below the sound folder, without an ending.</summary>
    public string cueSheet = "";

    public string cueName = "";
    public bool streaming;
}
