namespace K7.Api.User;

/// <summary>The player's count for one exchange-shop entry.</summary>
public sealed class UExchangeObject
{
    public int exchange_id; // key
    public int get_count; // how often the player took the offer
}
