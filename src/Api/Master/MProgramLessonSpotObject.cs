namespace K7.Api.Master;

/// <summary>A lesson's spot on the map of an outing event.</summary>
public sealed class MProgramLessonSpotObject
{
    public int program_id; // key with lesson_id
    public int lesson_id;
    public int spot_id; // Sys.OutingSpot
    public int team_name_id; // text (D_Lesson) that names the temporary cast
    public int tmp_team_type; // Sys.TeamType of the spot's temporary cast
    public PartnerIdsObject[]? partner_ids; // spot's partner characters, in display order
}

/// <summary>A partner who takes part in the lessons of a spot.</summary>
public sealed class PartnerIdsObject
{
    public int pre_filename; // picture number; its last two digits are the chara_id
    public int post_filename;
    public int? position_no; // place in the temporary cast; null: not of the troupe
}
