namespace K7.Rules;

/// <summary>The numbers of all skills. The game has these rows from its data sets, the server from the world.</summary>
public sealed class SkillBook
{
    private const int Score = 1; // what a lead skill has to raise to count in an act

    public List<SkillStarData> Leads { get; init; } = [];

    public List<SkillStarEffectData> LeadEffects { get; init; } = [];

    public List<SkillAdlibData> Adlibs { get; init; } = [];

    public List<SkillAdlibLevelProbabilityData> AdlibRates { get; init; } = [];

    public List<SkillAdlibLevelEffectData> AdlibEffects { get; init; } = [];

    public List<SkillLinkData> Links { get; init; } = [];

    public List<SkillEventData> EventLinks { get; init; } = [];

    public static int AdlibLevel(int trainings) => trainings + 1;

    /// <summary>The last level of a lead skill; 0 for none.</summary>
    public int LeadMax(int? skillId) => Leads.Find(row => row.mSkillStartID == skillId) is { } skill
        ? LeadEffects.Where(row => row.mEffectTypeId == skill.mEffectType).Select(row => row.mSkillLevel).DefaultIfEmpty().Max()
        : 0;

    /// <summary>What a lead skill multiplies an act's points by; 1 where it doesn't work.</summary>
    /// <param name="isForAll">Lets it work whatever the attribute.</param>
    public double Lead(int? skillId, int level, int attribute, bool isForAll = false)
    {
        if (Leads.Find(row => row.mSkillStartID == skillId) is not { } skill
            || !(isForAll || Acting.Pick(attribute, skill.mComedy, skill.mAction, skill.mSerious, false)))
            return 1;
        var effect = LeadEffects.Find(row => row.mEffectTypeId == skill.mEffectType && row.mSkillLevel == level);
        var raisesScore = effect?.mTargetType.Split(',').Any(target => int.TryParse(target, out var kind) && kind == Score);
        return raisesScore == true ? effect!.mEffectValue : 1;
    }

    /// <summary>How often an ad-lib comes, in percent, and what it multiplies by; both 0 where it doesn't work.</summary>
    public (double Rate, double Effect) Adlib(int? skillId, int level, int attribute)
    {
        if (Adlibs.Find(row => row.mSkillAdlibID == skillId) is not { } skill
            || !Acting.Pick(attribute, skill.mComedy, skill.mAction, skill.mSerious, false))
            return (0, 0);
        return (AdlibRates.Find(row => row.mRateId == skill.mRateId && row.mSkillLevel == level)?.mRate ?? 0,
            AdlibEffects.Find(row => row.mEffectId == skill.mEffectId && row.mSkillLevel == level)?.mEffectValue ?? 0);
    }
}
