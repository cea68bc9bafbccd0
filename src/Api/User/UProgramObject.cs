namespace K7.Api.User;

/// <summary>A program open to the player.</summary>
public sealed class UProgramObject
{
    public int program_id; // key
    public int new_flag; // 1 while the program is new to the player
    public int clear_flag; // 1 when the player has cleared the program
    public string? last_program_access_date; // when the player last visited it, or null
}
