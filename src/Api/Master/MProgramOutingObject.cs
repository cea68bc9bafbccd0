namespace K7.Api.Master;

/// <summary>An outing of a program.</summary>
public sealed class MProgramOutingObject
{
    public int program_id; // key with outing_id
    public int outing_id;
    public int outing_name_id;
    public int outing_type; // Sys.OutingType: Easy 1, Normal 2, Hard 3, VeryHard 4, Close 99
    public int team_type; // troupe of the outing, Sys.TeamType
    public int card_id; // card on its poster
    public int max_outing_level;
    public int? add_outing_level; // levels added when the third spot opens; null: none
}
