namespace K7.Api.User;

/// <summary>A battle deck.</summary>
public sealed class UDeckBattleObject
{
    public int deck_no;
    public string? deck_name;
    public long? card_no_1; // null for an empty slot
    public long? card_no_2;
    public long? card_no_3;
    public long? card_no_4;
    public long? card_no_5;
    public int main_deck_flag;
}
