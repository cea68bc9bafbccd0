namespace K7.Api.Master;

/// <summary>The player rank that opens an act.</summary>
public sealed class MStoryOpenObject
{
    public int story_open_id; // unused
    public int act_id; // the act it opens
    public int story_open_rank;
}
