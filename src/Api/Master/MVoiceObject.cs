namespace K7.Api.Master;

/// <summary>A line a character can say on the home screen.</summary>
public sealed class MVoiceObject
{
    public int voice_id; // key
    public int voice_package_id;
    public int chara_id; // who says it
    public int? time_period_type; // for login lines: MypageVoiceManager.TimeZone, Morning 1, Noon 2, Night 3, LateNight 4
    public int queue_name; // cue in the character's sheet
    public string? serif; // what is said
    public int priority; // MypageVoiceManager.VoicePriority: General 0, UserBirthday 30, CharaBirthday 40, Special 50, Login 60
    public string? op_date;
    public string? ed_date;
}
