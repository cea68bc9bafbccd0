namespace K7.Game;

/// <summary>A spoken cue, whose sheet's path has {0} for the id of whoever speaks.</summary>
[Authored]
public abstract class VoiceRecord : SoundRecord
{
    /// <summary>The speaker's slot, counted from 1.</summary>
    public int charaNumber;
}
