namespace K7.Api.User;

/// <summary>A performance deck, used for performances, etudes and outings.</summary>
public sealed class UDeckPerformanceObject
{
    public int deck_no; // 1 to 6
    public string? deck_name;
    public long? card_no_1; // null for an empty slot
    public long? card_no_2;
    public long? card_no_3;
    public long? card_no_4;
    public long? card_no_5;
}
