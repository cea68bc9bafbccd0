namespace K7.Api.Master;

/// <summary>An act of the main story.</summary>
public sealed class MStoryActObject
{
    public int act_id; // key
    public int section_id; // part of the story
}
