namespace K7.Server.Rules;

/// <summary>What the campaigns that run now change. All rows of the table run.</summary>
internal static class Campaigns
{
    public const int Member = 1, Acting = 2, Work = 3; // targets
    public const int GreatSuccess = 1, Skill = 2; // types for members
    public const int Drops = 1, Experience = 2, Intimacy = 3, Learning = 4, HalfLp = 5, ActCoins = 6; // types for acting
    public const int WorkCoins = 1, WorkItems = 2; // for work

    public static bool Runs(Call call, int target, int type) => Find(call, target, type) is not null;

    /// <summary>A gain with its campaign, if one runs.</summary>
    public static int Raise(Call call, int target, int type, int gain) =>
        (int)(gain * (Tables.Number(Find(call, target, type)?.campaign_effect) ?? 1));

    /// <summary>What lead skills gain is multiplied by. Clients know this campaign by its number, not by its type.</summary>
    public static double SkillFactor(Call call) => Tables.Number(Array.FindLast(call.Master.m_campaign ?? [],
        campaign => campaign is { campaign_target: Member, campaign_id: Skill })?.campaign_effect) ?? 1;

    private static MCampaignObject? Find(Call call, int target, int type) => Array.Find(call.Master.m_campaign ?? [],
        campaign => campaign.campaign_target == target && campaign.campaign_type == type);
}
