namespace K7.Game;

/// <summary>A cut-in of an outing's act, whose four states begin with the name of its kind.</summary>
public sealed class OutingMainAnimatorObject : CommonAnimatorObject
{
    public const string CommonLinkSkillTitle = "LinkSkillTitle_", CommonLinkSkillPanel = "LinkSkillCutIn_";
    public const string CommonCutIn = "Cutin_";

    [Authored] private AnimType m_animType = AnimType.None;

    public enum AnimType { None, LinkSkillTitle, LinkSkillPanel, CutIn }

    protected override void Wake() => SetStateNames(Named("In"), Named("Out"), Named("On"), Named("Off"));

    private string Named(string state) => m_animType switch
    {
        AnimType.LinkSkillTitle => CommonLinkSkillTitle + state,
        AnimType.LinkSkillPanel => CommonLinkSkillPanel + state,
        AnimType.CutIn => CommonCutIn + state,
        _ => "",
    };
}
