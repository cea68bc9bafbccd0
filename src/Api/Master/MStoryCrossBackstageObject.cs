namespace K7.Api.Master;

/// <summary>A backstage story that two cards share.</summary>
public sealed class MStoryCrossBackstageObject
{
    public int cross_backstage_id; // key
    public int cross_backstage_name_id;
    public int cross_card_id1; // either card of the pair opens it
    public int cross_card_id2;
    public string? op_date;
}
