namespace K7.Api.User;

/// <summary>The track points given to one character's stage.</summary>
public sealed class UEventAnniv2ndStageObject
{
    public int event_id; // key with chara_id
    public int chara_id;
    public long track_point; // points given to the stage
}
