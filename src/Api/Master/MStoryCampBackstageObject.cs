namespace K7.Api.Master;

/// <summary>A backstage story of a camp event.</summary>
public sealed class MStoryCampBackstageObject
{
    public int camp_backstage_id; // key
    public int camp_backstage_name_id;
    public int card_id; // card shown with it
    public string? op_date;
    public int sample_flag; // 1: shown before it opens
}
