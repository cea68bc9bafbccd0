/*
 * Turns the campaigns that SysMaster reports into the two bonus texts of the result, looking them
 * up anew on each call.
 */
namespace K7.Game;

/// <summary>What the result says of campaigns; nothing when none runs.</summary>
public sealed class ArbeitDataCampaign
{
    public enum CampaignType
    {
        /// <summary>
        /// The numbers are compared with campaign_type, so ItemUp must stay 2.
        /// </summary>
        CoinUp = 1,
        ItemUp,
    }

    public string GetStringBonusCoin() => Find(CampaignType.CoinUp) is { } campaign
        ? SysString.Format(SysString.GetCommon(FixedStringAppStringCmn.ID.Campaign012), campaign.campaign_effect)
        : "";

    public string GetStringBonusItem() =>
        Find(CampaignType.ItemUp) is null ? "" : SysString.GetArbeitMain(FixedStringAppStringArbeitMain.ID.Arm_Campaign01);

    private static MCampaignObject? Find(CampaignType type) =>
        SysMaster.GetCampaignInfoArbeit().Find(campaign => campaign.campaign_type == (int)type);
}
