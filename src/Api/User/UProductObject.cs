namespace K7.Api.User;

/// <summary>A paid product the player has bought.</summary>
public sealed class UProductObject
{
    public int product_id; // key
    public int get_count; // unused
}
