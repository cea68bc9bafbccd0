using K7.Server.Card;

namespace K7.Server.Lesson;

/// <summary>What the campaigns that run now change about lessons. All rows of the table run.</summary>
internal static class Campaigns
{
    public const int Drops = 1, Experience = 2, Intimacy = 3, Learning = 4, HalfLp = 5;

    private const int Acting = 2; // the screens that lessons belong to

    public static bool Runs(Call call, int type) =>
        (call.Master.m_campaign ?? []).Any(campaign => campaign.campaign_target == Acting && campaign.campaign_type == type);

    /// <summary>A gain with its campaign, if one runs.</summary>
    public static int Raise(Call call, int type, int gain) => (int)(gain * Growth.Number(Array.Find(call.Master.m_campaign ?? [],
        campaign => campaign.campaign_target == Acting && campaign.campaign_type == type)?.campaign_effect, 1));
}
