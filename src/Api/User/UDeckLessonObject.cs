namespace K7.Api.User;

/// <summary>A lesson deck.</summary>
public sealed class UDeckLessonObject
{
    public int deck_no; // 1 to 5
    public string? deck_name;
    public long? card_no_1; // null for an empty slot
    public long? card_no_2;
    public long? card_no_3;
    public long? card_no_4;
    public long? card_no_5;
    public int main_deck_flag; // 1 on the one deck the player marked as main
}
