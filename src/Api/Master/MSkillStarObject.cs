namespace K7.Api.Master;

/// <summary>A lead skill.</summary>
public sealed class MSkillStarObject
{
    public int skill_star_id; // key
    public int skill_star_name_id; // text (D_LeadSkill)
    public int skill_star_explanation_id; // text (D_LeadSkill_Text)
}
