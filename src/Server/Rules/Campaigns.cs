using K7.Server.Card;

namespace K7.Server.Rules;

/// <summary>What the campaigns that run now change. All rows of the table run.</summary>
internal static class Campaigns
{
    public const int Acting = 2, Work = 3; // targets
    public const int Drops = 1, Experience = 2, Intimacy = 3, Learning = 4, HalfLp = 5; // types for acting
    public const int WorkCoins = 1; // for work

    public static bool Runs(Call call, int target, int type) => Find(call, target, type) is not null;

    /// <summary>A gain with its campaign, if one runs.</summary>
    public static int Raise(Call call, int target, int type, int gain) =>
        (int)(gain * Growth.Number(Find(call, target, type)?.campaign_effect, 1));

    private static MCampaignObject? Find(Call call, int target, int type) => Array.Find(call.Master.m_campaign ?? [],
        campaign => campaign.campaign_target == target && campaign.campaign_type == type);
}
