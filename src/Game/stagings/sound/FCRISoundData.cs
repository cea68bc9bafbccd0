namespace K7.Game;

/// <summary>The same as for a voice, for music and effects.</summary>
[Authored]
public sealed class FCRISoundData : FCRIVoiceData
{
    /// <summary>An object whose cue sheet goes when the event is reset.</summary>
    public SceneObject? m_target;
}
