namespace K7.Api.Master;

/// <summary>The title screen the server prescribes, if any.</summary>
public sealed class MTitleBackgroundObject
{
    public int title_background_id; // unused
    public int prefab_id; // number of the title screen
    public string? queue_sheet_name; // cue sheet of the title call
    public string? voice_name; // cues of the title call, separated by commas; one is picked at random
}
