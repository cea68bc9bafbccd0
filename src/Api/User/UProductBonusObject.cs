namespace K7.Api.User;

/// <summary>A purchase bonus the player has received.</summary>
public sealed class UProductBonusObject
{
    public int product_id; // key with product_bonus_id
    public int product_bonus_id;
    public int get_bonus_count;
}
