namespace K7.Api.Master;

/// <summary>A link skill that works only in one event.</summary>
public sealed class MSkillLinkSpecialObject
{
    public int skill_link_special_id; // key
    public int skill_link_special_name_id; // text (D_LinkSkili)
    public int skill_link_special_explanation_id; // text (D_LinkSkill_Text)
    public int program_id; // the event program in which it works
    public string? ed_date;
}
