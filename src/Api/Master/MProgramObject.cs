namespace K7.Api.Master;

/// <summary>A program: a play with its lessons, performances and stories.</summary>
public sealed class MProgramObject
{
    public int program_id; // key
    public int program_name_id; // text (D_Program)
    public int team_type; // Sys.ProgramTeamType: Spring 1, Summer 2, Autumn 3, Winter 4, Mix 10
    public int program_type; // Sys.ProgramType: Normal 1, Week 2, Event 3, EventSeason 4, Etude 5, EventVote 6 and so on
    public uint week_bit; // Sys.ProgramWeekBit of the weekday on which a Week program is open
    public int program_open_rank; // from this rank on a play or workshop is open
    public int show_flag; // 1: listed on the acting screens
    public int bookmark_open_flag; // 1: bookmark items open its locked stories
    public int section_id; // part of the story
}
