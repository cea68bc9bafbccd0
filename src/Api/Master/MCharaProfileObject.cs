namespace K7.Api.Master;

/// <summary>A character's profile, as it stands in one part of the story.</summary>
public sealed class MCharaProfileObject
{
    public int chara_id; // key with section_id and profile_id
    public int section_id; // part of the story
    public int profile_id;
    // text (D_Profile) of eight lines: age, birthday, height, blood type, occupation, flower, hobby, voice actor
    public int profile_text_id;
}
