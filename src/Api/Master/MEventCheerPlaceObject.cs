namespace K7.Api.Master;

/// <summary>A character who stands for election in a vote event.</summary>
public sealed class MEventCheerPlaceObject
{
    public int event_id;
    public int chara_id;
    public int card_id1; // card on the event's top screen
    public int card_id2; // card shown when the player chooses the character
    public int card_id3; // card shown in the vote scene
    public int title_id; // title earned with the character
    public string? cheer_serif; // character's line at a vote, as plain text
    public int? card_id_thanks; // card shown with the thank-you line; null: none
    public string? thanks_serif; // character's thank-you line, as plain text
}
