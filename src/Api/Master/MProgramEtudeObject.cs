namespace K7.Api.Master;

/// <summary>An etude: an improvised battle with a rival troupe.</summary>
public sealed class MProgramEtudeObject
{
    public int program_id; // key with etude_id
    public int etude_id;
    public int etude_name_id;
    public int etude_type; // difficulty, Sys.kEtudeType: Easy 1, Normal 2, Hard 3
    public string? boss_resource_string; // end of the rival leader's picture name, Img/Chr10/Chr10_{0}.png
    public string[]? sdchara_resource_list; // small figures of the five extras on the rival's side
    public int max_etude_level;
    public int? appearance_serif_id; // text the rival appears with; null: none
    public int? defeat_serif_id; // text the rival leaves with; null: none
}
