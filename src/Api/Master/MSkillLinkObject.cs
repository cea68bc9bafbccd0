namespace K7.Api.Master;

/// <summary>A link skill, which certain cards have together.</summary>
public sealed class MSkillLinkObject
{
    public int skill_link_id; // key
    public int skill_link_name_id; // text (D_LinkSkili)
    public int skill_link_explanation_id; // text (D_LinkSkill_Text)
}
