namespace K7.Api.User;

/// <summary>A cross backstage story.</summary>
public sealed class UStoryCrossBackstageObject
{
    public int cross_backstage_id; // key
    public int cross_card1_get_flag; // 1 when the player has the first card of the pair
    public int cross_card2_get_flag; // 1 when the player has the second
    public int read_flag; // 1 once read
}
