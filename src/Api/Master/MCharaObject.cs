namespace K7.Api.Master;

/// <summary>A character.</summary>
public sealed class MCharaObject
{
    public int chara_id; // key
    public int chara_first_name_id; // text (D_FirstName)
    public int chara_last_name_id; // text (D_LastName)
    public int team_type; // character's troupe, Sys.TeamType
    public int chara_type; // Sys.CharaType: Main 1, Sub 2, Mob 3, ExpOthers 4, SkillOthers 5, SellOthers 6
}
