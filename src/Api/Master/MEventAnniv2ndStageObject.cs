namespace K7.Api.Master;

/// <summary>A character's stage in the anniversary event.</summary>
public sealed class MEventAnniv2ndStageObject
{
    public int event_id; // key with chara_id
    public int chara_id;
    public int card_id; // card shown on it
    public int title_id; // title earned with the character
}
