namespace K7.Api.Master;

/// <summary>A title screen the player can choose.</summary>
public sealed class MOptionBackgroundObject
{
    public int option_background_id; // unused
    public int prefab_id; // number of the title screen
    public string? queue_sheet_name; // cue sheet of the title call
    public string? voice_name; // cues of the title call, separated by commas; one is picked at random
    public int get_type; // 1: always there, 2: unlocked by a part of the story
    public int? option_id1; // for get_type 2: that part
}
