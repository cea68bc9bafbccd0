namespace K7.Api.Master;

/// <summary>A character's backstage story.</summary>
public sealed class MStoryBackstageObject
{
    public int backstage_id; // key
    public int chara_id;
    public string? op_date;
}
