namespace K7.Api.Master;

/// <summary>A card that brings more in an event.</summary>
public sealed class MEventBoostCardObject
{
    public int event_boost_id; // the set it belongs to
    public int card_id;
    public string? parameter_coefficient; // factor on the card's parameters, a decimal number
    public int bonus_event_point; // extra event points the card brings
    public int boost_type; // Sys.BoostType, which picks the badge
    public int set_flag; // 1: one of the cards that give a bonus together
}
