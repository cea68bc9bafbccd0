namespace K7.Api.User;

/// <summary>A performance deck, used for performances, etudes and outings.</summary>
public sealed class UDeckPerformanceObject
{
    public int deck_no; // 1 to 6
    public string? deck_name;
    public long? card_no_1; // null for an empty slot
    public long? card_no_2; // slot 2, as card_no_1
    public long? card_no_3; // slot 3, as card_no_1
    public long? card_no_4; // slot 4, as card_no_1
    public long? card_no_5; // slot 5, as card_no_1
}
