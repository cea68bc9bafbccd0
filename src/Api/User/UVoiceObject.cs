namespace K7.Api.User;

/// <summary>A voice unlocked for the voice gallery.</summary>
public sealed class UVoiceObject
{
    public int voice_id; // key
    public int new_flag; // above 0 until played
}
