namespace K7.Api.Master;

/// <summary>An ad-lib skill.</summary>
public sealed class MSkillAdlibObject
{
    public int skill_adlib_id; // key
    public int skill_adlib_name_id; // text (D_AdlibSkill)
    public int skill_adlib_explanation_id; // text (D_AdlibSkill_Text)
}
