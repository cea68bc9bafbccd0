namespace K7.Api.User;

/// <summary>The options kept by the server.</summary>
public sealed class UOptionObject
{
    public int auto_card_lock_bit; // bit i is the i-th automatic card lock of the options
    public int auto_change_coin_bit; // unused
    public int change_coin_backstage_flag; // unused
    public int change_coin_bloom_flag; // unused
}
