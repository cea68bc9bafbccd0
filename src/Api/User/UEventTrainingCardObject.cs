namespace K7.Api.User;

/// <summary>The training card of a camp event.</summary>
public sealed class UEventTrainingCardObject
{
    public int event_id; // key
    public int card_id;
    public int card_level;
    public long unit_get_point; // training points gained; they raise card_level
    public int star_level; // level of the lead skill, up to 10
    public int performance_clear_count; // performances cleared with the card; they raise star_level
    public int specialtraining; // 0 to 3
    public int cutin_count; // cut-ins the card has made; they raise specialtraining
    public int get_flag; // 1 once the card has joined the player's cards
}
