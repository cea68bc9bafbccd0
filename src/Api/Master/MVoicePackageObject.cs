namespace K7.Api.Master;

/// <summary>A set of such lines.</summary>
public sealed class MVoicePackageObject
{
    public int voice_package_id; // key
    public int team_type; // Sys.TeamType
    public int voice_type; // Sys.MypageVoiceType: General 1, Season 2, CharacterBirthday 3, UserBirthday 4, Others 5, CastVoice 6
    public int? season_type; // for season packages Sys.MypageSeasonType
    public int? option_id; // for character birthdays the chara_id
}
