namespace K7.Api.User;

/// <summary>A lesson deck.</summary>
public sealed class UDeckLessonObject
{
    public int deck_no; // 1 to 5
    public string? deck_name;
    public long? card_no_1; // null for an empty slot
    public long? card_no_2; // slot 2, as card_no_1
    public long? card_no_3; // slot 3, as card_no_1
    public long? card_no_4; // slot 4, as card_no_1
    public long? card_no_5; // slot 5, as card_no_1
    public int main_deck_flag; // 1 on the one deck the player marked as main
}
