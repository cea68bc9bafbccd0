namespace K7.Api.Master;

/// <summary>A bonus for the first purchases of a pack.</summary>
public sealed class MProductBonusObject
{
    public uint product_id;
    public uint product_bonus_id;
    public int product_bonus_name_id; // text (Cmn) of the badge; {0} is the number left
    public int max_bonus_count; // purchases that receive it
}
